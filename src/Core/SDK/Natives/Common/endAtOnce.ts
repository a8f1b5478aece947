import { engine } from "@/Engine/Running";
import type { NativeVideoAdEvent } from "../ABS/ABS_NativeVideoAD";

/** For an ad that nobody can show: it counts as watched to its end. */
export function endAtOnce(eventNames: string): void {
	const names: NativeVideoAdEvent = JSON.parse(eventNames);
	for (const name of [names.BeginVideoAdEvent, names.FinishVideoAdEvent, names.CloseVideoAdEvent]) {
		engine.nativeEvents.emit(name);
	}
}
