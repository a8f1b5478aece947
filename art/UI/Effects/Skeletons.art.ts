import type { PartRecord, SkeletonRecord } from "../../../src/Engine/Assets/Manifest";
import type { Art } from "../../Kit";
import { clip, fadeOut, keys, loop, scaleKeys } from "./moves";

/** Soft light in the middle of an animation. */
const glow: PartRecord = { name: "glow", picture: "Images/UI/Guide/glow", x: 0, y: 0 };

/**
 * Short animations, for example over a full progress bar. Each skeleton has only one animation, with the name
 * "animation".
 */
export default {
	group: "UI",
	skeletons: {
		"Games/UI/bar_full": barFull(),
		"Games/UI/level_up": levelUp(),
		"Games/UI/chest_ready": chestReady(),
		"Games/UI/chest_news": chestNews(),
	},
} satisfies Art;

function sparkle(name: string, x: number, y: number): PartRecord {
	return { name, picture: "Images/UI/Guide/sparkle", x, y };
}

/** Returns the animation of a progress bar that has just become full: light flashes along the bar, and sparks rise. */
function barFull(): SkeletonRecord {
	const sparks = [-90, -30, 30, 90].map((x, i) => sparkle(`spark_${i}`, x, 0));
	const rising = sparks.map(({ name }, i) => [name, { ...fadeOut(0.6), y: keys([0, 0], [0.6, i % 2 ? 46 : 34]) }]);
	const flash = { ...fadeOut(0.6), scaleX: keys([0, 0.4], [0.6, 1.9]), scaleY: keys([0, 0.34], [0.6, 0.2]) };
	const animation = clip(0.6, { glow: flash, ...Object.fromEntries(rising) });
	return { parts: [glow, ...sparks], animations: { animation } };
}

function levelUp(): SkeletonRecord {
	const rays = { name: "rays", picture: "Images/UI/Guide/rays", x: 0, y: 0 };
	const word = { name: "word", picture: "Images/UI/Word/upgrade", x: 0, y: 0 };
	const animation = clip(1.1, {
		rays: { ...fadeOut(1.1), ...scaleKeys([0, 0.1], [0.3, 0.9], [1.1, 1]), angle: keys([0, 0], [1.1, -40]) },
		word: { ...fadeOut(1.1), ...scaleKeys([0, 0.2], [0.2, 1.2], [0.32, 1]) },
	});
	return { parts: [rays, word], animations: { animation } };
}

/** Returns the animation of a chest that the player can open: small sparks flash over the chest. */
function chestReady(): SkeletonRecord {
	const glimmers = [sparkle("left", -34, 18), sparkle("right", 30, 30), sparkle("low", 4, -14)];
	const moves = glimmers.map(({ name }, i) => {
		const start = i * 0.5;
		return [name, scaleKeys([0, 0], [start, 0], [start + 0.2, 1], [start + 0.45, 0], [1.5, 0])];
	});
	return { parts: glimmers, animations: { animation: loop(1.5, Object.fromEntries(moves)) } };
}

/** Returns the animation for a message about a chest: light turns behind the chest, and sparks flash around it. */
function chestNews(): SkeletonRecord {
	const rays = { name: "rays", picture: "Images/UI/Guide/rays", x: 0, y: 0 };
	const sparks = [sparkle("left", -86, 34), sparkle("top", 22, 92), sparkle("right", 92, 12)];
	const moves = sparks.map(({ name }, i) => {
		const start = 0.3 + i * 0.25;
		return [name, scaleKeys([0, 0], [start, 0], [start + 0.2, 1.2], [start + 0.5, 0], [1.8, 0])];
	});
	const animation = clip(1.8, {
		glow: { ...fadeOut(1.8), ...scaleKeys([0, 0.2], [0.3, 1.05], [1.8, 1.15]) },
		rays: { ...fadeOut(1.8), ...scaleKeys([0, 0.1], [0.4, 0.8], [1.8, 0.85]), angle: keys([0, 0], [1.8, -50]) },
		...Object.fromEntries(moves),
	});
	return { parts: [rays, glow, ...sparks], animations: { animation } };
}
