import { EnumGuide_TriggerGuideId as Step } from "./EnumGuide_TriggerGuideId";

/** Field of the guide manager that `GuideSwitch` uses. */
interface RunningGuide {
	/** Id of the running guide. 0 if no guide is running. */
	readonly CurMainGuideId: number;
}

const FAST_MONSTER = 510000;
const AUTO_PRODUCT = 518000;
/** Ids of the guides that lead the player to the next level. */
const UPGRADES = [507500, 509500, 510500, 511000];

/** Special rules for the game while certain guides run, and the ids of steps that the game starts. */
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

	/** Returns the step that points at the reward of a level task. Returns 0 if no level guide is running. */
	GetUpgradeMissionRewardGuideId(taskIndex: number): number {
		const first = this.stepOfUpgrade([
			Step.eGet_1_UpgradeMissionReward_1,
			Step.eGet_2_UpgradeMissionReward_1,
			Step.eGet_3_UpgradeMissionReward_1,
			Step.eGet_4_UpgradeMissionReward_1,
		]);
		return first && first + taskIndex;
	}

	/** Returns the step that points at the button for the next level. Returns 0 if no level guide is running. */
	GetUpgradeGuideId(): number {
		return this.stepOfUpgrade([Step.eGet_1_Upgrade, Step.eGet_2_Upgrade, Step.eGet_3_Upgrade, Step.eGet_4_Upgrade]);
	}

	// ---- automatic production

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

	/**
	 * Returns the entry of `steps` for the running level guide, or 0. `steps` has one entry for each guide in `UPGRADES`.
	 */
	private stepOfUpgrade(steps: readonly Step[]): number {
		return steps[UPGRADES.indexOf(this.mManager.CurMainGuideId)] ?? 0;
	}
}
