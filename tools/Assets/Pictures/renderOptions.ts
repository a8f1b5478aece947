import type { ResvgRenderOptions } from "@resvg/resvg-js";

/** Returns the options of the SVG renderer. `scale` is the number of pixels per design unit. */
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
