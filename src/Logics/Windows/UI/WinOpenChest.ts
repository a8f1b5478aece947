import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumReport, EnumWindowType, TTaskBoxChestInfo } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { convert } from "@/Engine/Scene/Space";
import { quadOut, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import type { WinOpenChestBehavior } from "../Behavior/WinOpenChestBehavior";
import { ItemComponent } from "../Item/ItemComponent";

/**
 * Data for opening a chest. `icon` is the path of the chest's picture. Without `icon`, `chestId` decides the picture.
 */
export class WinOpenChestParms {
	constructor(
		/** Id of the row in `TTaskBoxChestInfo` that has the chest's picture. 0 for a default picture. */
		readonly chestId: number,
		readonly rewardList: readonly Item[],
		readonly icon?: string,
		/** Event that is reported to the analytics if the chest contains diamonds. */
		readonly reportId?: EnumReport,
	) {}
}

const IN_ROW = 4;
const GAP = 50;
const REWARD_INTERVAL_S = 0.05;
/** Time until a hand points at the closed chest, in seconds. */
const HAND_DELAY_S = 1;

/** Window in which the player opens a chest. The player already owns the rewards before the window opens. */
@BFW.Decorator.RegisterWindow
export class WinOpenChest extends BFW_Window<WinOpenChestBehavior> {
	protected override mKey: string = EnumWindowType.eOpenChest;
	protected override mLayerType = EnumWindowLayerType.eTop;

	private rewardList: readonly Item[] = [];
	/** Path of the closed chest's picture. */
	private imgsrc = "";
	/** Cells of the rewards, by their position in the list. Used again for the next chest. */
	private readonly itemNodes: Node[] = [];
	/** Cells for the rewards of the current chest, with null for a reward that cannot be shown. */
	private mCells: Promise<(Node | null)[]> = Promise.resolve([]);
	/** True after the player has opened the chest. */
	private isInAction = false;

	/** Lets a tap anywhere on the screen open the closed chest. */
	override OnLoad(): void {
		const { Button_chest } = this.Behavior;
		Button_chest.ResetHitTest((point) => !this.isInAction || Button_chest.OldHitTest.call(Button_chest.node, point));
	}

	override OnOpen({ chestId, rewardList, icon, reportId }: WinOpenChestParms): void {
		const { Sprite_chest, Animation_tovik, Node_shine, Button_chest, Button_close } = this.Behavior;
		this.reset();
		this.rewardList = rewardList;
		this.imgsrc = icon || pictureOf(chestId);
		CommonHelper.SetSpriteFrame(Sprite_chest, this.imgsrc);
		Animation_tovik.play("openBox2");
		Node_shine.setScale(1);
		Button_close.node.active = rewardList.length === 0;
		this.showHand();
		this.mCells = this.makeCells(rewardList);
		Managers.ReportMgr.Report_Reward(reportId ?? 0, rewardList);

		this.onTap(Button_chest, this.openChest);
		this.onTap(Button_close, this.close);
	}

	override OnClose(): void {
		this.reset();
	}

	private showHand(): void {
		const { Node_finger: hand } = this.Behavior;
		hand.active = true;
		hand.opacity = 0;
		tween(hand).delay(HAND_DELAY_S).to(0.2, { opacity: 255 }).start();
	}

	private reset(): void {
		const { Node_sparkles, Node_dusk, Node_finger } = this.Behavior;
		this.isInAction = false;
		for (const node of [Node_sparkles, Node_dusk, Node_finger, ...this.itemNodes.filter(Boolean)]) node.active = false;
	}

	private async openChest(): Promise<void> {
		if (this.isInAction) return;

		this.isInAction = true;
		const { rewardList } = this;
		const { Sprite_chest, Animation_tovik, Node_shine, Button_close } = this.Behavior;
		const { Node_sparkles, Node_dusk, Node_finger } = this.Behavior;
		Node_finger.active = false;
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eOpenChest);
		CommonHelper.SetSpriteFrame(Sprite_chest, this.imgsrc.replace("close", "open"));
		Animation_tovik.play("tovikIdle");
		tween(Node_shine).to(0.2, { scale: 1.4 }, quadOut).start();
		Node_sparkles.active = true;
		Node_dusk.active = rewardList.length > 0;
		Node_dusk.height = 128 + 186 * Math.ceil(rewardList.length / IN_ROW);
		Node_dusk.opacity = 0;
		tween(Node_dusk).to(0.2, { opacity: 255 }).start();

		const cells = await this.mCells;
		await Promise.all(cells.map((cell, index) => cell && this.flyOut(cell, index)));
		if (!this.isInAction || this.rewardList !== rewardList) return;
		// Also necessary if no reward could be shown. Otherwise the player could not leave the window.
		Button_close.node.active = true;
		Get(C_Global).UpdateMoney();
	}

	private async makeCells(rewards: readonly Item[]): Promise<(Node | null)[]> {
		const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(EnumPrefabUrl.eItemPrefab, Prefab);
		return rewards.map((reward, index) => {
			if (!reward.tableInfo) engine.platform.console.error("奖励道具不存在id:", reward.id);
			if (!reward.tableInfo || !prefab) return null;

			this.itemNodes[index] ??= prefab.instantiate();
			const cell = this.itemNodes[index];
			cell.active = false;
			cell.setParent(this.Behavior.Node_reward);
			cell.getComponent(ItemComponent)?.Show(reward);
			return cell;
		});
	}

	private flyOut(cell: Node, index: number): Promise<boolean> {
		const { Node_chest, Node_reward } = this.Behavior;
		const { x, y } = convert({ x: 0, y: 0 }, Node_chest, Node_reward);
		cell.setPosition(x, y);
		cell.opacity = 0;
		cell.active = true;
		return tween(cell)
			.delay(REWARD_INTERVAL_S * index)
			.set({ opacity: 255 })
			.to(0.2, placeOf(index, this.rewardList.length, cell))
			.start();
	}
}

function pictureOf(chestId: number): string {
	return chestId ? TTaskBoxChestInfo.row(chestId).box_icon : TTaskBoxChestInfo.row(1).box_icon.replace("1", "5");
}

/** Returns the position of a reward. The rewards stand in rows of four, and each row is centred. */
function placeOf(index: number, count: number, { width, height }: Node): Point {
	const row = Math.floor(index / IN_ROW);
	const inThisRow = Math.min(IN_ROW, count - row * IN_ROW);
	return {
		x: ((index % IN_ROW) - (inThisRow - 1) / 2) * (width + GAP),
		y: -(row + 0.5) * (height + GAP),
	};
}
