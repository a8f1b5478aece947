import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { FontRecord } from "../Assets/Manifest";
import { engine } from "../Running";

/** Font with the widths of its characters. */
export class Font extends Asset {
	constructor(
		path: string,
		readonly record: FontRecord,
	) {
		super(path);
	}

	static find({ name, manifest }: BundleSource, path: string): (() => Promise<Font>) | undefined {
		const record = manifest.fonts[path];
		return (
			record &&
			(async () => {
				const font = new Font(path, { ...record, file: `${name}/${record.file}` });
				if (engine.drawing) await engine.fileLoading.waitFor(engine.drawing.load(font));
				return font;
			})
		);
	}
}

/** First character code that counts as wide. Chinese characters and most emoji have higher codes. */
const FIRST_WIDE = 0x2e80;
const PLAIN_LINE_HEIGHT = 1.3;

/** Returns the width that a character takes up in a line, in design units. */
export function advanceOf(font: Font | null, character: string, size: number): number {
	if (!font) return (character.codePointAt(0) as number) >= FIRST_WIDE ? size : size / 2;
	return (font.record.advances[character] ?? font.record.missing) * size;
}

export function lineHeightOf(font: Font | null, size: number): number {
	return (font?.record.lineHeight ?? PLAIN_LINE_HEIGHT) * size;
}
