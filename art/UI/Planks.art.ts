import { type Art, darker, inFolder, lighter, line, linear, times } from "../Kit";
import { box, inset, plainBox, SHADE } from "./box";

/**
 * Boards, shelves and similar parts of windows. Text on `plank` must be light. `plank_done` replaces `plank` after the
 * player has taken the reward of a level task.
 */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Window", {
		plank: { size: [96, 72], border: [34, 28, 34, 32], draw: () => plank("#7a4a2f", "#57331f") },
		plank_done: { size: [96, 72], border: [34, 28, 34, 32], draw: () => plank("#c9a072", "#b58a5c") },
		awning: { size: [700, 76], draw: awning },
		shelf: { size: [120, 40], border: [26, 0, 26, 0], draw: shelf },
		poster: { size: [140, 130], border: [52, 50, 52, 56], draw: poster },
		flourish: { size: [84, 28], origin: [42, 14], draw: flourish },
	}),
} satisfies Art;

/** Draws the striped cloth that hangs over the goods in the shop. */
function awning(): string {
	const stripes = times(14, (i) => {
		const [x, colour] = [14 + i * 48, i % 2 ? "#fff6e2" : "#ee5f42"];
		return `<path d="M${x} 6H${x + 48}V48A24 20 0 0 1 ${x} 48Z" fill="${linear(lighter(colour, 0.2), darker(colour, i % 2 ? 0.06 : 0.14))}" stroke="#5b3018" stroke-width="2.6"/>`;
	});
	return stripes + box({ x: 6, y: 2, width: 688, height: 15, radius: 7 }, linear("#e0a862", "#a9662f"));
}

/** Draws a shelf for chests. */
function shelf(): string {
	const top = `<path d="M10 2H110L118 16H2Z" fill="${linear("#e3ae6c", "#c98c4b")}" stroke="#5b3018" stroke-width="3" stroke-linejoin="round"/>`;
	return (
		plainBox({ x: 6, y: 20, width: 108, height: 18, radius: 6 }, SHADE, 0.25) +
		box({ x: 2, y: 15, width: 116, height: 16, radius: 5 }, linear("#b0713a", "#8a5029")) +
		top
	);
}

/** Draws a sheet of paper with two pins. */
function poster(): string {
	const sheet = { x: 6, y: 8, width: 128, height: 112, radius: 16 };
	const pin = (x: number) =>
		`<circle cx="${x}" cy="20" r="8.5" fill="${linear("#ff9d80", "#d8432e")}" stroke="#5b3018" stroke-width="2.6"/><circle cx="${x - 2.5}" cy="17" r="2.4" fill="#fff" opacity=".8"/>`;
	return (
		plainBox({ ...sheet, y: 14 }, "#a9703a", 0.35) +
		box(sheet, linear("#fffdf4", "#ffeec6"), { line: "#b57a40", lineWidth: 3 }) +
		box(inset(sheet, 9), "none", { line: "#e2b577", lineWidth: 2.4 }) +
		pin(26) +
		pin(114)
	);
}

/** Draws the ornament beside a heading: a line that ends in two curls. */
function flourish(): string {
	const cloud = "M-38 6H24Q38 6 36 -4Q32 -12 24 -7Q18 -2 25 1M8 6Q-2 4 2 -4Q8 -11 14 -5";
	return line(cloud, "#c9965c", 2.8);
}

function plank(top: string, bottom: string): string {
	const board = { x: 2, y: 2, width: 92, height: 64, radius: 20 };
	const grain = line("M12 26q-3 10 1 20M84 22q4 12 -1 24", darker(bottom, 0.3), 2.4, 0.45);
	return (
		plainBox({ ...board, y: 6 }, SHADE, 0.28) +
		box(board, linear(top, bottom)) +
		box(inset(board, 4.5), "none", { line: lighter(top, 0.25), lineWidth: 2, opacity: 0.55 }) +
		grain
	);
}
