import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { EnumActivityType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";

const NUMERALS = ["一", "二", "三", "四", "五", "六", "七", "八", "九", "十"];
/** From lantern to lantern. */
const PITCH = 69;

/** "第一天" for 0. */
export function dayName(day: number): string {
	return `第${NUMERALS[day]}天`;
}

/** One of the lanterns over the town: a tap lights its day. */
export class SevenDayTab extends Component {
	@stored btn!: Button;
	@stored ssf_state!: StateSpriteFrame;
	@stored lb_day!: Label;
	@stored redPoint!: RedPointComponent;

	/** They hang on a slack rope. */
	Init(day: number, dayCount: number): void {
		const fromMiddle = day - (dayCount - 1) / 2;
		this.node.setPosition(PITCH * fromMiddle, fromMiddle ** 2 - 10);
		this.lb_day.text = dayName(day);
		const place = { id: EnumActivityType.eSevenDayGoal, day_id: day };
		this.redPoint.RegisterWithCustomKV(EnumRedPointKey.eActivity_SevenDay_Red, place);
	}
}
