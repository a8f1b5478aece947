import type { ClipRecord } from "../../../src/Engine/Assets/Manifest";
import { type Art, icon, inFolder, line, outlined, PALETTE, type Picture, place } from "../../Kit";
import { carriage } from "../Objects/notices";
import { horse } from "./horse";
import { LANDSCAPE_SIZE, landscape } from "./landscape";

const FOLDER = "Games/Post";
const GALLOP = [0, 0.25, 0.5, 0.75];
const SECONDS_PER_PICTURE = 0.09;
/** Distance that the carriage drives to leave its row, in design units. */
const DRIVE_DISTANCE = 620;

function picture(draw: () => string): Picture {
	return { size: [260, 150], origin: [130, 120], draw: () => outlined(draw(), 2) };
}

/**
 * Pictures and clips of the post station's carriage. The clips "run_to_..." move the carriage. The other clips only
 * change its picture.
 */
export default {
	group: "Carriage",
	pictures: inFolder(FOLDER, {
		landscape: { size: LANDSCAPE_SIZE, density: 1, draw: landscape },
		waiting: picture(() => horseAndCarriage()),
		unloaded: picture(() => horseAndCarriage() + goods()),
		...Object.fromEntries(GALLOP.map((moment, index) => [`run_${index + 1}`, picture(() => horseAndCarriage(moment))])),
	}),
	clips: {
		[`${FOLDER}/idle`]: pictureClip([[0, `${FOLDER}/waiting`]]),
		[`${FOLDER}/idle_xiehuo`]: pictureClip([[0, `${FOLDER}/unloaded`]]),
		[`${FOLDER}/run`]: pictureClip(
			GALLOP.map((_, index) => [index * SECONDS_PER_PICTURE, `${FOLDER}/run_${index + 1}`]),
		),
		[`${FOLDER}/run_to_right`]: driveClip([0, 0], [1.1, DRIVE_DISTANCE]),
		[`${FOLDER}/run_to_left_1`]: driveClip([0, DRIVE_DISTANCE], [1.3, 0]),
		[`${FOLDER}/run_to_left_0`]: driveClip([0, 0], [0.7, DRIVE_DISTANCE], [2, 0]),
	},
} satisfies Art;

function horseAndCarriage(gallop?: number): string {
	const bounce = gallop === undefined ? 0 : Math.abs(Math.sin(gallop * 2 * Math.PI)) * 4;
	return (
		place(carriage(), { x: -44, y: -46 - bounce / 2, mirrored: true }) +
		line(`M4 -30L58 -${34 + bounce}`, PALETTE.darkWood, 5) +
		place(horse(gallop), { x: 62, y: -bounce })
	);
}

/** Draws the goods that were unloaded from the carriage. */
function goods(): string {
	return (
		icon("package", { x: -78, y: -14, size: 34, outline: 0 }) +
		icon("wrapped-gift", { x: -48, y: -13, size: 32, outline: 0 })
	);
}

function pictureClip(keys: [seconds: number, picture: string][]): ClipRecord {
	return {
		seconds: GALLOP.length * SECONDS_PER_PICTURE,
		loop: true,
		tracks: [{ path: "Figure", field: "picture", keys }],
	};
}

/**
 * Returns a clip that moves the carriage from stop to stop. The picture is mirrored while the carriage drives back into
 * its row.
 */
function driveClip(...stops: [seconds: number, x: number][]): ClipRecord {
	const [end, last] = stops[stops.length - 1];
	const turned = stops[stops.length - 2][0];
	const returns = last === 0;
	const facing: [number, number][] = returns
		? [
				[turned, -1],
				[end - 0.01, -1],
				[end, 1],
			]
		: [[0, 1]];
	if (returns && turned > 0) facing.unshift([0, 1], [turned - 0.01, 1]);
	return {
		seconds: end,
		tracks: [
			{ path: "", field: "x", keys: stops },
			{ path: "", field: "scaleX", keys: facing },
		],
	};
}
