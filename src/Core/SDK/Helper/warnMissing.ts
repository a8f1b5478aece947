import { engine } from "@/Engine/Running";

/** What a platform lacks does nothing but leave this line. */
export function warnMissing(text: string): void {
	engine.platform.console.warn(`${text}没有重写`);
}
