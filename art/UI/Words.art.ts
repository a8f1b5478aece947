/*
 * Builds pictures of words in two styles: letters with a double outline, and words on a ribbon
 * with a star at each side. The grade pictures come from a list and take their colours by
 * position, while the other words are named one by one. Shapes are laid out around 0,0, and each
 * picture's origin moves that point to the middle of its area or close to it.
 */
import {
	type Art,
	darker,
	icon,
	inFolder,
	lighter,
	linear,
	outlined,
	PALETTE,
	type Picture,
	place,
	QUALITY,
	text,
} from "../Kit";
import { areaWithLine } from "./box";

/**
 * The position in this list selects the colour in QUALITY, so "SSS" takes entry 5. A new or moved
 * grade changes this pairing.
 */
const GRADES = ["C", "B", "A", "S", "SS", "SSS"];

/** Words as pictures: the grades of tasks, and titles such as "level up". */
export default {
	group: "UI",
	pictures: {
		...inFolder(
			"Images/UI/Grade",
			GRADES.map((grade, index) => [grade, gradeLetters(grade, QUALITY[index])] as [string, Picture]),
		),
		...inFolder("Images/UI/Word", {
			new_worker: ribbonWord("新职员加入", PALETTE.red),
			level_up: ribbonWord("等级提升", PALETTE.purple),
			task_done: ribbonWord("任务完成", PALETTE.green),
			upgrade: { size: [240, 110], origin: [120, 55], draw: () => bigWord("升级！") },
		}),
	},
} satisfies Art;

function gradeLetters(grade: string, colour: string): Picture {
	// Allows 30 for each letter and 44 for the outlines and margins: 74 for "C", 134 for "SSS".
	const width = 44 + grade.length * 30;
	const letters = text(grade, { y: 20, size: 60, fill: linear(lighter(colour, 0.75), darker(colour, 0.08)) });
	// The inner call adds the dark outline first, then the outer call puts a pale one around both.
	const draw = () => outlined(outlined(letters, 2.4, darker(colour, 0.6)), 2.2, "#fffaf0");
	return { size: [width, 76], origin: [width / 2, 38], draw };
}

/** Returns the picture of a ribbon with words, and a star at each end of the words. */
function ribbonWord(words: string, colour: string): Picture {
	// Left tail only. Its mirrored copy is the right one. It reaches x -126 while the cloth starts
	// at -142, so the cloth, drawn later, hides the inner end.
	const tail = areaWithLine("M-170 -18h44v52h-44l15 -26Z", darker(colour, 0.32));
	const sheen = linear(lighter(colour, 0.3), darker(colour, 0.1));
	const cloth = areaWithLine("M-142 -30q142 -16 284 0v56q-142 -16 -284 0Z", sheen);
	const seams = `<path d="M-134 -22q134 -15 268 0M-134 16q134 -15 268 0" fill="none" stroke="#ffd777" stroke-width="2.5"/>`;
	const name = text(words, { y: 7, size: 38, strokeWidth: 7, stroke: darker(colour, 0.6) });
	const stars = icon("star", { x: -116, y: -4, size: 30 }) + icon("star", { x: 116, y: -4, size: 30 });
	return {
		size: [350, 90],
		origin: [175, 44],
		draw: () => tail + place(tail, { mirrored: true }) + cloth + seams + name + stars,
	};
}

function bigWord(words: string): string {
	const letters = text(words, { y: 24, size: 74, fill: linear("#fffbe0", "#ffc13d") });
	return place(outlined(outlined(letters, 3, "#d8432e"), 3), { turn: -4 });
}
