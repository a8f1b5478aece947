import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumActivityType, EnumWindowType, TActivity } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import type { Node } from "@/Engine/Scene/Node";
import { M_Activity } from "@/Logics/MVCS/Model/M_Activity";
import type { WinActivityBehavior } from "../Behavior/WinActivityBehavior";
import { ActivityChild } from "../Item/Activity/ActivityChild";
import type { ActivityTab } from "../Item/Activity/ActivityTab";

export class WinActivityParams {
	/** `DefaultType` is the activity to show first. The default is the daily tasks. */
	constructor(readonly DefaultType?: EnumActivityType | null) {}
}

/**
 * Window of the activities. Each open activity has a tab and a page.
 * A new page needs a component derived from `ActivityChild`, and a prefab whose path is in `TActivity`.
 */
@BFW.Decorator.RegisterWindow
export class WinActivity extends BFW_Window<WinActivityBehavior> {
	protected override mKey: string = EnumWindowType.eActivity;
	private mM_Activity!: M_Activity;
	/** Loaded pages by the id of their activity. Pages stay loaded when another page is shown. */
	private readonly mActivityNodes = new Map<number, Node>();
	private mBtnNodes: ActivityTab[] = [];
	private mCurId: EnumActivityType = EnumActivityType.eDailyTask;

	/** Loads the page of the daily tasks before the window opens. Otherwise the window would be empty at first. */
	override async OnLoad(): Promise<void> {
		this.mM_Activity = Get(M_Activity);
		await this.loadPage(EnumActivityType.eDailyTask);
	}

	override async OnOpen(param?: WinActivityParams): Promise<void> {
		const wanted = param?.DefaultType ?? EnumActivityType.eDailyTask;
		// The page does not wait for the pictures of the tabs.
		await Promise.all([this.Show(), this.OnActivityBtnClick(wanted)]);
	}

	/** Shows one tab for each open activity. */
	async Show(): Promise<void> {
		const { ActivityTab_BtnTemplate: template, ScrollView_ScrollBtn } = this.Behavior;
		const parent = ScrollView_ScrollBtn.content as Node;
		const open = this.mM_Activity.infos.filter(({ isOpen }) => isOpen);
		const pictures: Promise<void>[] = [];
		this.mBtnNodes = showRows({ template, parent, name: "tab" }, open, (tab, info) => {
			pictures.push(tab.Show(info));
			this.onTap(tab.btn, () => this.OnActivityBtnClick(tab.id));
		});
		this.mM_Activity.UpdateRedPoint();
		await Promise.all(pictures);
	}

	/** Shows the page of an activity. Shows the daily tasks instead if the activity has no tab. */
	async OnActivityBtnClick(wanted: EnumActivityType): Promise<void> {
		const id = this.mBtnNodes.some((tab) => tab.id === wanted) ? wanted : EnumActivityType.eDailyTask;
		this.mCurId = id;
		for (const { id: tabId, sp_chose } of this.mBtnNodes) sp_chose.active = tabId === id;
		await this.loadPage(id);
		for (const [pageId, page] of this.mActivityNodes) page.active = pageId === this.mCurId;
		this.mActivityNodes.get(this.mCurId)?.getComponent(ActivityChild)?.Show();
	}

	private async loadPage(id: EnumActivityType): Promise<void> {
		if (this.mActivityNodes.has(id)) return;

		const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(TActivity.row(id).prefab_path, Prefab);
		// After a quick second tap, the page may have been added in the meantime.
		if (!prefab || this.mActivityNodes.has(id)) return;

		const page = prefab.instantiate();
		page.active = false;
		page.setParent(this.Node);
		this.mActivityNodes.set(id, page);
	}
}
