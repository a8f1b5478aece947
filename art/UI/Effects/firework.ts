import { each, lite, times } from "../../Kit";

/** Sparks that fly apart, each with its tail, and sink a little before they go out. */
export function firework(moment: number, colours: string[]): string {
	const faint = Math.min(1, 2.2 * (1 - moment));
	const sink = 26 * moment ** 2;
	const rings = each(colours, (colour, ring) => {
		const reach = (112 - ring * 32) * Math.sqrt(moment);
		const count = 12 - ring * 2;
		return times(count, (i) => {
			const { x, y } = spot((i + ring / 2) / count, reach, 1);
			const size = (8 - ring) * (1.15 - moment * 0.7);
			const tail = `<path d="M${x * 0.62} ${y * 0.62 + sink / 2}L${x} ${y + sink}" stroke="${colour}" stroke-width="${size}" stroke-linecap="round" opacity=".55"/>`;
			return `${tail}<circle cx="${x}" cy="${y + sink}" r="${size}" fill="${lite(colour, 0.3)}"/><circle cx="${x}" cy="${y + sink}" r="${size / 2}" fill="#fffbe0"/>`;
		});
	});
	return `<g opacity="${faint}">${rings}</g>`;
}

/** A place on a circle; `share` 0 to 1 goes once round. */
export function spot(share: number, reach: number, scale: number) {
	const angle = share * 2 * Math.PI;
	return { x: Math.round(Math.sin(angle) * reach), y: Math.round(-Math.cos(angle) * reach), scale };
}
