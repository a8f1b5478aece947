import { toPicture } from "../MapFrame";
import type { Point } from "../Polyline";

/** Converts a line of map positions to an SVG path in the ground picture. */
export const pathOf = (line: Point[]) =>
	`M${line
		.map((point) =>
			toPicture(point)
				.map((value) => value.toFixed(1))
				.join(" "),
		)
		.join("L")}`;
