import { engine } from "@/Engine/Running";

/**
 * Reads a window parameter from a table text. "storeId|1||staffIndex|0" becomes `{ storeId: 1, staffIndex: 0 }`. A text
 * without "|" becomes a single value.
 */
export function GetWindowOpenParam(text: string): Record<string, number | string> | number | string {
	if (!text.includes("|")) return ParseValue(text);

	const param: Record<string, number | string> = {};
	for (const pair of text.split("||")) {
		const parts = pair.split("|");
		if (parts.length === 2) param[parts[0]] = ParseValue(parts[1]);
		else engine.platform.console.error(`tb_guide_launch_jump_to表的<${text}>中数据出现错误`);
	}
	return param;
}

/** Returns the text between double quotes. Reads any other text as a whole number. */
export function ParseValue(text: string): number | string {
	return text.startsWith('"') ? text.slice(1, -1) : Number.parseInt(text, 10);
}
