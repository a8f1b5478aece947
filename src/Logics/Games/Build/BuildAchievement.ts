import {
	EnumBuild,
	TAchievementLevelInfo,
	type TAchievementLevelInfoRow,
	TBuilding,
	type TBuildingRow,
} from "@/Datas/TableConfig";
import { Level } from "@/Logics/Commons/Level";
import { BuildBase } from "./BuildBase";

/** The hero statue: hero badges lift it from bronze to diamond. */
export class BuildAchievement extends BuildBase {
	readonly buildConfig: TBuildingRow = TBuilding.row(EnumBuild.eYingXiongDiaoXiang);
	levelConfig!: TAchievementLevelInfoRow;

	constructor(level: number, exp: number) {
		super();
		const highest = TAchievementLevelInfo.count; // a newer version may have more
		this.lvInfo = new Level(Math.min(level, highest), exp);
		this.name = this.buildConfig.name;
		this.icon = this.buildConfig.icon;
		this.UpdateLvLimit();
	}

	/** The level has changed. */
	UpdateLvLimit(): void {
		this.levelConfig = TAchievementLevelInfo.row(this.lvInfo.lv);
		this.lvInfo.needUpgradeExp = this.levelConfig.exp;
		this.lvInfo.isMaxLevel = this.levelConfig.exp === 0;
	}

	override AddExp(exp: number): void {
		this.lvInfo.exp += exp;
		if (this.lvInfo.exp >= this.lvInfo.needUpgradeExp) this.UpLevel();
	}

	/** One level at a time. The experience stays. */
	UpLevel(): void {
		const { isMaxLevel, exp, needUpgradeExp } = this.lvInfo;
		if (!isMaxLevel && exp >= needUpgradeExp) this.lvInfo.lv++;
		this.UpdateLvLimit();
	}
}
