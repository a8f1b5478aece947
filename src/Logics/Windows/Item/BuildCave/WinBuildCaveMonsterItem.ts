import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWhereSpawn } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumCaveMonsterSlotState } from "@/Logics/Defines/EnumCaveMonsterSlotState";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { BuildCave } from "@/Logics/Games/Build/BuildCave";
import type { CaveMonsterSlot } from "@/Logics/Games/Build/CaveMonsterSlot";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { playAmbientSound } from "@/Logics/Sounds/playAmbientSound";
import { Util_String } from "@/Utils/Util_String";
import { openBatchMenu } from "../Building/openBatchMenu";
import { MonsterFigure } from "./MonsterFigure";
import type { PlatformCage } from "./PlatformCage";
import type { WinBuildCaveCageItem } from "./WinBuildCaveCageItem";
import type { WinBuildCaveItem } from "./WinBuildCaveItem";

const { eLock, eEmpty, eWaitProduce, eProduce, eSale } = EnumCaveMonsterSlotState;

/** Cage in a row of the cave window. Has room for one batch of monsters. */
export class WinBuildCaveMonsterItem extends Component {
	/** Parent of the monster and its bars. `PlatformCage` copies this node for the cave's ground. */
	@stored nodeSeat!: Node;
	@stored nodeMonster!: Node;
	@stored nodeCageItem!: WinBuildCaveCageItem;
	@stored nodeRepeat!: Node;
	@stored nodeOp!: Node;
	@stored ndFinger!: Node;
	@stored lbUnlockCost!: Label;
	/** Number of caught monsters that wait for the arena. */
	@stored lbCount!: Label;
	/** Shown while the cage has no batch. */
	@stored spShadow!: Node;
	@stored btnUnlock!: Button;
	@stored btnLock!: Button;
	@stored btnAdd!: Button;
	@stored btnOp!: Button;

	private mParent!: WinBuildCaveItem;
	private mBuildCave!: BuildCave;
	private mStaffIndex = 0;
	private mIndex = 0;
	private mFigure!: MonsterFigure;
	private mSeatForPlatform: PlatformCage | null = null;
	/** True if the batch has just been caught. The cage on the ground then disappears with an animation. */
	private mIsUpdateMonsterToScale = false;

	override onLoad(): void {
		this.mFigure = new MonsterFigure(this.nodeMonster, EnumWhereSpawn.eMonsterInBuildCaveCapture);
		this.btnOp.on("click", this.OnOpClick, this);
		this.btnAdd.on("click", this.OnAddClick, this);
		this.btnLock.on("click", () => this.OnUnlockClick(this.btnLock), this);
		this.btnUnlock.on("click", () => this.OnUnlockClick(this.btnUnlock), this);
	}

	override onEnable(): void {
		BFW.EventMgr.On(EnumGlobalEvent.eBuildCaveUpdateMonsterProduct, this.UpdateMonsterToScale, this);
	}

	/** Also hides the cage on the cave's ground. Otherwise the cage could still be visible in another cave. */
	override onDisable(): void {
		BFW.EventMgr.OffTarget(this);
		this.mIsUpdateMonsterToScale = false;
		this.HideInPlatform();
	}

	/** Shows a cage of the cave. `isNew` means that the batch has just been ordered. */
	Show(parent: WinBuildCaveItem, cave: BuildCave, staffIndex: number, index: number, isNew = false): void {
		this.mParent = parent;
		this.mBuildCave = cave;
		this.mStaffIndex = staffIndex;
		this.mIndex = index;
		this.UpdateMonster(isNew);
	}

	UpdateMonster(isNew = false): void {
		const { mSlot: slot } = this;
		const { state, isAuto, isShowGuide, unlockPropCount, leftCount } = slot;
		const hasMonster = state >= eWaitProduce;
		this.ndFinger.active = isShowGuide;
		this.spShadow.active = !hasMonster;
		this.btnLock.node.active = state === eLock;
		this.btnUnlock.node.active = state === eLock;
		this.btnAdd.node.active = state === eEmpty;
		this.nodeOp.active = hasMonster;
		this.nodeRepeat.active = hasMonster && isAuto;
		this.lbUnlockCost.text = Util_String.TransformNumber(unlockPropCount);
		this.lbCount.text = state === eSale ? `X${leftCount}` : "";
		this.nodeCageItem.node.active = hasMonster;
		this.nodeCageItem.Shwo(slot, false);
		if (hasMonster) this.mFigure.Show(slot.monsterId);
		else this.mFigure.Hide();
		this.ShowInPlatform(slot, isNew);
	}

	private get mSlot(): CaveMonsterSlot {
		return this.mBuildCave.monsters[this.mStaffIndex][this.mIndex];
	}

	private ShowInPlatform(slot: CaveMonsterSlot, isNew: boolean): void {
		if (slot.state === eWaitProduce || slot.state === eProduce) {
			this.mSeatForPlatform ??= this.mParent.NewPlatformCage();
			this.mSeatForPlatform.Show(slot, isNew);
		} else if (slot.state === eSale) {
			this.mSeatForPlatform?.Leave(slot, this.mIsUpdateMonsterToScale);
			this.mIsUpdateMonsterToScale = false;
		} else {
			this.HideInPlatform();
		}
	}

	private HideInPlatform(): void {
		this.mSeatForPlatform?.Hide();
	}

	private UpdateMonsterToScale(caveId: number, staffIndex: number, index: number): void {
		const isThis = caveId === this.mBuildCave.id && staffIndex === this.mStaffIndex && index === this.mIndex;
		if (!isThis) return;

		this.mIsUpdateMonsterToScale = true;
		playAmbientSound("ready");
	}

	/** Orders a batch of monsters. The batch gets the first free cage, even if the player tapped another cage. */
	private async OnAddClick(): Promise<void> {
		const index = await Get(M_BuildCave).AddMonster(this.mBuildCave.id, this.mStaffIndex, false);
		if (index !== undefined) this.mParent.UpdateMonster(index);
	}

	private async OnUnlockClick(button: Button): Promise<void> {
		const { state, unlockProp, unlockPropCount } = this.mSlot;
		if (state !== eLock || !(await Get(M_BuildCave).UnlockMonster(this.mBuildCave.id, this.mStaffIndex))) return;

		CommonHelper.ShowReduceItemTip(button.node, unlockProp, unlockPropCount);
		this.mParent.UpdateMonster();
	}

	/** Opens the menu of the batch. The buttons act on this batch, even if it moves to another cage. */
	private OnOpClick(): void {
		const { mBuildCave: cave, mStaffIndex: staffIndex, mSlot: slot } = this;
		const model = Get(M_BuildCave);
		const ifThere = (act: () => void) => () => {
			if (cave.monsters[staffIndex].includes(slot)) act();
		};
		openBatchMenu(this.nodeOp, {
			building: cave,
			isAuto: () => slot.isAuto,
			canSetAuto: model.CanSetAuto(cave.id),
			OnDetailClick: () => CommonHelper.ShowFloating_MonsterInfo(slot.monsterId),
			OnDelClick: ifThere(() => model.DelMonster(cave.id, staffIndex, slot.index)),
			OnRepeatClick: ifThere(() => model.ChangeAutoSign(cave.id, staffIndex, slot.index, slot.isAuto)),
		});
	}
}
