/** The steps of the guide that the game itself raises or finishes. */
export enum EnumGuide_TriggerGuideId {
	eGameCGClick = 501001,
	eCloseWinSelect = 504004,
	/** Until a batch of the tavern is ordered by itself. */
	eAutoInTavern = 506009,
	/** The first of the level's tasks waits for its reward; the next ids stand for the tasks behind it. */
	eGet_1_UpgradeMissionReward_1 = 507504,
	/** No task of the level has a reward left. */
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
