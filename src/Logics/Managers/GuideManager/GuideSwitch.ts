import { EnumGuide_TriggerGuideId as Step } from "./EnumGuide_TriggerGuideId";

/** What it needs of the guide's manager. */
interface RunningGuide {
	/** 0: none. */
	readonly CurMainGuideId: number;
}

const FAST_MONSTER = 510000;
const AUTO_PRODUCT = 518000;
/** They lead from level to level. */
const UPGRADES = [507500, 509500, 510500, 511000];

/** Where the game behaves differently while certain guides run, and which of their steps it raises. */
export class GuideSwitch {
	constructor(private readonly mManager: RunningGuide) {}

	// ---- the first monster

	get IsFastProduceMonster(): boolean {
		return this.isRunning(FAST_MONSTER);
	}

	get FastProduceMonsterTime_s(): number {
		return 1;
	}

	// ---- the first chest task

	get FirstGuideMissionId(): number {
		return 999;
	}

	// ---- levels

	get IsCurUpgradeMissionGuide_1(): boolean {
		return this.isRunning(UPGRADES[0]);
	}

	get IsCurUpgradeMissionGuide_2(): boolean {
		return this.isRunning(UPGRADES[1]);
	}

	get IsCurUpgradeMissionGuide_3(): boolean {
		return this.isRunning(UPGRADES[2]);
	}

	get IsCurUpgradeMissionGuide_4(): boolean {
		return this.isRunning(UPGRADES[3]);
	}

	get NeedCheckUpgradeGuide(): boolean {
		return UPGRADES.includes(this.mManager.CurMainGuideId);
	}

	/** The step that leads to the reward of one of the level's tasks; 0 while no such guide runs. */
	GetUpgradeMissionRewardGuideId(taskIndex: number): number {
		const first = this.stepOfUpgrade([
			Step.eGet_1_UpgradeMissionReward_1,
			Step.eGet_2_UpgradeMissionReward_1,
			Step.eGet_3_UpgradeMissionReward_1,
			Step.eGet_4_UpgradeMissionReward_1,
		]);
		return first && first + taskIndex;
	}

	/** The step that leads to the next level; 0 while no such guide runs. */
	GetUpgradeGuideId(): number {
		return this.stepOfUpgrade([Step.eGet_1_Upgrade, Step.eGet_2_Upgrade, Step.eGet_3_Upgrade, Step.eGet_4_Upgrade]);
	}

	// ---- production that goes on by itself

	get NeedCheckAutoProductGuide(): boolean {
		return this.isRunning(AUTO_PRODUCT);
	}

	GetAutoProductSubGuideId(isSkillActive: boolean, isCargoSet: boolean): number {
		if (!isSkillActive) return Step.eOpenBuildSkillWin;
		return isCargoSet ? Step.eItemOpt : Step.eItemProduct;
	}

	GetUpgradeBuildLevelSubGuideId(isSkillActive: boolean): number {
		return isSkillActive ? Step.eCloseBuildSkillWin : Step.eActiveBuildSkill;
	}

	private isRunning(mainGuideId: number): boolean {
		return this.mManager.CurMainGuideId === mainGuideId;
	}

	/** One step for each of the upgrade guides. */
	private stepOfUpgrade(steps: readonly Step[]): number {
		return steps[UPGRADES.indexOf(this.mManager.CurMainGuideId)] ?? 0;
	}
}
