import {
	EnumBuild,
	TAchievementLevelInfo,
	type TAchievementLevelInfoRow,
	TBuilding,
	type TBuildingRow,
} from "@/Datas/TableConfig";
import { Level } from "@/Logics/Commons/Level";
import { BuildBase } from "./BuildBase";

/** Hero statue. Hero badges raise the statue's level, from bronze (1) to diamond (4). */
export class BuildAchievement extends BuildBase {
	readonly buildConfig: TBuildingRow = TBuilding.row(EnumBuild.eYingXiongDiaoXiang);
	levelConfig!: TAchievementLevelInfoRow;

	constructor(level: number, exp: number) {
		super();
		const highest = TAchievementLevelInfo.count; // the save data of a newer game version can have a higher level
		this.lvInfo = new Level(Math.min(level, highest), exp);
		this.name = this.buildConfig.name;
		this.icon = this.buildConfig.icon;
		this.UpdateLvLimit();
	}

	/** Reads the table row of the statue's level. Must be called after each change of the level. */
	UpdateLvLimit(): void {
		this.levelConfig = TAchievementLevelInfo.row(this.lvInfo.lv);
		this.lvInfo.needUpgradeExp = this.levelConfig.exp;
		this.lvInfo.isMaxLevel = this.levelConfig.exp === 0;
	}

	override AddExp(exp: number): void {
		this.lvInfo.exp += exp;
		if (this.lvInfo.exp >= this.lvInfo.needUpgradeExp) this.UpLevel();
	}

	/** Raises the statue to its next level if there is enough experience. Does not reduce the experience. */
	UpLevel(): void {
		const { isMaxLevel, exp, needUpgradeExp } = this.lvInfo;
		if (!isMaxLevel && exp >= needUpgradeExp) this.lvInfo.lv++;
		this.UpdateLvLimit();
	}
}
