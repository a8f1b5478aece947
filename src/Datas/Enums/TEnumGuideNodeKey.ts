/** Nodes that the guide can point at. For example, 1001004 stands for screen 1, element 1, building 4. */
export enum TEnumGuideNodeKey {
	eNone = 0,

	// Town
	eGameScene = 1000000,
	eGameScene_Building = 1001000,
	eGameScene_Building_JiuGuan = 1001001,
	eGameScene_Building_LianDanFang = 1001002,
	eGameScene_Building_TeiJiangPu = 1001003,
	eGameScene_Building_ZaHuoPu = 1001004,
	eGameScene_Building_ShiChang = 1001010,
	eGameScene_Building_YiZhan = 1001011,
	eGameScene_Building_PanLongDao = 1001012,
	eGameScene_Building_ShenMiShangRen = 1001017,
	eGameScene_DouSouChangRuKou = 1002000,
	eGameScene_DouSouChang = 1003000,
	eGameScene_BuildingUnlock = 1004000,
	eGameScene_BuildingUnlock_JiuGuan = 1004001,
	eGameScene_BuildingUnlock_LianDanFang = 1004002,
	eGameScene_BuildingUnlock_TeiJiangPu = 1004003,
	eGameScene_BuildingUnlock_ZaHuoPu = 1004004,

	// Top bar
	eWinTop = 2000000,
	eWinTop_ChestTask = 2001000,
	eWinTop_RestoreLevel = 2002000,
	error = 2002001,

	// HUD
	eWinHud = 3000000,
	eWinHud_NewbieTask = 3001000,
	eWinHud_NewbieTaskReward = 3002000,
	eWinHud_FindHero = 3003000,
	eWinHud_Notice = 3004000,
	eWinHud_Box = 3005000,
	eWinHud_NewbieTaskGoTo = 3006000,

	// Chest task window
	eWinTaskBox = 4000000,
	eWinBox_StartMission = 4001000,
	eWinBox_Reward = 4002000,
	eWinBox_Open = 4003000,
	eWinBox_Open_1 = 4003001,
	eWinBox_Mission = 4004000,

	// Store window
	eWinBuildStore = 5000000,
	eWinBuildStore_ProduceItem = 5001000,
	eWinBuildStore_ProduceItem_1 = 5001001,
	eWinBuildStore_ProduceItem_2 = 5001002,
	eWinBuildStore_ExtendCustom = 5002000,
	eWinBuildStore_ExtendCustom_3 = 5002003,
	eWinBuildStore_ExtendCustom_4 = 5002004,
	eWinBuildStore_UnlockItemPos = 5003000,
	eWinBuildStore_UnlockItemPos_3 = 5003003,
	eWinBuildStore_UnlockItemPos_4 = 5003004,
	eWinBuildStore_UnlockWork = 5004000,
	eWinBuildStore_UnlockWork_2 = 5004002,
	eWinBuildStore_AddWorkPos = 5005000,
	eWinBuildStore_AddWorkPos_2 = 5005002,
	eWinBuildStore_Close = 5006000,
	eWinBuildStore_Skill = 5007000,
	eWinBuildStore_ProduceItemOpt = 5008000,
	eWinBuildStore_ProduceItemOpt_1 = 5008001,
	error1 = 5009000,
	error2 = 5009001,
	error3 = 5009002,

	// Window to choose a worker
	eWinChooseWorker = 6000000,
	eWinChooseWorker_WorkerEntry = 6001000,
	eWinChooseWorker_WorkerEntry_1 = 6001001,
	eWinChooseWorker_Woker = 6002000,
	eWinChooseWorker_Woker_1 = 6002001,
	eWinChooseWorker_Hire = 6003000,

	// Cave window
	eWinBuildCave = 7000000,
	eWinBuildCave_ProduceMonster = 7001000,
	eWinBuildCave_ProduceMonster_1 = 7001001,
	eWinBuildCave_ProduceMonster_2 = 7001002,
	eWinBuildCave_ProduceMonster_3 = 7001003,
	error4 = 7001004,

	// Monster list
	eWinMasterList = 8000000,
	eWinMasterList_Monster = 8001000,
	eWinMasterList_Monster_1 = 8001001,
	eWinMasterList_PutOut = 8002000,
	eWinMasterList_PutOut_1 = 8002001,
	error5 = 8003000,

	// Window to choose heroes
	eWinSelectHero = 9000000,
	eWinSelectHero_Hero = 9001000,

	// Market window
	eWinMarket = 11000000,
	eWinMarket_HightPrice = 11001000,
	eWinMarket_Grid = 11002000,
	eWinMarket_Grid_4 = 11002004,

	// Window of the travelling trader
	eWinBusiness = 12000000,
	eWinBusiness_Win = 12001000,

	// Post station window
	eWinPost = 13000000,
	eWinPost_Grids = 13001000,

	// Opening cartoon
	eWinGameCG = 14000000,
	eWinGameCG_Click = 14001000,

	// Level window
	eWinLevel = 15000000,
	eWinLevel_Condition = 15001000,
	eWinLevel_Condition_1 = 15001001,
	eWinLevel_Condition_2 = 15001002,
	eWinLevel_Condition_3 = 15001003,
	eWinLevel_Condition_4 = 15001004,
	eWinLevel_ConditionReward = 15002000,
	eWinLevel_ConditionReward_1 = 15002001,
	eWinLevel_ConditionReward_2 = 15002002,
	eWinLevel_ConditionReward_3 = 15002003,
	eWinLevel_ConditionReward_4 = 15002004,
	eWinLevel_Upgrade = 15003000,

	// Window for the skills of a store or cave
	eWinStoreSkill = 16000000,
	eWinStoreSkill_Upgrade = 16001000,
	eWinStoreSkill_Upgrade_1 = 16001001,
	eWinStoreSkill_Close = 16002000,

	// Window to unlock a building
	eWinBuildUnlock = 17000000,
	/** Button that unlocks the building. The name is misleading: this is a normal key. */
	error6 = 17001000,
}
