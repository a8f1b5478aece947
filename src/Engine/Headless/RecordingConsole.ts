import type { Console } from "../Platform/Console";

type Level = "log" | "warn" | "error";

/** Stores all log lines as readable text, so that tests can check them. */
export class RecordingConsole implements Console {
	readonly lines: { level: Level; text: string }[] = [];

	log(...parts: unknown[]): void {
		this.add("log", parts);
	}

	warn(...parts: unknown[]): void {
		this.add("warn", parts);
	}

	error(...parts: unknown[]): void {
		this.add("error", parts);
	}

	texts(level?: Level): string[] {
		return this.lines.filter((line) => !level || line.level === level).map((line) => line.text);
	}

	private add(level: Level, parts: unknown[]): void {
		this.lines.push({ level, text: readable(parts) });
	}
}

/** Returns the arguments of a log call as a single text. Fills in each "%s" and leaves out CSS styles ("%c"). */
function readable([first, ...rest]: unknown[]): string {
	const text = String(first).replace(/%[cs]/g, (mark) => {
		const part = rest.shift();
		return mark === "%c" ? "" : String(part);
	});
	return [text, ...rest.map(asText)].join(" ");
}

function asText(part: unknown): string {
	if (part instanceof Error) return part.message;
	return typeof part === "object" ? JSON.stringify(part) : String(part);
}
