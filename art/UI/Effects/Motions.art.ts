import type { Art } from "../../Kit";
import { clip, fadeOut, type Keys, keys, loop, scaleKeys } from "./moves";

/** Animation clips. Each clip animates the node that plays it, or nodes below this node. */
export default {
	group: "UI",
	clips: {
		// Clips of the girl who brings notices. Her picture is in the child "moveNode".
		"Games/UI/npc_show": clip(0.5, { moveNode: { x: keys([0, 188], [0.32, -10], [0.5, 0]) } }),
		"Games/UI/npc_idle": loop(2, { moveNode: { y: keys([0, 0], [1, 4], [2, 0]) } }),
		"Games/UI/npc_change": clip(0.5, { moveNode: { y: keys([0, 0], [0.16, 22], [0.32, 0], [0.41, 6], [0.5, 0]) } }),
		"Games/UI/npc_hide": clip(0.3, { moveNode: { x: keys([0, 0], [0.3, 188]) } }),

		// Clips that show the player where to tap.
		"Games/UI/finger": loop(0.9, {
			"": {
				...scaleKeys([0, 1], [0.35, 0.84], [0.5, 0.84], [0.9, 1]),
				angle: keys([0, 0], [0.35, 6], [0.5, 6], [0.9, 0]),
			},
		}),
		"Games/UI/point": loop(0.9, {
			hand: {
				...scaleKeys([0, 1.05], [0.35, 0.9], [0.5, 0.9], [0.9, 1.05]),
				angle: keys([0, 0], [0.35, 6], [0.5, 6], [0.9, 0]),
			},
			ring_1: { ...scaleKeys([0.35, 0.2], [0.9, 0.75]), opacity: keys([0, 0], [0.34, 0], [0.35, 255], [0.9, 0]) },
			ring_2: { ...scaleKeys([0.5, 0.2], [0.9, 0.5]), opacity: keys([0, 0], [0.49, 0], [0.5, 200], [0.9, 0]) },
		}),
		"Games/UI/highlight": loop(1.2, {
			"": { ...scaleKeys([0, 1], [0.6, 1.06], [1.2, 1]), opacity: keys([0, 255], [0.6, 170], [1.2, 255]) },
		}),

		// Swings the bell that calls heroes, and the hammer on price signs.
		"Games/UI/swing": loop(2.4, {
			"": { angle: keys([0, 0], [0.12, 8], [0.34, -8], [0.54, 5], [0.72, -3], [0.88, 0], [2.4, 0]) },
		}),

		// Flash over the bell when the player calls heroes.
		"Games/UI/call": clip(0.45, { "": { ...scaleKeys([0, 0.5], [0.45, 1.5]), ...fadeOut(0.45) } }),

		// The number of lost hit points jumps up above a fighter and disappears.
		"Games/Effect/damage": clip(0.8, {
			text: {
				...scaleKeys([0, 0.4], [0.12, 1.35], [0.22, 1], [0.8, 1]),
				...fadeOut(0.8),
				y: keys([0, -20], [0.14, 14], [0.8, 46]),
			},
		}),

		// Light and fireworks, mostly for rewards.
		"Games/UI/light": loop(16, { "": { angle: keys([0, 0], [16, -360]) } }),
		"Games/UI/fireworks": loop(2.1, {
			firework_1: singleFirework("firework_red", 0),
			firework_2: singleFirework("firework_blue", 0.25),
			firework_3: singleFirework("firework_blue", 0.6),
			firework_4: singleFirework("firework_red", 0.9),
		}),
		// For the window that shows a new worker or a worker's new level.
		"Games/UI/worker_card": clip(1.3, {
			quality: scaleKeys([0, 0.3], [0.24, 1.12], [0.36, 0.96], [0.5, 1]),
			title: scaleKeys([0, 0], [0.4, 0], [0.6, 1.8], [0.75, 1.6]),
			build: scaleKeys([0, 0], [0.6, 0], [0.78, 1.1], [0.9, 1]),
			"close/hint": { opacity: keys([0, 0], [1, 0], [1.3, 255]) },
		}),
		"Games/UI/firework_red": loop(1.3, { "": { picture: film("firework_red", 0.9) } }),
		"Games/UI/firework_blue": loop(1.5, { "": { picture: film("firework_blue", 0.9) } }),
	},
} satisfies Art;

function film(name: string, seconds: number, start = 0): Keys {
	return Array.from({ length: 7 }, (_, i) => [start + (i * seconds) / 7, `Images/UI/Effect/${name}_${i + 1}`]);
}

/**
 * Returns the keys for one firework of the clip "fireworks". `start` is the time when the firework appears, in seconds.
 */
function singleFirework(name: string, start: number) {
	const end = start + 0.9;
	return {
		picture: film(name, 0.9, start),
		opacity: keys([0, 0], [start, 0], [start + 0.01, 255], [end, 255], [end + 0.2, 0]),
	};
}
