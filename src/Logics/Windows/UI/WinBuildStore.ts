import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";
import type { StoreStaffSlot } from "@/Logics/Games/Build/StoreStaffSlot";
import { Managers } from "@/Logics/Managers/Managers";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import type { WinBuildStoreBehavior } from "../Behavior/WinBuildStoreBehavior";
import { BuildingWindow } from "../Item/Building/BuildingWindow";
import { WinBuildStoreItem } from "../Item/BuildStore/WinBuildStoreItem";

/** Events about a single staff seat. The first two arguments are the store id and the index of the staff seat. */
type SlotEvent =
	| EnumGlobalEvent.eBuildStoreUpdateCargo
	| EnumGlobalEvent.eBuildStoreSellCargo
	| EnumGlobalEvent.eBuildStoreHeroEnter
	| EnumGlobalEvent.eBuildStoreHeroOut
	| EnumGlobalEvent.eBuildStoreHeroBuyingShowCD;

const VISIBLE_ROWS = 2;

export interface WinBuildStoreOpenParam {
	storeId: number;
	/** Index of the staff seat to scroll to. Without an index, the list scrolls to the top. */
	staffIndex?: number | null;
}

/** Window of a store. Shows the store's level, and one row for each staff seat. */
@BFW.Decorator.RegisterWindow
export class WinBuildStore extends BuildingWindow<WinBuildStoreBehavior> {
	protected override mKey: string = EnumWindowType.eBuildStore;
	private mStoreId = 0;
	private mBuildData!: BuildStore;
	/** Rows of the list, by the index of their staff seat. */
	private mRows: WinBuildStoreItem[] = [];

	override OnOpen({ storeId, staffIndex }: WinBuildStoreOpenParam): void {
		const model = Get(M_BuildStore);
		this.mStoreId = storeId;
		this.mBuildData = model.GetStore(storeId);
		model.SetBuildId(storeId);
		model.UpdateAutoTotal(storeId);
		this.mHead.Show(this.mBuildData);
		this.showTip();
		if (this.mRows.length > 0 || staffIndex) this.UpdateItemInfo();
		else this.makeRows();
		this.scrollTo(staffIndex ?? 0);
		this.listen();
	}

	override OnAfterOpenAction(): void {
		this.CheckGuide();
	}

	protected UpdateAutoTotal(): void {
		Get(M_BuildStore).UpdateAutoTotal(this.mStoreId);
		this.UpdateAllCargo();
	}

	/** Shows the hint about gaining experience, or hides the hint if the store has the highest level. */
	private showTip(): void {
		this.Behavior.Node_LbTip.active = !this.mBuildData.lvInfo.isMaxLevel;
	}

	private UpdateAllCargo(): void {
		for (const row of this.mRows) row.ShowCargo();
	}

	private listen(): void {
		this.listenForHead();
		this.onEvent(EnumGlobalEvent.eBuildStoreUpdateLv, this.showTip);
		this.onEvent(EnumGlobalEvent.eBuildStoreUpdateStoreInfo, () => this.mHead.UpdateInfo());
		this.onEvent(EnumGlobalEvent.eFinishGuide, this.CheckGuide);

		this.onEvent(EnumGlobalEvent.eBuildStoreUnlockStaff, this.UpdateItemInfo);
		this.onEvent(EnumGlobalEvent.eBuildStoreLevelLockStaff, this.UpdateItemInfo);
		this.updateAllRowsOn(EnumGlobalEvent.eBuildStoreHeroEvictBuilding, (row) => row.CheckStaff());
		this.updateAllRowsOn(EnumGlobalEvent.eBuildStoreUpdateFinger, (row) => row.UpdateFinger());
		this.onEvent(EnumGlobalEvent.eUpdateStoreSkill, this.UpdateAllCargo);
		this.onEvent(EnumGlobalEvent.eWorkerUpLevel, this.UpdateAllCargo);
		this.updateRowOn(EnumGlobalEvent.eBuildStoreUpdateCargo, (row) => row.ShowCargo());
		this.updateRowOn(EnumGlobalEvent.eBuildStoreSellCargo, (row, cargo) => row.SellCargo(cargo));
		this.updateRowOn(EnumGlobalEvent.eBuildStoreHeroEnter, (row) => row.ShowHero(true));
		this.updateRowOn(EnumGlobalEvent.eBuildStoreHeroOut, (row) => row.ShowHero(true));
		this.updateRowOn(EnumGlobalEvent.eBuildStoreHeroBuyingShowCD, (row) => row.HeroBuyingShowCD());
	}

	/** Calls `show` for all rows after an event that does not say which rows have changed. */
	private updateAllRowsOn(key: EnumGlobalEvent, show: (row: WinBuildStoreItem) => void): void {
		this.onEvent(key, () => {
			for (const row of this.mRows) show(row);
		});
	}

	/** Listens to an event of the staff seats. Calls `show` for the seat's row if the event belongs to this store. */
	private updateRowOn(key: SlotEvent, show: (row: WinBuildStoreItem, index: number) => void): void {
		this.onEvent(key, (storeId: number, staffIndex: number, index = 0) => {
			const row = this.mRows[staffIndex];
			if (storeId === this.mStoreId && row) show(row, index);
		});
	}

	/**
	 * Creates the visible rows immediately, and then one more row per frame. Creating all rows in one frame would take
	 * too long.
	 */
	private async makeRows(): Promise<void> {
		const { mBuildData } = this;
		const { length } = mBuildData.staffs;
		for (let count = Math.min(VISIBLE_ROWS, length); count <= length; count++) {
			if (count > VISIBLE_ROWS) await engine.waits.nextFrame();
			if (!this.Node.isLive || this.mBuildData !== mBuildData) return;
			this.showRows(mBuildData.staffs.slice(0, count));
		}
	}

	private UpdateItemInfo(): void {
		this.showRows(this.mBuildData.staffs);
	}

	private showRows(staffs: readonly StoreStaffSlot[]): void {
		const { ScrollView_List } = this.Behavior;
		const parent = ScrollView_List.content as Node;
		const template = this.Node.find("WinBuildStoreItem")?.getComponent(WinBuildStoreItem) as WinBuildStoreItem;
		const { mBuildData } = this;
		this.mRows = showRows({ template, parent, name: "staff" }, staffs, (row, _, index) => {
			row.Show(mBuildData, index);
		});
		parent.getComponent(Layout)?.layoutNow(); // Otherwise the list would be scrolled with its old height.
	}

	private scrollTo(staffIndex: number): void {
		const last = this.mRows.length - 1;
		this.Behavior.ScrollView_List.scrollToRelative(0, last > 0 ? 1 - staffIndex / last : 1);
	}

	private CheckGuide(): void {
		const { GuideMgr } = Managers;
		if (GuideMgr.IsCheckAutoProduct(this.mStoreId)) this.Behavior.ScrollView_List.scrollToTop();
		GuideMgr.CheckAutoProductGuide(this.mStoreId);
	}
}
