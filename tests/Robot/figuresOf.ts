import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import type { Town } from "../Town";
import { usedMemory } from "../usedMemory";

const FRAMES = 200;

export type Figures = Awaited<ReturnType<typeof figuresOf>>;

/**
 * Measures the running town. Close all windows before this call. `frame` is the average real time for one frame, in
 * milliseconds. `memory` is in megabytes.
 */
export async function figuresOf(town: Town) {
	const { storage } = town;
	const { EventMgr } = BFW;
	const start = performance.now();
	await town.run(FRAMES * 0.1, 0.1);
	const frame = (performance.now() - start) / FRAMES;
	return {
		frame: Math.round(frame * 100) / 100,
		memory: Math.round(usedMemory() / 1e5) / 10,
		nodes: [...engine.scene.root.subtree()].length,
		listeners: EventMgr.EventNames().reduce<number>((sum, key) => sum + EventMgr.ListenerCount(key), 0),
		timers: engine.timers.count,
		saved: storage.keys().reduce((sum, key) => sum + (storage.get(key)?.length ?? 0), 0),
	};
}
