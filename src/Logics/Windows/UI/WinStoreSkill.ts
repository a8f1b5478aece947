import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { BuildStoreSkill } from "@/Logics/Games/Build/BuildStoreSkill";
import { Managers } from "@/Logics/Managers/Managers";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";
import type { WinStoreSkillBehavior } from "../Behavior/WinStoreSkillBehavior";
import { WinStoreSkillListItem } from "../Item/BuildStore/WinStoreSkillListItem";

/** Window with the skills of a store or cave. The player can buy each skill once, for gold. */
@BFW.Decorator.RegisterWindow
export class WinStoreSkill extends BFW_Window<WinStoreSkillBehavior> {
	protected override mKey: string = EnumWindowType.eStoreSkill;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	private buildId = 0;
	private skills: BuildStoreSkill[] = [];
	/** Index of the first skill that needs a higher building level. -1 if there is no such skill. */
	private unlockIndex = -1;

	override OnLoad(): void {
		this.onTap(this.Behavior.Button_close, this.close);
		this.Behavior.ScrollViewLayout_List.RegisterUpdateItemCb(WinStoreSkillListItem, (row, index) => {
			row.Show(this.skills[index], index === this.unlockIndex);
		});
	}

	override OnOpen(buildId: number): void {
		this.buildId = buildId;
		this.UpdateList();
		this.onEvent(EnumGlobalEvent.eUpdateStoreSkill, this.UpdateList);
	}

	override OnAfterOpenAction(): void {
		this.CheckGuide();
	}

	override OnRegisterEvent(): void {
		this.onEvent(EnumGlobalEvent.eFinishGuide, this.CheckGuide);
	}

	override OnClose(): void {
		Managers.GuideMgr.CheckAutoProductGuide(this.buildId);
	}

	/** Updates the list and scrolls to the first skill that the player has not bought yet. */
	private UpdateList(): void {
		const { ScrollViewLayout_List } = this.Behavior;
		this.skills = Get(M_BuildSkill).GetSkillInfo(this.buildId);
		this.unlockIndex = this.skills.findIndex((skill) => !skill.GetIsLock());
		const reached = this.unlockIndex < 0 ? this.skills : this.skills.slice(0, this.unlockIndex);
		const next = reached.findIndex(({ isActive }) => !isActive);
		ScrollViewLayout_List.ResetData(this.skills.length);
		ScrollViewLayout_List.ScrollToIndex(next < 0 ? Math.max(this.unlockIndex, 0) : next);
	}

	private CheckGuide(): void {
		Managers.GuideMgr.CheckUpgradeBuildSkillGuide(this.buildId);
	}
}
