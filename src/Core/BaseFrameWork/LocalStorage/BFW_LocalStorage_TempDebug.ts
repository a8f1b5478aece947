/*
 * Writes messages with a colored sign straight to the console of the platform, with one method for
 * each level.
 */
import { engine } from "@/Engine/Running";

/** Logger for debugging the local storage. Unlike `BFW_Debug`, this logger cannot be switched off. */
export class BFW_LocalStorage_TempDebug {
	static readonly Sign = "[BFW][LOCAL_STORAGE]";
	static readonly Color = "#ff00f2";

	static Log(message: string, ...values: unknown[]): void {
		engine.platform.console.log(...line("[LOG]:", message), ...values);
	}

	static Warn(message: string, ...values: unknown[]): void {
		engine.platform.console.warn(...line("[WARN]:", message), ...values);
	}

	static Error(message: string, ...values: unknown[]): void {
		engine.platform.console.error(...line("[ERROR]:", message), ...values);
	}
}

function line(level: string, message: string): string[] {
	const { Color, Sign } = BFW_LocalStorage_TempDebug;
	// The order matters: `%c` takes the color and `%s` takes the sign, so both must come before
	// the values of the caller.
	return [`%c %s${level}${message}`, `color:${Color}`, Sign];
}
