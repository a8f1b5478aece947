import { engine } from "@/Engine/Running";
import type { DebugChannelConfig } from "../Config/DebugChannelConfig";

/** Logger that writes to the console while its channel is open. */
export class BFW_Debug {
	constructor(private readonly mConfig?: DebugChannelConfig) {}

	/** Returns a decorator that puts a logger into the field. A logger without a channel never writes. */
	static CreateDebug(config?: DebugChannelConfig) {
		return (_property: undefined, _context: ClassFieldDecoratorContext) => () => new BFW_Debug(config);
	}

	get IsOpen(): boolean {
		return this.mConfig?.IsOpen ?? false;
	}

	get Sign(): string {
		return this.mConfig?.Sign ?? "";
	}

	get Color(): string {
		return this.mConfig?.Color ?? "";
	}

	Log(message: string, ...values: unknown[]): void {
		if (this.IsOpen) engine.platform.console.log(...this.line("[LOG]:", message), ...values);
	}

	Warn(message: string, ...values: unknown[]): void {
		if (this.IsOpen) engine.platform.console.warn(...this.line("[WARN]:", message), ...values);
	}

	Error(message: string, ...values: unknown[]): void {
		if (this.IsOpen) engine.platform.console.error(...this.line("[ERROR]:", message), ...values);
	}

	private line(level: string, message: string): string[] {
		const { Color, Sign } = this;
		const marks = (Color && "%c") + (Sign && "%s");
		return [marks + level + message, ...(Color ? [`color:${Color}`] : []), ...(Sign ? [Sign] : [])];
	}
}
