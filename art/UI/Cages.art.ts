import { type Art, darker, INK, inFolder, lighter, line, linear, PALETTE, shaded, times } from "../Kit";
import { outlinedLine } from "./box";

/**
 * Parts of the cages for monsters: bars, and the stone below the monster. 0,0 is the point where the monster stands.
 */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Cave", {
		cage: { size: [140, 150], origin: [70, 136], draw: () => bars("#8f95b5") },
		cage_waiting: { size: [140, 150], origin: [70, 136], draw: () => bars(PALETTE.wood) },
		seat: { size: [132, 60], origin: [66, 30], draw: stone },
	}),
} satisfies Art;

/** Draws the bars in front of a monster. */
function bars(colour: string): string {
	const bar = (x: number) =>
		outlinedLine(`M${x} -8V-104`, lighter(colour, 0.2), 5) + line(`M${x - 1} -14V-98`, "#fff", 1.5, 0.5);
	const rail = (y: number) =>
		`<rect x="-62" y="${y}" width="124" height="18" rx="8" fill="${shaded(colour, 0.4)}" stroke="${INK}" stroke-width="3"/>`;
	const hook = outlinedLine("M-10 -118Q-10 -132 0 -132Q10 -132 10 -118", PALETTE.gold, 4);
	return hook + times(5, (i) => bar(-48 + i * 24)) + rail(-118) + rail(-12);
}

/** Draws the flat, round stone on which a monster stands. */
function stone(): string {
	return (
		`<ellipse cy="8" rx="60" ry="20" fill="#2a120a" opacity=".25"/>` +
		`<ellipse cy="3" rx="58" ry="19" fill="${darker(PALETTE.stone, 0.35)}" stroke="${INK}" stroke-width="3"/>` +
		`<ellipse cy="-2" rx="56" ry="17" fill="${linear(lighter(PALETTE.stone, 0.5), PALETTE.stone)}"/>`
	);
}
