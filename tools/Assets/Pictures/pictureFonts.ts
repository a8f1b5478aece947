import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import subsetFont from "subset-font";

const FILES = [
	"node_modules/@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2",
	"node_modules/@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-900-normal.woff2",
];

/** The fonts for the words in drawings, cut to their characters, as files that the SVG renderer can read. */
export async function pictureFonts(svgs: string[]): Promise<string[]> {
	const words = svgs.flatMap((svg) => svg.match(/>[^<]+</g) ?? []).join("");
	const wanted = [...new Set(words)].sort().join("");
	const name = createHash("sha1").update(wanted).digest("hex").slice(0, 12);
	mkdirSync(".cache/fonts", { recursive: true });
	return Promise.all(
		FILES.map(async (source, index) => {
			const file = `.cache/fonts/${name}-${index}.ttf`;
			if (!existsSync(file)) {
				writeFileSync(file, await subsetFont(readFileSync(source), wanted, { targetFormat: "truetype" }));
			}
			return file;
		}),
	);
}
