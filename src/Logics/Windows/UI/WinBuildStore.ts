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

/** They are told at once, with the store, the staff seat and the place there. */
type SeatEvent =
	| EnumGlobalEvent.eBuildStoreUpdateCargo
	| EnumGlobalEvent.eBuildStoreSellCargo
	| EnumGlobalEvent.eBuildStoreHeroEnter
	| EnumGlobalEvent.eBuildStoreHeroOut
	| EnumGlobalEvent.eBuildStoreHeroBuyingShowCD;

/** So many rows fill the list. */
const IN_VIEW = 2;

export interface WinBuildStoreOpenParam {
	storeId: number;
	/** The staff seat to scroll to. */
	staffIndex?: number | null;
}

/** A store from inside: its level, and a row for each of the staff. */
@BFW.Decorator.RegisterWindow
export class WinBuildStore extends BuildingWindow<WinBuildStoreBehavior> {
	protected override mKey: string = EnumWindowType.eBuildStore;
	private mStoreId = 0;
	private mBuildData!: BuildStore;
	/** One for each staff seat that there is. */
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

	/** It tells how to gain experience. */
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
		this.forAll(EnumGlobalEvent.eBuildStoreHeroEvictBuilding, (row) => row.CheckStaff());
		this.forAll(EnumGlobalEvent.eBuildStoreUpdateFinger, (row) => row.UpdateFinger());
		this.onEvent(EnumGlobalEvent.eUpdateStoreSkill, this.UpdateAllCargo);
		this.onEvent(EnumGlobalEvent.eWorkerUpLevel, this.UpdateAllCargo);
		this.forOne(EnumGlobalEvent.eBuildStoreUpdateCargo, (row) => row.ShowCargo());
		this.forOne(EnumGlobalEvent.eBuildStoreSellCargo, (row, cargo) => row.SellCargo(cargo));
		this.forOne(EnumGlobalEvent.eBuildStoreHeroEnter, (row) => row.ShowHero(true));
		this.forOne(EnumGlobalEvent.eBuildStoreHeroOut, (row) => row.ShowHero(true));
		this.forOne(EnumGlobalEvent.eBuildStoreHeroBuyingShowCD, (row) => row.HeroBuyingShowCD());
	}

	/** An event of the next frame names only the last of several seats. */
	private forAll(key: EnumGlobalEvent, show: (row: WinBuildStoreItem) => void): void {
		this.onEvent(key, () => {
			for (const row of this.mRows) show(row);
		});
	}

	private forOne(key: SeatEvent, show: (row: WinBuildStoreItem, place: number) => void): void {
		this.onEvent(key, (storeId: number, staffIndex: number, place = 0) => {
			const row = this.mRows[staffIndex];
			if (storeId === this.mStoreId && row) show(row, place);
		});
	}

	/** Those in view at once, then one more each frame: all together they would hold up the first opening. */
	private async makeRows(): Promise<void> {
		const { mBuildData } = this;
		const { length } = mBuildData.staffs;
		for (let count = Math.min(IN_VIEW, length); count <= length; count++) {
			if (count > IN_VIEW) await engine.waits.nextFrame();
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
		parent.getComponent(Layout)?.layoutNow(); // it is as high as its rows when it is scrolled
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
