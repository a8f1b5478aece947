import type { ClipRecord } from "../../src/Engine/Assets/Manifest";
import {
	type Art,
	area,
	darker,
	inFolder,
	lighter,
	line,
	outlined,
	PALETTE,
	type Picture,
	place,
	shaded,
	shadedRound,
} from "../Kit";
import { cheeks, eyes, grin } from "./features";

const FOLDER = "Games/NPC";
const FUR = "#b58a5e";

/**
 * Pictures and clips of the raccoon that opens chests. In the clip "openBox2" the raccoon tries its key. In "tovikIdle"
 * it cheers.
 */
export default {
	group: "Npcs",
	pictures: inFolder(FOLDER, { opener_key: picture(false), opener_cheer: picture(true) }),
	clips: {
		[`${FOLDER}/openBox2`]: clip("opener_key", { angle: [0, 6, 0, 6, 0], x: [0, -5, 0, -5, 0], y: [0] }),
		[`${FOLDER}/tovikIdle`]: clip("opener_cheer", { angle: [-4, 0, 4, 0, -4], x: [0], y: [0, 14, 0, 14, 0] }),
	},
} satisfies Art;

/**
 * Returns a clip that shows a picture and moves it. `moves` contains the values of each field at the start and after
 * each quarter of the clip. A field with a single value does not change.
 */
function clip(name: string, moves: Record<"angle" | "x" | "y", number[]>): ClipRecord {
	const seconds = 0.7;
	const tracks = Object.entries(moves).map(([field, values]) => ({
		path: "Figure",
		field: field as keyof typeof moves,
		keys: values.map((value, index): [number, number] => [(index * seconds) / 4, value]),
	}));
	return {
		seconds,
		loop: true,
		tracks: [{ path: "Figure", field: "picture", keys: [[0, `${FOLDER}/${name}`]] }, ...tracks],
	};
}

function picture(cheers: boolean): Picture {
	return { size: [180, 180], origin: [90, 144], draw: () => place(outlined(drawOpener(cheers), 2), { scale: 1.15 }) };
}

function drawOpener(cheers: boolean): string {
	return [
		area("M20 -8Q58 -2 54 -34Q52 -52 38 -46Q46 -26 18 -22Z", shaded(FUR, 0.4)) +
			line("M46 -40q6 8 2 18M36 -14q8 -2 11 -7", darker(FUR, 0.4), 5),
		area("M-20 -4H-4V4Q-4 7 -8 7H-20Q-26 6 -24 1ZM6 -4H22V4Q22 7 18 7H4Q0 5 2 1Z", shaded(darker(FUR, 0.2))),
		area("M22 -2Q28 -34 0 -38Q-28 -34 -22 -2Q0 6 22 -2Z", shaded(PALETTE.red, 0.4)),
		line("M-21 -12Q0 -5 21 -12", PALETTE.gold, 4.5),
		area("M12 -84L30 -102L32 -72ZM-14 -84L-32 -102L-34 -72Z", shaded(FUR)) +
			area("M17 -84L27 -94L28 -76ZM-19 -84L-29 -94L-30 -76Z", "#ffb3a6"),
		area("M34 -60Q34 -90 0 -90Q-35 -90 -35 -60Q-35 -34 0 -34Q34 -34 34 -60Z", shadedRound(lighter(FUR, 0.25), 0.45)),
		area(
			"M24 -66Q26 -52 10 -54Q0 -60 -10 -54Q-32 -52 -29 -66Q-16 -76 -2 -68Q12 -76 24 -66Z",
			shaded(darker(FUR, 0.35)),
		),
		eyes({ x: -4, y: -62, gap: 13 }),
		area("M-2 -50H-9L-5.5 -46Z", "#4a2b3a") + grin({ x: -5.5, y: -43, size: 0.7, isOpen: cheers }),
		cheeks({ x: -5, y: -49, gap: 22 }),
		cheers ? raisedArms() : armWithKey(),
	].join("");
}

function raisedArms(): string {
	return line("M-18 -28L-40 -54M18 -28L40 -54", darker(FUR, 0.05), 9) + place(key(), { x: -42, y: -60, turn: -20 });
}

function armWithKey(): string {
	return place(key(), { x: -42, y: -24, turn: -90 }) + line("M-14 -28L-38 -24M16 -28L28 -14", darker(FUR, 0.05), 9);
}

/** Draws a key that points upwards. 0,0 is at its handle. */
function key(): string {
	return (
		line("M0 0V-22M0 -21h8M0 -13h6", PALETTE.gold, 4.5) +
		`<circle cy="6" r="6.5" fill="none" stroke="${PALETTE.gold}" stroke-width="4.5"/>`
	);
}
