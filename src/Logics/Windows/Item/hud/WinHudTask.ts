/*
 * Creates the items for the novice task and the chest task when they are first needed, and decides
 * which of them is visible. Task and level events lead to `UpdateTask`, which sets each item's
 * visibility and then lets the item refresh its own content. The items stay in two fields, so
 * later updates reuse them.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumSystem } from "@/Datas/TableConfig";
import type { Prefab } from "@/Engine/Prefab/Prefab";
import { stored } from "@/Engine/Prefab/stored";
import { Component, type ComponentClass } from "@/Engine/Scene/Component";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { ChestTaskItem } from "./ChestTaskItem";
import { NewPlayerTaskItem } from "./NewPlayerTaskItem";

/** Shows the novice task and the chest task in the HUD. */
export class WinHudTask extends Component {
	@stored prefab_chest!: Prefab;
	@stored prefab_newPlayer!: Prefab;
	private nd_newTask: NewPlayerTaskItem | null = null;
	private nd_chestTask: ChestTaskItem | null = null;

	override onLoad(): void {
		BFW.EventMgr.On(EnumGlobalEvent.eNoviceTaskUpdate, this.UpdateTask, this);
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.UpdateTask, this);
	}

	override onDestroy(): void {
		BFW.EventMgr.OffTarget(this);
	}

	UpdateTask(): void {
		if (!this.node.isLive) return;

		const { isShowNewTask, isInHud } = Get(C_Global);
		if (!Get(M_NoviceTask).isAllDone) {
			const item = this.GetNewTaskItem();
			item.node.active = isShowNewTask;
			item.UpdateTask();
		} else if (this.nd_newTask) {
			// An item that was never made needs no hiding, so this branch does not create one.
			this.nd_newTask.node.active = false;
		}

		// Despite its name, `SystemISLock` returns true when the system is unlocked. A level
		// change can therefore make the chest task appear here.
		if (CommonHelper.SystemISLock(EnumSystem.eChest)) {
			const item = this.GetChestTaskItem();
			item.node.active = isInHud;
			item.UpdateTask();
		} else if (this.nd_chestTask) {
			this.nd_chestTask.node.active = false;
		}
	}

	UpdateHand(): void {
		this.nd_newTask?.UpdateHand();
	}

	/**
	 * Makes the item on the first call and returns the same one afterwards, so callers can use it
	 * before any update has run.
	 */
	GetNewTaskItem(): NewPlayerTaskItem {
		this.nd_newTask ??= this.make(this.prefab_newPlayer, NewPlayerTaskItem);
		return this.nd_newTask;
	}

	GetChestTaskItem(): ChestTaskItem {
		this.nd_chestTask ??= this.make(this.prefab_chest, ChestTaskItem);
		return this.nd_chestTask;
	}

	private make<Item extends Component>(prefab: Prefab, type: ComponentClass<Item>): Item {
		const node = prefab.instantiate();
		node.setParent(this.node);
		return node.getComponent(type) as Item;
	}
}
