import type { ResvgRenderOptions } from "@resvg/resvg-js";

/** How pictures are turned into pixels, at so many pixels per design unit. */
export function renderOptions(fontFiles: string[], scale: number): ResvgRenderOptions {
	return {
		fitTo: { mode: "zoom", value: scale },
		font: {
			loadSystemFonts: false,
			fontFiles,
			defaultFontFamily: "ZCOOL KuaiLe",
		},
	};
}
