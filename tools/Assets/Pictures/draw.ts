import { type RenderedImage, Resvg } from "@resvg/resvg-js";
import type { Cutout } from "./Cutout";
import type { Order } from "./Order";
import { renderOptions } from "./renderOptions";

/**
 * Finds the SVG filters of copied icons, whose edges look rough. Filters of our own drawing kit have other ids: "d" and
 * 12 hexadecimal digits.
 */
const ROUGH = /<filter id="(?!d[0-9a-f]{12}")/;
/** Factor by which drawings with rough edges are enlarged. Scaling them down afterwards makes the edges smooth. */
const FINER = 2;
/** Highest number of pixels of a drawing for which `FINER` is used. Larger drawings would take too long. */
const LARGE = 1500 * 1500;
/** Highest opacity that counts as invisible, from 0 to 255. */
const FAINTEST = 3;

/** Renders a drawing and cuts out each of its `pieces`. */
export function draw({ svg, density, fontFiles, pieces }: Omit<Order, "name">): Cutout[] {
	const drawing = new Resvg(svg, renderOptions(fontFiles, density));
	const isSmall = drawing.width * drawing.height * density ** 2 <= LARGE;
	const finer = isSmall && ROUGH.test(svg) ? FINER : 1;
	const image = average(new Resvg(withRoom(svg, drawing), renderOptions(fontFiles, density * finer)).render(), finer);
	return pieces.map(({ whole, part = [0, 0, drawing.width, drawing.height] }) => {
		const [left, top] = part.slice(0, 2).map((length) => Math.round(length * density));
		const [width, height] = part.slice(2).map((length) => Math.ceil(length * density));
		const piece = { ...cut(image, { left, top, width, height }), left: 0, top: 0 };
		return whole ? piece : trim(piece);
	});
}

/** Enlarges the canvas if the shapes are larger than the picture. Otherwise the renderer could crash. */
function withRoom(svg: string, drawing: Resvg): string {
	const { width, height } = drawing;
	const drawn = drawing.getBBox();
	if (!drawn || (drawn.width <= width && drawn.height <= height)) return svg;

	const [wider, higher] = [Math.max(width, drawn.width), Math.max(height, drawn.height)];
	return svg.replace(
		/width="\S+" height="\S+" viewBox="(\S+ \S+) \S+ \S+"/,
		`width="${wider}" height="${higher}" viewBox="$1 ${wider} ${higher}"`,
	);
}

interface Image {
	width: number;
	height: number;
	pixels: Buffer;
}

/**
 * Scales the image down by `finer`. Also divides the colours by the opacity, because the renderer returns colours that
 * are multiplied by the opacity.
 */
function average(image: RenderedImage, finer: number): Image {
	const { width: row, height: rows, pixels: from } = image; // Every access to `image.pixels` copies all pixels.
	const width = Math.ceil(row / finer);
	const height = Math.ceil(rows / finer);
	const pixels = Buffer.alloc(width * height * 4);
	const sum = [0, 0, 0, 0];
	for (let at = 0; at < width * height; at++) {
		const [x, y] = [(at % width) * finer, Math.floor(at / width) * finer];
		sum.fill(0);
		for (let line = y; line < Math.min(rows, y + finer); line++) {
			for (let column = x; column < Math.min(row, x + finer); column++) {
				for (let channel = 0; channel < 4; channel++) sum[channel] += from[(line * row + column) * 4 + channel];
			}
		}
		const opacity = sum[3];
		if (opacity === 0) continue;
		for (let channel = 0; channel < 3; channel++) {
			pixels[at * 4 + channel] = Math.min(255, Math.round((sum[channel] * 255) / opacity));
		}
		pixels[at * 4 + 3] = Math.round(opacity / finer ** 2);
	}
	return { width, height, pixels };
}

function cut(image: Image, { left, top, width, height }: Omit<Cutout, "pixels">): Cutout {
	const pixels = Buffer.alloc(width * height * 4);
	for (let y = 0; y < Math.min(height, image.height - top); y++) {
		const from = (top + y) * image.width;
		image.pixels.copy(pixels, y * width * 4, (from + left) * 4, (from + Math.min(left + width, image.width)) * 4);
	}
	return { left, top, width, height, pixels };
}

/** Removes the transparent margin. Returns a single transparent pixel if the whole image is transparent. */
function trim(image: Image): Cutout {
	const { width, height, pixels } = image;
	let [left, top, right, bottom] = [width, height, -1, -1];
	for (let at = 0; at < width * height; at++) {
		if (pixels[at * 4 + 3] <= FAINTEST) continue;
		const [x, y] = [at % width, Math.floor(at / width)];
		left = Math.min(left, x);
		right = Math.max(right, x);
		top = Math.min(top, y);
		bottom = y;
	}
	if (right < 0) return { left: 0, top: 0, width: 1, height: 1, pixels: Buffer.alloc(4) };
	return cut(image, { left, top, width: right - left + 1, height: bottom - top + 1 });
}
