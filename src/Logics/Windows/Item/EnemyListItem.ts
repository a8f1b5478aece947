import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import type { MonsterInfo } from "@/Logics/MVCS/Model/MonsterInfo";
import { Util_String } from "@/Utils/Util_String";

/** Vertical position of `lb_state` above a button, in design units. */
const STATE_Y = 50;

/** Row for one kind of monster in the arena's list. */
export class EnemyListItem extends Component {
	@stored sp_icon!: Sprite;
	@stored sp_quality!: Sprite;
	/** Ribbon behind the skill, in the colour of the monster's quality. */
	@stored ssf_band!: StateSpriteFrame;
	@stored lb_lv!: Label;
	@stored lb_name!: Label;
	/** How many of these monsters wait in the caves. */
	@stored lb_count!: Label;
	/** How many of these monsters are in the arena. */
	@stored lb_state!: Label;
	@stored lb_attack!: Label;
	@stored lb_hp!: Label;
	@stored lb_skill!: Label;
	@stored lb_coin_num!: Label;
	@stored lb_exp_num!: Label;
	@stored sp_special_item_icon!: Sprite;
	@stored lb_special_item_num!: Label;
	@stored btn_put!: Button;
	/** Button that opens the monster's cave. */
	@stored btn_get!: Button;
	@stored nd_light_put!: Node;

	private monster!: MonsterInfo;

	override onLoad(): void {
		// Otherwise the player could tap a button before the row shows a monster.
		this.btn_put.node.active = false;
		this.btn_get.node.active = false;
		this.btn_put.on("click", () => Get(C_Game).PutInMonster(this.monster.id));
		this.btn_get.on("click", this.OnGetClick, this);
	}

	Show(monster: MonsterInfo, isFull: boolean): void {
		this.monster = monster;
		const { table, Lv, InFreeCount, InFieldCount } = monster;
		this.lb_lv.text = Lv.LvStr;
		this.lb_name.text = table.name;
		this.lb_count.text = `X${InFreeCount}`;
		this.lb_state.text = `已投放:${InFieldCount}`;
		this.lb_attack.text = `X${monster.Damage}`;
		this.lb_hp.text = `X${monster.Hp}`;
		this.lb_skill.text = monster.Skill;
		this.lb_coin_num.text = `X${Util_String.TransformNumber(monster.RewardGoldCount)}`;
		this.lb_exp_num.text = `X${Util_String.TransformNumber(monster.RewardExpCount)}`;
		this.lb_special_item_num.text = `X${monster.RewardMonsterPropCount}`;
		CommonHelper.SetSpriteFrame(this.sp_icon, monster.Icon);
		CommonHelper.SetSpriteFrame(this.sp_quality, monster.QualityImgUrl);
		CommonHelper.SetSpriteFrame(this.sp_special_item_icon, monster.RewardMonsterPropIcon);
		this.ssf_band.state = String(table.quality);
		this.btn_put.node.active = InFreeCount > 0 && !isFull;
		this.btn_get.node.active = InFreeCount === 0;
		const hasButton = InFreeCount === 0 || !isFull;
		this.nd_light_put.active = monster.HasPutOnTip && hasButton;
		this.lb_state.node.y = hasButton ? STATE_Y : 0;
	}

	private async OnGetClick(): Promise<void> {
		const param = { caveId: this.monster.table.building_id };
		await BFW.UIMgr.Open(EnumWindowType.eBuildCave, param);
		BFW.UIMgr.Close(EnumWindowType.eEnemyList);
	}
}
