import type { ClipRecord } from "../../src/Engine/Assets/Manifest";
import { type Art, type Picture, place } from "../Kit";
import { PICTURES } from "../Things/Paths";
import { drawPerson } from "./drawPerson";
import { TOWNSFOLK } from "./townsfolk";

const { guide, oldMayor, trader, sponsor, player } = TOWNSFOLK;

/** People who speak in dialogs, in the order of their speaker ids. */
const SPEAKERS = [guide, oldMayor, trader, sponsor, player];

/**
 * Breathing movement of all speakers. The anchor of the child "Figure" must be at the feet. Otherwise the feet would
 * move.
 */
const BREATH: ClipRecord = {
	seconds: 2.4,
	loop: true,
	tracks: [
		{
			path: "Figure",
			field: "scaleY",
			keys: [0, 0.6, 1.2, 1.8, 2.4].map((time, i) => [time, [1, 0.99, 0.98, 0.99, 1][i]]),
		},
	],
};

export default {
	group: "Speakers",
	isNeverEnlarged: true,
	pictures: Object.fromEntries(
		SPEAKERS.map((speaker, index): [string, Picture] => [
			PICTURES.speaker.path(index + 1),
			{ size: [250, 284], origin: [125, 266], draw: () => place(drawPerson(speaker), { scale: 2 }) },
		]),
	),
	clips: { "Games/Speaker/speaker_idle": BREATH },
} satisfies Art;
