export * from "./EnumGuide_TriggerGuideId";

// Kinds of events that can start a guide or a guide step.
export const SYS_TRIGGER_CONDITION_OPING_WINDOW = "1";
export const SYS_TRIGGER_CONDITION_CLOSE_WINDOW = "2";
export const SYS_TRIGGER_CONDITION_EVENT = "3";
export const SYS_TRIGGER_CONDITION_GUIDE_FINISH = "4";
export const GAME_TRIGGER_CONDITION_PLAYER_LEVEL = "101";
export const GAME_TRIGGER_CONDITION_BUILDING_UPGRADE = "102";
export const GAME_TRIGGER_CONDITION_FINISH_ALL_LEVEL_TASK = "103";
export const GAME_TRIGGER_CONDITION_START_NOTICE_TASK = "104";

// Kinds of game state that a guide or a guide step can require.
export const SYS_SHOW_CONDITION_SHOWING_WINDOW = "1";
export const SYS_SHOW_CONDITION_HIDING_WINDOW = "2";
export const SYS_SHOW_CONDITION_NOT_OPEN_WINDOW = "3";
export const SYS_SHOW_CONDITION_OPENED_WINDOW = "4";
export const SYS_SHOW_CONDITION_GUIDE_COMPLETE = "5";
export const SYS_SHOW_CONDITION_GUIDE_UN_COMPLETE = "6";
export const GAME_SHOW_CONDITION_PLAYER_LEVEL = "101";
export const GAME_SHOW_CONDITION_BUILDING_LEVEL = "102";
export const GAME_SHOW_CONDITION_FINISH_ALL_LEVEL_TASK = "103";
export const GAME_SHOW_CONDITION_CUR_NOTICE_TASK = "104";

/** Returns the id of the guide that contains this step. Returns the id of a guide unchanged. */
export function TransformToMainGuideId(guideId: number): number {
	return 100 * Math.floor(guideId / 100);
}
