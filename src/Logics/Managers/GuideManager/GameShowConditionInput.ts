/*
 * Turns the kind of a show condition and the value it expects into the values that the condition
 * is checked against. The expected name comes from the group's "default" condition. The lookup
 * tries the system kinds first, then the game kinds, and a kind unknown to both gives undefined,
 * which the group's check treats as false. The state is read anew on each call and nothing is
 * cached.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { Managers } from "../Managers";
import type { GuideConditionGroup, GuideInput } from "./GuideConditionGroup";
import type { GuideShowConditionInput } from "./GuideConditionSet";
import * as GuideDefine from "./GuideDefine";

/** Reads the state of the game for the show conditions of the guides. */
export class GameShowConditionInput implements GuideShowConditionInput {
	FixedInputObj(kind: string, group: GuideConditionGroup): GuideInput | undefined {
		const name = group.ConditionDic.get("default")?.ConditionValue;
		// An empty object still counts as an input, so the group goes on to check its conditions,
		// finds no value for them, logs that and is false.
		if (!name) return {};

		return this.FixedSysInputObj(kind, name) ?? this.FixedGameInputObj(kind, name);
	}

	FixedSysInputObj(kind: string, name: string): GuideInput | undefined {
		const { UIMgr } = BFW;
		switch (kind) {
			case GuideDefine.SYS_SHOW_CONDITION_SHOWING_WINDOW:
				// The open parameter goes into `data`, so a key path such as "data.storeId" can
				// look inside it.
				return { ...nameIf(UIMgr.IsOpening(name), name), data: UIMgr.GetOpenParam(name) };
			case GuideDefine.SYS_SHOW_CONDITION_HIDING_WINDOW:
				return nameIf(!UIMgr.IsOpening(name), name);
			case GuideDefine.SYS_SHOW_CONDITION_NOT_OPEN_WINDOW:
				return nameIf(!UIMgr.IsOpened(name), name);
			case GuideDefine.SYS_SHOW_CONDITION_OPENED_WINDOW:
				return nameIf(UIMgr.IsOpened(name), name);
			case GuideDefine.SYS_SHOW_CONDITION_GUIDE_COMPLETE:
				return nameIf(isGuideDone(name), name);
			case GuideDefine.SYS_SHOW_CONDITION_GUIDE_UN_COMPLETE:
				return nameIf(!isGuideDone(name), name);
		}
	}

	FixedGameInputObj(kind: string, name: string): GuideInput | undefined {
		const { lv } = Get(M_Global).Lv;
		switch (kind) {
			case GuideDefine.GAME_SHOW_CONDITION_PLAYER_LEVEL:
				return { default: lv };
			case GuideDefine.GAME_SHOW_CONDITION_BUILDING_LEVEL:
				// `default` repeats the expected name, so "==|default|501000" is true by itself
				// and only selects the building. The level to compare is in `data`, as in
				// "==|default|501000|>=|data|3".
				return { default: name, data: CommonHelper.GetBuildingLevel(Number.parseInt(name, 10)) };
			case GuideDefine.GAME_SHOW_CONDITION_FINISH_ALL_LEVEL_TASK:
				// Joins two facts in one value: at level 5, "==|default|5" is true only once the
				// current task is complete, because until then the value is 0.
				return { default: Get(M_LevelTask).IsCompleteCurTask() ? lv : 0 };
			case GuideDefine.GAME_SHOW_CONDITION_CUR_NOTICE_TASK:
				// No guide starts for a task that is already done.
				return { default: Get(M_NoviceTask).isComplete ? 0 : Get(M_NoviceTask).config?.id };
		}
	}
}

function isGuideDone(id: string): boolean {
	return Managers.GuideMgr.IsFinishGuideId(Number.parseInt(id, 10));
}

/**
 * Turns a yes or no into a value for a text comparison. With "==|default|WinHud", a true `isTrue`
 * returns "WinHud" and the condition holds. With "!=", the result is reversed.
 */
function nameIf(isTrue: boolean, name: string): GuideInput {
	return { default: isTrue ? name : "" };
}
