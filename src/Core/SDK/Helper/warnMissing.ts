import { engine } from "@/Engine/Running";

/** Logs a warning that this platform has no own version of a function. `text` names the function. */
export function warnMissing(text: string): void {
	engine.platform.console.warn(`${text}没有重写`);
}
