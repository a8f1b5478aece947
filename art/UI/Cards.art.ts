/*
 * Draws a hero's card and the golden frame for a chosen one. Both take their measurements from
 * `HERO`, so a new card size also changes the frame. The heights inside the landscape are fixed
 * numbers, however, and don't grow with the card.
 */
import { type Art, area, clipped, dot, inFolder, line, linear, place } from "../Kit";
import { box, inset, plainBox } from "./box";

const HERO = { width: 226, height: 470 };

/** Cards from which the player chooses heroes. */
export default {
	group: "Cards",
	isNeverEnlarged: true,
	pictures: inFolder("Images/UI/Card", {
		hero: { size: [HERO.width, HERO.height], draw: heroCard },
		hero_chosen: { size: [HERO.width + 28, HERO.height + 28], draw: chosen },
	}),
} satisfies Art;

/** Draws the card of a hero: a landscape, and below it paper for the hero's wishes. */
function heroCard(): string {
	const { width, height } = HERO;
	const wood = { x: 3, y: 2, width: width - 6, height: height - 10, radius: 24 };
	const inside = inset(wood, 9);
	const [x, y, right] = [inside.x, inside.y, inside.x + inside.width];
	// The horizon from which the hills, grass, sandy spot and paper are measured. The sand reaches
	// down to `ground + 33`, just above the paper at `ground + 36`.
	const ground = y + 214;
	const view =
		`<rect x="${x}" y="${y}" width="${inside.width}" height="260" fill="${linear("#8fd8f6", "#e6f8e6")}"/>` +
		`<ellipse cx="${x + 40}" cy="${ground}" rx="110" ry="62" fill="#a8dcb0"/><ellipse cx="${right - 26}" cy="${ground + 4}" rx="96" ry="48" fill="#8fd0a0"/>` +
		place(cloud(), { x: x + 46, y: y + 56, scale: 0.8 }) +
		place(cloud(), { x: right - 40, y: y + 92, scale: 0.55 }) +
		`<rect x="${x}" y="${ground - 8}" width="${inside.width}" height="70" fill="${linear("#a6dc78", "#7cc25a")}"/>` +
		`<ellipse cx="${width / 2}" cy="${ground + 16}" rx="78" ry="17" fill="#f2ddab"/>`;
	// The paper covers the lower end of the sky and grass. Its height of 300 reaches beyond the
	// card, and the clip below cuts it off at the rounded inner edge.
	const paper = `<rect x="${x}" y="${ground + 36}" width="${inside.width}" height="300" fill="${linear("#fff8e6", "#fbe3b4")}"/>`;
	return (
		plainBox({ ...wood, y: 8 }, "#2a120a", 0.35) +
		box(wood, linear("#e0a862", "#b0713a"), { lineWidth: 3.5 }) +
		clipped(view + paper, plainBox(inside, "#fff")) +
		box(inside, "none", { line: "#8a5227", lineWidth: 2.5 }) +
		line(`M${x + 8} 9H${right - 8}`, "#ffe2a8", 4, 0.6)
	);
}

function cloud(): string {
	// The flat piece fills the gaps between the three circles and gives the cloud a straight lower
	// edge.
	return dot(-16, 0, 11, "#fff") + dot(0, -5, 15, "#fff") + dot(17, 0, 10, "#fff") + area("M-26 2H26V10H-26Z", "#fff");
}

/** Draws the golden frame of a chosen card. The picture is 14 units larger than the card on every side. */
function chosen(): string {
	// The card's wood begins at x 17 and y 16 in this larger picture, so the edge runs 4 units
	// outside it, and the radius is 28 instead of 24.
	const edge = { x: 13, y: 12, width: HERO.width + 2, height: HERO.height - 4, radius: 28 };
	return (
		box(edge, "none", { line: "#ffd24d", lineWidth: 22, opacity: 0.4 }) +
		box(edge, "none", { line: "#ffb62e", lineWidth: 11 }) +
		box(edge, "none", { line: "#fff6b0", lineWidth: 4.5 })
	);
}
