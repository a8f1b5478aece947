import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { EnumActivityType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";

const NUMERALS = ["一", "二", "三", "四", "五", "六", "七", "八", "九", "十"];
/** Horizontal distance between two tabs, in design units. */
const PITCH = 69;

/** Returns the name of a day. Days count from 0, so 0 returns "第一天" (first day). */
export function dayName(day: number): string {
	return `第${NUMERALS[day]}天`;
}

/** Tab for one day of the seven-day goals. */
export class SevenDayTab extends Component {
	@stored btn!: Button;
	@stored ssf_state!: StateSpriteFrame;
	@stored lb_day!: Label;
	@stored redPoint!: RedPointComponent;

	/** Prepares the tab for a day. Together, the tabs form a curve that is lowest in the middle. */
	Init(day: number, dayCount: number): void {
		const fromMiddle = day - (dayCount - 1) / 2;
		this.node.setPosition(PITCH * fromMiddle, fromMiddle ** 2 - 10);
		this.lb_day.text = dayName(day);
		const tab = { id: EnumActivityType.eSevenDayGoal, day_id: day };
		this.redPoint.RegisterWithCustomKV(EnumRedPointKey.eActivity_SevenDay_Red, tab);
	}
}
