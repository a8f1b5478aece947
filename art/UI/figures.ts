/*
 * Draws small icons as SVG text around 0,0: two workers, a pair of footprints and a musical note.
 * Parts that appear twice are made once and then placed with another colour, position or
 * direction. Later parts cover earlier ones.
 */
import { darker, lighter, PALETTE, place, shaded, shadedRound } from "../Kit";

/** Draws a man and a woman, the icon for workers. */
export function workers(): string {
	const body = (colour: string) => `<path d="M-15 28Q-16 6 0 6Q16 6 15 28Z" fill="${shaded(colour)}"/>`;
	// The order matters here: a disc of hair, the skin over it, then the fringe over the forehead,
	// and the features last.
	const head = (hair: string) => `
		<circle cy="-6" r="14" fill="${shadedRound(hair)}"/>
		<ellipse cy="-2" rx="12" ry="11" fill="${PALETTE.skin}"/>
		<path d="M-13 -5Q-6 -15 0 -9Q7 -15 13 -5Q10 -20 0 -20Q-10 -20 -13 -5Z" fill="${hair}"/>
		<ellipse cx="-4.5" cy="-1" rx="1.7" ry="2.4" fill="#4a2b3a"/><ellipse cx="4.5" cy="-1" rx="1.7" ry="2.4" fill="#4a2b3a"/>
		<path d="M-2 3.5Q0 5.5 2 3.5" fill="none" stroke="#b5533c" stroke-width="1.6" stroke-linecap="round"/>
		<circle cx="-8" cy="3" r="2.4" fill="#ff9a8a" opacity=".6"/><circle cx="8" cy="3" r="2.4" fill="#ff9a8a" opacity=".6"/>`;
	const girl = `<circle cy="-23" r="7" fill="${shadedRound("#8a4a3a")}"/>${head("#8a4a3a")}`;
	const hat = `<path d="M-13 -12Q-19 -28 -7 -27Q0 -34 7 -27Q19 -28 13 -12Z" fill="${shaded("#fffaf0", 0.25)}"/>`;
	// The man comes second, so he stands in front where the two overlap. Each body comes before
	// its head, which covers the neck.
	return (
		place(body(PALETTE.teal) + girl, { x: 14, y: -2 }) +
		place(body(PALETTE.red) + head("#5a4a78") + hat, { x: -13, y: 3 })
	);
}

/** Draws two footprints, the icon for customers. */
export function footprints(): string {
	const brown = darker(PALETTE.wood, 0.12);
	// Each entry is x, y and radius, from the big toe to the smallest.
	const toes = [
		[-7, -17, 3.6],
		[-1, -20, 3.3],
		[5, -18, 3],
		[10, -14, 2.6],
	];
	const foot = `
		<path d="M-9 -10Q0 -17 10 -8Q11 0 6 6Q8 18 -1 18Q-9 17 -7 6Q-12 -2 -9 -10Z" fill="${shaded(brown, 0.3)}"/>
		${toes.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${lighter(brown, 0.15)}"/>`).join("")}`;
	// One drawing serves both feet. Mirroring turns the big toe of the left foot towards the
	// middle, and the different heights suggest a step.
	return place(foot, { x: -14, y: 8, turn: -8, mirrored: true }) + place(foot, { x: 14, y: -6, turn: 8 });
}

export function musicNote(): string {
	const violet = PALETTE.purple;
	// Both stems and the upper edge of the beam are one line. The beam falls by 7 from right to
	// left, and so do the note heads, which keeps the stems equally long. The heads come last and
	// cover the stem ends.
	return `
		<path d="M-13 18V-22L21 -29V10" fill="none" stroke="${shaded(violet, 0.4)}" stroke-width="6.5" stroke-linejoin="round"/>
		<path d="M-13 -22L21 -29V-18L-13 -11Z" fill="${lighter(violet, 0.25)}"/>
		<ellipse cx="-20" cy="19" rx="10.5" ry="8.5" fill="${shadedRound(violet, 0.5)}"/>
		<ellipse cx="14" cy="12" rx="10.5" ry="8.5" fill="${shadedRound(violet, 0.5)}"/>`;
}
