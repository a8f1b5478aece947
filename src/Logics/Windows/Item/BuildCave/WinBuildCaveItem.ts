/*
 * Draws one staff seat of a cave with its row of cages, and handles hiring, replacing and
 * unlocking at that seat. `Show` stores the window, the cave and the seat index, and everything
 * else finds its data through these fields, so it must run first. `UpdateStaff` draws the seat and
 * `UpdateMonster` draws the cages. The cages call back into this row to refresh their neighbours
 * or to get a double for the cave's ground.
 */
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { BuildCave } from "@/Logics/Games/Build/BuildCave";
import type { StoreStaffSlot } from "@/Logics/Games/Build/StoreStaffSlot";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { Util_String } from "@/Utils/Util_String";
import type { WinBuildCave } from "../../UI/WinBuildCave";
import { staffSeatTip } from "../Building/staffSeatTip";
import { PlatformCage } from "./PlatformCage";
import type { WinBuildCaveMonsterItem } from "./WinBuildCaveMonsterItem";

const { eLevelLock, eWaitUnlock, eUnlock, eEmployed } = EnumStoreStaffSlotState;
/** Distance between the centres of neighbouring cages, in design units. */
const PITCH = 103;

/** Row of the cave window: one staff seat and its cages. */
export class WinBuildCaveItem extends Component {
	/** Template of the cages. Never holds a monster itself. */
	@stored nodeMonsterItem!: WinBuildCaveMonsterItem;
	@stored nodeMonster!: Node;
	@stored nodeTip!: Node;
	@stored lbTip!: Label;
	/** Picture of a staff seat without a worker: locked or free. */
	@stored spBlock!: StateSpriteFrame;
	@stored nodeLock!: Node;
	@stored btnAdd!: Button;
	@stored btnUnlock!: Button;
	@stored lbStaffUnlockCost!: Label;
	/** Background of the worker's picture, in the colour of the worker's quality. */
	@stored ssfGrade!: StateSpriteFrame;
	@stored spStaff!: Sprite;
	@stored btnSpStaff!: Button;
	@stored nodeCanCatch!: Node;
	@stored spStaffCanCatch!: Sprite;

	private mMainWin!: WinBuildCave;
	private mBuildCave!: BuildCave;
	private mStaffIndex = 0;

	override onLoad(): void {
		this.btnAdd.on("click", this.OnAddStaffClick, this);
		this.btnSpStaff.on("click", this.OnAddStaffClick, this);
		this.btnUnlock.on("click", this.OnUnlockStaffClick, this);
	}

	Show(window: WinBuildCave, cave: BuildCave, staffIndex: number): void {
		this.mMainWin = window;
		this.mBuildCave = cave;
		this.mStaffIndex = staffIndex;
		this.UpdateStaff();
		this.UpdateMonster();
	}

	UpdateStaff(): void {
		// The slot's state selects the widgets. For example, `eWaitUnlock` shows the shut picture,
		// the lock and the unlock button, while `eUnlock` shows the empty picture and the add
		// button.
		const { mStaffSlot: slot, mBuildCave } = this;
		const { state, staff, unlockPropCount } = slot;
		this.spBlock.node.active = state !== eEmployed;
		this.spBlock.state = state === eUnlock ? "empty" : "shut";
		this.nodeLock.active = state === eLevelLock || state === eWaitUnlock;
		this.btnAdd.node.active = state === eUnlock;
		this.btnUnlock.node.active = state === eWaitUnlock;
		this.lbStaffUnlockCost.text = Util_String.TransformNumber(unlockPropCount);
		this.btnSpStaff.node.active = state === eEmployed;
		this.nodeCanCatch.active = state === eEmployed;
		this.nodeTip.active = state !== eEmployed;
		this.lbTip.text = staffSeatTip(mBuildCave, slot);
		// Without a worker there is no quality or icon to read, so the worker's pictures keep
		// their previous content.
		if (!staff) return;

		this.ssfGrade.state = String(staff.quality);
		CommonHelper.SetSpriteFrame(this.spStaff, staff.HeadIcon);
		// A worker without a product gets an empty icon name.
		CommonHelper.SetSpriteFrame(this.spStaffCanCatch, staff.Product?.Icon ?? "");
	}

	/** Updates the cages. `newIndex` is the index of a cage that has just received a new batch. */
	UpdateMonster(newIndex?: number): void {
		const { nodeMonsterItem: template, nodeMonster: parent, mBuildCave, mStaffIndex } = this;
		// Cages belong to a worker, so a seat that is not employed gets an empty list.
		const slots = this.mStaffSlot.state === eEmployed ? mBuildCave.monsters[mStaffIndex] : [];
		showRows({ template, parent, name: "monster" }, slots, (cage, _, index) => {
			// Cages are placed by index: 0, 103, 206 and so on.
			cage.node.x = index * PITCH;
			// Without `newIndex` the comparison is false for every cage, so a plain refresh plays
			// no drop animation.
			cage.Show(this, mBuildCave, mStaffIndex, index, index === newIndex);
		});
	}

	/** Creates a cage for the cave's ground. */
	NewPlatformCage(): PlatformCage {
		// A cage asks for its double when it first has a waiting or running batch, and then keeps
		// it. The template's seat is copied rather than the asking cage's own, which may already
		// hold a monster.
		return new PlatformCage(this.nodeMonsterItem.nodeSeat, this.mMainWin.Platform);
	}

	/**
	 * Looked up again on each read, so it follows the stored cave and index.
	 */
	private get mStaffSlot(): StoreStaffSlot {
		return this.mBuildCave.staffs[this.mStaffIndex];
	}

	/** Opens the window in which the player chooses a worker for the staff seat. */
	private OnAddStaffClick(): void {
		const { mBuildCave: cave, mStaffIndex: buildIndex, mStaffSlot } = this;
		// Runs when the window reports a choice. The cave, the index and the slot are those from
		// the time of the click, but the slot's state is read only now, to decide between
		// replacing and adding. A failed addition leaves the row as it is, whereas a replacement
		// is followed by a redraw in any case.
		const callBack = async (workerId: number) => {
			const model = Get(M_BuildCave);
			if (mStaffSlot.state === eEmployed) await model.ReplaceStaff(cave.id, buildIndex, workerId);
			else if (!(await model.AddStaff(cave.id, buildIndex, workerId))) return;
			this.UpdateStaff();
			this.UpdateMonster();
		};
		// `chooseId` is passed only if the seat has a worker. For a free seat the key is absent.
		const chosen = mStaffSlot.staff ? { chooseId: mStaffSlot.staff.id } : {};
		BFW.UIMgr.Open(EnumWindowType.eChooseWorker, { buildId: cave.id, buildIndex, callBack, ...chosen });
	}

	private async OnUnlockStaffClick(): Promise<void> {
		const { mBuildCave: cave, mStaffIndex, mStaffSlot, btnUnlock } = this;
		// The price is read before the request, so the tip below shows the values from before the
		// unlocking.
		const { state, unlockProp, unlockPropCount } = mStaffSlot;
		// The state is checked first, so no request is made for a seat that is not waiting to be
		// unlocked. If the request fails, neither the tip nor the window's update follows.
		if (state !== eWaitUnlock || !(await Get(M_BuildCave).UnlockStaff(cave.id, mStaffIndex))) return;

		CommonHelper.ShowReduceItemTip(btnUnlock.node, unlockProp, unlockPropCount);
		this.mMainWin.UnlockStaff();
	}
}
