import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { TAchievementLevelInfo } from "@/Datas/TableConfig";
import { M_Achievement } from "@/Logics/MVCS/Model/M_Achievement";

/** Control of the achievements. Prepares the title for each level of the hero statue. */
export class C_Achievement extends C {
	private mM_Achievement!: M_Achievement;

	override OnObtainMVCS(): void {
		this.mM_Achievement = Get(M_Achievement);
	}

	/** Returns the title for a level of the hero statue, such as "青铜雕像成就任务(3/21)". */
	GetAchiveTaskStr(level: number): string {
		const achievements = this.mM_Achievement.GetItemInfoByLevel(level);
		const done = achievements.filter(({ isComplete }) => isComplete).length;
		return `${TAchievementLevelInfo.row(level).name}成就任务(${done}/${achievements.length})`;
	}
}
