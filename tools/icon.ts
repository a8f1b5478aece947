import { readFileSync, writeFileSync } from "node:fs";

interface IconSet {
	icons: Record<string, { body: string }>;
	aliases?: Record<string, { parent: string }>;
}

/**
 * Copies icons from an icon set into `art/Icons`:
 * `npm run tool tools/icon.ts <icons.json of @iconify-json/fluent-emoji> beer-mug fire ...`
 */
export default function copyIcons([file, ...names]: string[]): void {
	const { icons, aliases }: IconSet = JSON.parse(readFileSync(file, "utf8"));
	for (const name of names) {
		const icon = icons[name] ?? icons[aliases?.[name]?.parent ?? ""];
		if (!icon) throw new Error(`The icon set has no "${name}". Look in ${file} for a name that it has.`);
		const title = `<title>${name.replaceAll("-", " ")}</title>`;
		const start = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">`;
		writeFileSync(`art/Icons/${name}.svg`, `${start}${title}${icon.body}</svg>\n`);
	}
}
