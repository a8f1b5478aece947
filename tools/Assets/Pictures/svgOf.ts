import type { Picture } from "../../../art/Kit";
import { definitionsFor } from "../../../art/Kit/definitions";

/**
 * Returns the SVG document of a picture. Throws an error for values such as "NaN", because the renderer would leave out
 * the shape.
 */
export function svgOf({ size: [width, height], origin: [x, y] = [0, 0], draw }: Picture, name: string): string {
	const drawing = draw();
	const brokenAttribute = /[\w-]+="[^"]*(?:NaN|undefined|Infinity|null|\[object)[^"]*"/.exec(drawing);
	if (brokenAttribute) throw new Error(`The picture "${name}" has a broken attribute: ${brokenAttribute[0]}`);

	const box = `width="${width}" height="${height}" viewBox="${-x} ${-y} ${width} ${height}"`;
	return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ${box}><defs>${definitionsFor(drawing)}</defs>${drawing}</svg>`;
}
