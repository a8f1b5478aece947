import { dark, linear, lite, PALETTE, type Picture, QUALITY, radial } from "../Kit";
import { box, plain, SHADE } from "./box";

/** Returns the picture of an item's cell in the colour of a quality. The picture can be stretched. */
export function cellFace(quality: number): Picture {
	const colour = QUALITY[quality];
	return cell(
		linear(lite(colour, 0.3), dark(colour, 0.3)),
		radial(lite(colour, 0.86), lite(colour, 0.38), { x: 0.5, y: 0.42, radius: 0.7 }),
	);
}

/** Returns the picture of an empty cell. `shut` is true for a locked cell. */
export function emptyCell(shut: boolean): Picture {
	return cell(
		linear(lite(PALETTE.stone, 0.3), dark(PALETTE.stone, 0.3)),
		shut ? "#b79f88" : linear("#ecd6ae", "#f8e9c8"),
	);
}

function cell(rim: string, ground: string): Picture {
	const outside = { x: 2, y: 2, width: 100, height: 100, radius: 20 };
	const inside = { x: 9.5, y: 9.5, width: 85, height: 85, radius: 14 };
	const draw = () =>
		plain({ ...outside, y: 5 }, SHADE, 0.25) + box(outside, rim, { lineWidth: 2.6 }) + plain(inside, ground);
	return { size: [104, 106], border: [30, 30, 30, 32], draw };
}
