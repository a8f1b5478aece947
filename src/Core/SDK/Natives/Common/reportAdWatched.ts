import { engine } from "@/Engine/Running";
import type { NativeVideoAdEvent } from "../ABS/ABS_NativeVideoAD";

/** Reports an ad as watched without showing the ad, so that the player still gets the reward. */
export function reportAdWatched(eventNames: string): void {
	const names: NativeVideoAdEvent = JSON.parse(eventNames);
	for (const name of [names.BeginVideoAdEvent, names.FinishVideoAdEvent, names.CloseVideoAdEvent]) {
		engine.nativeEvents.emit(name);
	}
}
