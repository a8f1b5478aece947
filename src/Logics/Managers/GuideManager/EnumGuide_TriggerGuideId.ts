/** Ids of some guides and guide steps, for use in code. */
export enum EnumGuide_TriggerGuideId {
	eGameCGClick = 501001,
	eCloseWinSelect = 504004,
	/** Step in which the player turns on automatic production in the tavern. */
	eAutoInTavern = 506009,
	/**
	 * Step that points at the reward of the first level task. The steps for the other level tasks have the ids 507505 to
	 * 507507.
	 */
	eGet_1_UpgradeMissionReward_1 = 507504,
	/** Step that points at the upgrade to the next level. */
	eGet_1_Upgrade = 507508,
	eGet_2_UpgradeMissionReward_1 = 509504,
	eGet_2_Upgrade = 509508,
	eGet_3_UpgradeMissionReward_1 = 510504,
	eGet_3_Upgrade = 510508,
	eGet_4_UpgradeMissionReward_1 = 511004,
	eGet_4_Upgrade = 511008,
	eShowNoticeMsg = 512000,
	eFinishChestTask = 514000,
	eCheckActiveBuildSkill = 518001,
	eOpenBuildSkillWin = 518004,
	eActiveBuildSkill = 518005,
	eCloseBuildSkillWin = 518006,
	eItemProduct = 518007,
	eItemOpt = 518008,
}
