/*
 * Draws once on load, back to front: the brown rods, the red body with a brown outline, then the
 * yellow ribs.
 */
import { Component } from "@/Engine/Scene/Component";
import { Shapes } from "@/Engine/Shapes/Shapes";

/** Draws a lantern from lines and a circle. */
export class DrawnLantern extends Component {
	static needs = [Shapes];

	override onLoad(): void {
		const pen = this.node.getComponent(Shapes) as Shapes;
		pen.strokeColor = 0x5b3018;
		pen.lineWidth = 5;
		pen.moveTo(0, 90);
		pen.lineTo(0, 55);
		pen.moveTo(0, -55);
		pen.lineTo(0, -100);
		pen.stroke();

		pen.fillColor = 0xee5f42;
		pen.circle(0, 0, 55);
		pen.fill();
		pen.stroke();

		pen.strokeColor = 0xf9bf3b;
		pen.lineWidth = 4;
		for (const x of [-22, 0, 22]) {
			// The outer ribs are shorter to follow the round body: at x = 22 they end at 46 - 2.75
			// = 43.25.
			pen.moveTo(x, 46 - Math.abs(x) / 8);
			pen.lineTo(x, Math.abs(x) / 8 - 46);
		}
		pen.stroke();
	}
}
