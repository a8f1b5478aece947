import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { ArgumentsOf, EventKey } from "@/Core/BaseFrameWork/Event/BFW_Event";
import { engine } from "@/Engine/Running";

/**
 * Delivers an event in the next frame. If the same event is sent several times in one frame, delivers all of them. `Emit`
 * would deliver only the last one.
 */
export async function emitEach<Key extends EventKey>(key: Key, ...args: ArgumentsOf<Key>): Promise<void> {
	await engine.waits.nextFrame();
	BFW.EventMgr.EmitInCurFrame(key, ...args);
}
