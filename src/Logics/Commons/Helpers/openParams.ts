import { engine } from "@/Engine/Running";

/** "storeId|1||staffIndex|0" as the tables write what a window opens with: a record, or one bare value. */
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

/** A text stands between double quotes; anything else is a whole number. */
export function ParseValue(text: string): number | string {
	return text.startsWith('"') ? text.slice(1, -1) : Number.parseInt(text, 10);
}
