import { EnumConfig, THero, THeroTargetEvent, TRoleScale } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { RoleBehavior, type RoleLook } from "../Base/RoleBehavior";

/** View of a hero, with the bubble and the waiting time above the hero's head. */
export class HeroBehavior extends RoleBehavior {
	@stored Bubble!: Node;
	@stored Sprite_Target!: Sprite;
	/** Cross on the icon of a wish that was not fulfilled. */
	@stored Sprite_NotEnough!: Sprite;
	@stored CD!: Node;
	@stored Label_CDTime!: Label;
	/** Parent node of the bubble and the waiting time. */
	@stored BubbleMove!: Node;
	/** Parent node of the health bar. */
	@stored HpMove!: Node;

	protected override Look: RoleLook | undefined;
	private mCdTime = 0;

	override InitRoleInfo(): void {
		const row = THero.getConfig(this.mTid);
		this.Look = row && { ...row, prefab: row.hero_prefab };
		if (!row) engine.platform.console.error(`找不到英雄Tid:<${this.mTid}>的表数据`);
	}

	override InitScale(whereSpawn: number): void {
		const row = TRoleScale.getConfig(whereSpawn);
		if (!row) return;

		this.node.setScale(row.scale);
		this.Body.setScale(row.role_scale);
		for (const node of [this.Bubble, this.CD]) {
			node.setScale(row.bubble_scale);
			node.y = row.bubble_pos;
		}
	}

	override Update(dt: number): void {
		if (this.mCdTime <= 0) return;

		this.mCdTime -= dt;
		this.showSeconds();
	}

	override Dispose(): void {
		this.Opacity = 255;
		this.HideBubble();
		this.HideCD();
		super.Dispose();
	}

	/** Opacity of the hero, from 0 to 255. Also applies to `BubbleMove`, which can be in another layer. */
	get Opacity(): number {
		return this.node.opacity;
	}

	set Opacity(opacity: number) {
		this.node.opacity = opacity;
		this.BubbleMove.opacity = opacity;
	}

	/** Makes the hero appear gradually. */
	FadeIn(): void {
		this.Opacity = 0;
		tween<HeroBehavior>(this).to(0.25, { Opacity: 255 }).start();
	}

	// ---- the bubble

	ShowItemBubble(item: number, notEnough = false): void {
		this.ShowBubble(iconOfWish(item), notEnough);
	}

	ShowMonsterBubble(monsterType: number, notEnough = false): void {
		this.ShowBubble(iconOfWish(monsterType), notEnough);
	}

	/** Shows the icon of a wish that the hero has just got. */
	ShowTriggerEventBubble(eventId: number): void {
		this.ShowBubble(THeroTargetEvent.getConfig(eventId)?.extra_icon ?? "");
	}

	ShowHappyBubble(): void {
		this.ShowBubble(CommonHelper.GetTableConfig(EnumConfig.emoji_happy));
	}

	ShowAngerBubble(): void {
		this.ShowBubble(CommonHelper.GetTableConfig(EnumConfig.hero_wait_in_building_emoji));
	}

	/** Shows an icon in the bubble. The bubble stays invisible until the icon has loaded. */
	async ShowBubble(iconPath: string, notEnough = false): Promise<void> {
		this.Bubble.active = true;
		this.Bubble.opacity = 0;
		this.Sprite_NotEnough.node.active = notEnough;
		await CommonHelper.SetSpriteFrame(this.Sprite_Target, iconPath);
		tween(this.Bubble).to(0.15, { opacity: 255 }).start();
	}

	HideBubble(): void {
		this.Bubble.active = false;
	}

	get IsShowBubble(): boolean {
		return this.Bubble.active;
	}

	// ---- the waiting time

	ShowCD(seconds: number): void {
		this.mCdTime = seconds;
		this.CD.active = true;
		this.showSeconds();
	}

	HideCD(): void {
		this.mCdTime = 0;
		this.CD.active = false;
	}

	private showSeconds(): void {
		this.Label_CDTime.text = String(Math.max(0, Math.round(this.mCdTime)));
	}
}

/** Returns the icon path for goods, spoils or a monster type. Their ids never overlap. */
function iconOfWish(wished: number): string {
	const [row] = THeroTargetEvent.Select(({ event_type_args }) => event_type_args === wished);
	return row?.icon ?? "";
}
