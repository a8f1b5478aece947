/*
 * Builds the square cells behind items, either in the colour of a quality or in stone for an empty
 * place. Both kinds pass a fill for the rim and one for the ground to cell(), which owns the
 * shape, so they have the same size and stretch alike.
 */
import { darker, lighter, linear, PALETTE, type Picture, QUALITY, radial } from "../Kit";
import { box, plainBox, SHADE } from "./box";

/** Returns the picture of an item's cell in the colour of a quality. The picture can be stretched. */
export function cellFace(quality: number): Picture {
	// `quality` is an index into QUALITY, so it must be within that list.
	const colour = QUALITY[quality];
	return cell(
		linear(lighter(colour, 0.3), darker(colour, 0.3)),
		radial(lighter(colour, 0.86), lighter(colour, 0.38), { x: 0.5, y: 0.42, radius: 0.7 }),
	);
}

export function emptyCell(isLocked: boolean): Picture {
	return cell(
		linear(lighter(PALETTE.stone, 0.3), darker(PALETTE.stone, 0.3)),
		isLocked ? "#b79f88" : linear("#ecd6ae", "#f8e9c8"),
	);
}

function cell(rim: string, ground: string): Picture {
	const outside = { x: 2, y: 2, width: 100, height: 100, radius: 20 };
	const inside = { x: 9.5, y: 9.5, width: 85, height: 85, radius: 14 };
	// The ground covers the middle of the rim's box and leaves a band of 7.5 on each side. The
	// shadow reaches y 105, which is why the picture is 106 high and its lower border is 32
	// instead of 30.
	const draw = () =>
		plainBox({ ...outside, y: 5 }, SHADE, 0.25) + box(outside, rim, { lineWidth: 2.6 }) + plainBox(inside, ground);
	return { size: [104, 106], border: [30, 30, 30, 32], draw };
}
