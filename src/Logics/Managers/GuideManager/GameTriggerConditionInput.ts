/*
 * Packs the arguments of an event into named values that trigger conditions can look up. The first
 * argument becomes `default`, and kinds that carry a second one expose it as `data`. System kinds
 * are tried before game kinds, and an unknown kind gives undefined, so its conditions are not met.
 */
import type { GuideInput } from "./GuideConditionGroup";
import type { GuideTriggerConditionInput } from "./GuideConditionSet";
import * as GuideDefine from "./GuideDefine";

/** Converts a game event into the input of the trigger conditions. */
export class GameTriggerConditionInput implements GuideTriggerConditionInput {
	FixedInputObj(kind: string, first: unknown, second?: unknown): GuideInput | undefined {
		return this.FixedSysInputObj(kind, first, second) ?? this.FixedGameInputObj(kind, first, second);
	}

	FixedSysInputObj(kind: string, first: unknown, second?: unknown): GuideInput | undefined {
		switch (kind) {
			case GuideDefine.SYS_TRIGGER_CONDITION_OPING_WINDOW:
				return { default: first, data: second };
			// These kinds drop the second argument, so a condition on "data" would find no value
			// and be false.
			case GuideDefine.SYS_TRIGGER_CONDITION_CLOSE_WINDOW:
			case GuideDefine.SYS_TRIGGER_CONDITION_EVENT:
			case GuideDefine.SYS_TRIGGER_CONDITION_GUIDE_FINISH:
				return { default: first };
		}
	}

	FixedGameInputObj(kind: string, first: unknown, second?: unknown): GuideInput | undefined {
		switch (kind) {
			case GuideDefine.GAME_TRIGGER_CONDITION_BUILDING_UPGRADE:
				// The arguments 501000 and 3 satisfy "==|default|501000|>=|data|3".
				return { default: first, data: second };
			case GuideDefine.GAME_TRIGGER_CONDITION_PLAYER_LEVEL:
			case GuideDefine.GAME_TRIGGER_CONDITION_FINISH_ALL_LEVEL_TASK:
			case GuideDefine.GAME_TRIGGER_CONDITION_START_NOTICE_TASK:
				return { default: first };
		}
	}
}
