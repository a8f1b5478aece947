/*
 * Holds the rules that keep the guide tables consistent with each other and with the windows of
 * the game. A guide has an id that is a multiple of 100, and its steps use the numbers after it.
 * The helpers split ids, conditions and node keys, and the rules apply them to one row at a time.
 * The tables are read only when a rule runs, so they must be loaded by then.
 */
import * as T from "../TableConfig";
import { type Rule, rule } from "./Rule";

const isWindow = (name: string) => Object.values<string>(T.EnumWindowType).includes(name);
/**
 * Gives the guide of a step: 501004 becomes 501000. The id of a guide stays the same.
 */
const mainOf = (id: number) => Math.floor(id / 100) * 100;
/**
 * The last two digits choose the table: 501001 is looked up in `TSubGuide`, 501000 in
 * `TMainGuide`.
 */
const isGuide = (id: number) => (id % 100 ? T.TSubGuide : T.TMainGuide).getConfig(id) !== undefined;

/** Matches one condition of a guide, such as "102:==|default|1|>=|data|3". 102 is the kind of the condition. */
const CONDITION = /^(\d+):((?:(?:==|!=|[<>]=?)\|(?:default|data(?:\.\w+)?)\|[^|]+\|?)+)$/;
const TRIGGER_KINDS = [1, 2, 3, 4, 101, 102, 103, 104];
/**
 * Kinds 5 and 6 are accepted in a `show_condition` but are a fault in a `trigger_condition`.
 */
const SHOW_KINDS = [...TRIGGER_KINDS, 5, 6];

/**
 * Values of `node_key` in steps that the player cannot repeat: to unlock a building, and to take the reward of a chest
 * task.
 */
const DONE_ONCE = ["17001000|1", "4002000|1"];

/**
 * An empty text passes, so a rule that needs a condition must test for that itself, as the one for
 * `TMainGuide` does.
 */
function isCondition(text: string, kinds: number[]): boolean {
	if (!text) return true;
	return text.split("||").every((condition) => {
		// If the text does not match, `kind` is undefined and becomes NaN, which is in no list of
		// kinds, so the condition is rejected.
		const [, kind, comparisons] = CONDITION.exec(condition) ?? [];
		const names = comparisons?.match(/Win\w+/g) ?? [];
		return kinds.includes(Number(kind)) && names.every(isWindow);
	});
}

/**
 * A code may stand for itself or belong to a group in the enum: 17001003 is also accepted if
 * 17001000 is a member. `TGuideNode` must have the exact code in both cases.
 */
function isNodeKey(code: number): boolean {
	const isKnown = code in T.TEnumGuideNodeKey || Math.floor(code / 1000) * 1000 in T.TEnumGuideNodeKey;
	return isKnown && T.TGuideNode.getConfig(code) !== undefined;
}

/** Returns the names of the windows that contain the nodes of a step, such as "WinBuildStore". */
function windowsOf(node_key: string): string[] {
	// Only the part before "|" is the key: "17001000|1" looks up 17001000. A node without a row
	// adds no window here, because another rule reports it.
	const paths = node_key.split("||").map((node) => T.TGuideNode.getConfig(node.split("|")[0])?.node_path ?? "");
	return paths.flatMap((path) => /Win\w+/.exec(path)?.[0] ?? []);
}

/**
 * Next steps must have higher ids, so following them cannot run in a circle. Going back from
 * 501004 may lead to 501000 up to 501003, if that row exists.
 */
export const GUIDE_RULES: Rule[] = [
	rule(T.TMainGuide, "main_id must be a multiple of 100", ({ main_id }) => main_id % 100 === 0),
	rule(
		T.TMainGuide,
		"trigger_condition must be valid and not empty",
		({ trigger_condition: t }) => t !== "" && isCondition(t, TRIGGER_KINDS),
	),
	rule(T.TMainGuide, "show_condition must be valid", ({ show_condition }) => isCondition(show_condition, SHOW_KINDS)),
	rule(
		T.TMainGuide,
		"must have steps in TSubGuide",
		({ main_id }) => T.TSubGuide.Select((s) => mainOf(s.sub_id) === main_id).length > 0,
	),

	rule(
		T.TSubGuide,
		"must belong to a guide in TMainGuide",
		({ sub_id }) => sub_id % 100 > 0 && isGuide(mainOf(sub_id)),
	),
	rule(
		T.TSubGuide,
		"trigger_condition and show_condition must be valid",
		(row) => isCondition(row.trigger_condition, TRIGGER_KINDS) && isCondition(row.show_condition, SHOW_KINDS),
	),
	rule(
		T.TSubGuide,
		"every node in node_key must be in TEnumGuideNodeKey and in TGuideNode",
		({ node_key }) => node_key === "" || node_key.split("||").every((node) => isNodeKey(Number(node.split("|")[0]))),
	),
	rule(T.TSubGuide, "show_condition must name the windows of all nodes in node_key", ({ node_key, show_condition }) =>
		windowsOf(node_key).every((key) => show_condition.includes(`1:==|default|${key}`)),
	),
	rule(T.TSubGuide, "next_sub_guide_ids must be later steps of the same guide", ({ sub_id, next_sub_guide_ids }) =>
		next_sub_guide_ids.every((id) => id > sub_id && mainOf(id) === mainOf(sub_id) && isGuide(id)),
	),
	rule(
		T.TSubGuide,
		"launch_backtrack_guide_id must be 0, the guide of the step or an earlier step",
		({ sub_id, launch_backtrack_guide_id: back }) =>
			back === 0 || (back < sub_id && mainOf(back) === mainOf(sub_id) && isGuide(back)),
	),
	rule(
		T.TSubGuide,
		"launch_backtrack_guide_id must be 0 for a step that can be done only once",
		({ node_key, launch_backtrack_guide_id: back }) => back === 0 || !DONE_ONCE.includes(node_key),
	),
	rule(T.TSubGuide, "launch_skip_guide_ids must be existing guides or steps", ({ launch_skip_guide_ids }) =>
		launch_skip_guide_ids.every(isGuide),
	),

	rule(T.TGuideReport, "id must be an existing guide or step", ({ id }) => isGuide(id)),
	rule(T.TGuideLaunchJumpTo, "id must be an existing guide or step", ({ id }) => isGuide(id)),
];
