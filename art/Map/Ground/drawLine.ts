import { toPicture } from "../MapFrame";
import type { Point } from "../Polyline";

/** A line of the plan as an SVG path of the ground picture. */
export const pathOf = (line: Point[]) =>
	`M${line
		.map((point) =>
			toPicture(point)
				.map((value) => value.toFixed(1))
				.join(" "),
		)
		.join("L")}`;
