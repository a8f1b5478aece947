import { each, lighter, times } from "../../Kit";

/**
 * Draws one moment of a firework, from 0 (start) to 1 (end). Sparks fly away from 0,0, and fall a little before they
 * disappear.
 */
export function firework(moment: number, colours: string[]): string {
	const faint = Math.min(1, 2.2 * (1 - moment));
	const sink = 26 * moment ** 2;
	const rings = each(colours, (colour, ring) => {
		const reach = (112 - ring * 32) * Math.sqrt(moment);
		const count = 12 - ring * 2;
		return times(count, (i) => {
			const { x, y } = pointOnCircle((i + ring / 2) / count, reach);
			const size = (8 - ring) * (1.15 - moment * 0.7);
			const tail = `<path d="M${x * 0.62} ${y * 0.62 + sink / 2}L${x} ${y + sink}" stroke="${colour}" stroke-width="${size}" stroke-linecap="round" opacity=".55"/>`;
			return `${tail}<circle cx="${x}" cy="${y + sink}" r="${size}" fill="${lighter(colour, 0.3)}"/><circle cx="${x}" cy="${y + sink}" r="${size / 2}" fill="#fffbe0"/>`;
		});
	});
	return `<g opacity="${faint}">${rings}</g>`;
}

/** Returns a point on a circle around 0,0. `share` runs clockwise from 0 (top) to 1 (top again). */
function pointOnCircle(share: number, radius: number) {
	const angle = share * 2 * Math.PI;
	return { x: Math.round(Math.sin(angle) * radius), y: Math.round(-Math.cos(angle) * radius) };
}
