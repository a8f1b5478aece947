/*
 * Turns the module paths of the content into groups of links and writes them into the holder as
 * one piece of HTML.
 */
import { content } from "./content";

const STYLE = `
	body { color: #5b3018; font: 17px/1.2 sans-serif; }
	main { max-width: 640px; margin: auto; padding: 16px; }
	h2 { margin: 24px 0 8px; font-size: 15px; opacity: .7; }
	a { display: inline-block; margin: 0 6px 8px 0; padding: 10px 14px; border-radius: 12px; color: inherit; background: #fffaf0; box-shadow: 0 2px #d9b98a; text-decoration: none; }`;

const OWN_FOLDERS = ["resources/Gallery", "resources/Demos"];

/** Shows links to all prefabs, grouped by folder. The gallery's own pages come first. */
export function showList(holder: HTMLElement): void {
	// A Map keeps the order of insertion, so these empty lists reserve the first places. Their
	// headings appear even without prefabs.
	const folders = new Map<string, string[]>(OWN_FOLDERS.map((folder) => [folder, []]));
	for (const file of Object.keys(content.modules).sort()) {
		const [, folder, name] = file.match(/^\/assets\/(.+)\/([^/]+)\.prefab\.tsx$/) ?? [];
		if (!folder) continue;
		folders.set(folder, [...(folders.get(folder) ?? []), name]);
	}
	const link = (folder: string, name: string) => `<a href="?prefab=${folder}/${name}">${name}</a>`;
	const section = ([folder, names]: [string, string[]]) =>
		`<h2>${folder}</h2>${names.map((name) => link(folder, name)).join("")}`;
	holder.innerHTML = `<style>${STYLE}</style><main>${[...folders].map(section).join("")}</main>`;
}
