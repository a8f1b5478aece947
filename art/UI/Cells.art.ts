import { type Art, inFolder, QUALITY } from "../Kit";
import { box } from "./box";
import { cellFace, emptyCell } from "./cellFace";

/** Backgrounds of cells, and the frame of a chosen cell. They can be stretched. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Cell", {
		...Object.fromEntries(QUALITY.map((_, quality) => [`quality_${quality}`, cellFace(quality)])),
		empty: emptyCell(false),
		shut: emptyCell(true),
		chosen: { size: [112, 112], border: [34, 34, 34, 34], draw: chosen },
	}),
} satisfies Art;

/** Draws the bright frame of a chosen cell. The frame is a little larger than the cell. */
function chosen(): string {
	const edge = { x: 5, y: 5, width: 102, height: 102, radius: 23 };
	return box(edge, "none", { line: "#ff9d1e", lineWidth: 10 }) + box(edge, "none", { line: "#fff6b0", lineWidth: 4 });
}
