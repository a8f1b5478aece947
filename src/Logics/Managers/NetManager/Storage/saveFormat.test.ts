/*
 * Compares the JSON text of newly created records with fixed texts, to catch changes in the format
 * of saved games. Each entry of `TEXTS` pairs a record with its text, and `test.each` turns each
 * pair into a test of its own. The records are created while this module loads, before a test
 * runs, and no tables are loaded here. The classes listed must therefore work without table data.
 * A class that is not in the list is not checked by itself, only as part of a listed record that
 * contains it.
 */
import { expect, test } from "vitest";
import * as Net from "../NetDataStructure";
import * as Activity from "../NetReqResDataActivityStucture";
import { StorageData_BuildCave_Data } from "../NetReqResDataCaveStucture";
import { StorageData_DailyTask } from "../NetReqResDataDailyTaskStucture";
import { StorageData_NoviceTask } from "../NetReqResDataNoviceTaskStucture";
import { StorageData_SevenDayTask } from "../NetReqResDataSevenDayTaskStucture";
import { StorageData_BuildStore_Data } from "../NetReqResDataStoreStucture";
import { StorageData_TaskBox } from "../NetReqResDataTaskBoxStucture";
import { StorageData_Task_Data } from "../NetReqResDataTaskStucture";

/**
 * New records with the JSON texts in which the game stores them. If a field is renamed, its values in existing saved
 * games are lost.
 */
const TEXTS: [record: object, text: string][] = [
	[
		new Net.StorageData_Global(),
		`{"playerName":"","playerLevel":1,"itemDict":{"1":20,"2":200,"3":0,"4":0,"5":0},"lastPowerTime":0,"lastLoginTime":0,"powerAdCount":0,"offfilneTimeNum":0}`,
	],
	[
		new Net.StorageData_Hero_Info(),
		`{"uid":0,"tid":0,"lv":0,"lastTargetBuildingTid":0,"curTargetBuildingTid":0,"curBuildTid":0,"needTargetList":[],"curTargetIndex":-1}`,
	],
	[
		new Net.StorageData_Hero_TargetInfo(),
		`{"uid":0,"tid":0,"needCount":0,"hasCount":0,"finishOrder":0,"isAdditional":0}`,
	],
	[new Net.StorageData_Monster_Info(), `{"tid":0,"fieldCount":0,"freeCount":0}`],
	[
		new StorageData_BuildStore_Data(),
		`{"staffs":[],"heros":[],"heroTargetIds":[],"heroTargetCounts":[],"heroUuids":[],"cargoCounts":[],"cargoTimeStamps":[],"isAutos":[],"level":1,"exp":0,"profit":0}`,
	],
	[
		new StorageData_BuildCave_Data(),
		`{"staffs":[],"monsterCounts":[],"monsterTimeStamps":[],"monsterIds":[],"isAutos":[],"level":1,"exp":0}`,
	],
	[new Net.StorageData_Worker(), `{"hasReward":true,"storeId":0,"lv":0,"exp":0,"skillLvs":[]}`],
	[new Net.StorageData_BuildSkill(), `{"skillDict":{}}`],
	[
		new Net.StorageData_Market(),
		`{"gridList":[],"highPrice":{"highPriceSpoilsTidList":[],"highPriceFinishTimeStamp":0}}`,
	],
	[new Net.StorageData_Market_GridInfo(), `{"spoilsTid":0,"spoilsCount":0}`],
	[new Net.StorageData_Business(), `{"leaveTime":0,"comeInTime":0,"needSpoils":[]}`],
	[new Net.StorageDate_BusinessSpoils(1001, 3, 1.5), `{"itemId":1001,"needCount":3,"rate":1.5}`],
	[
		Object.assign(new Net.StorageData_PostCarriage(), { carriageTid: 1 }),
		`{"needSpoils":[],"cityId":0,"finishTime":0,"isLock":false,"carriageTid":1}`,
	],
	[new Net.StorageData_PostSpoils(1001, 3), `{"itemId":1001,"needCount":3,"hasCount":0}`],
	[
		new StorageData_Task_Data(),
		`{"ids":[],"isCompletes":[],"values":[],"totals":[],"timeStamp":null,"isTimeTask":false}`,
	],
	[
		new StorageData_TaskBox(),
		`{"taskId":null,"isReport":false,"timeStamps":[],"boxId":[],"unlockTime":[],"goblinCount":1,"isUnlockAdditionalSeat":false,"freeResetBoxTaskCount":0,"nearResetTaskTimeStamp":0,"lockSeatCount":3}`,
	],
	[
		new StorageData_DailyTask(),
		`{"activityIds":[],"isGetActivityReward":[],"taskIds":[],"isGetTaskReward":[],"activityPoint":0}`,
	],
	[new StorageData_NoviceTask(), `{"taskId":null,"isAllDone":false}`],
	[
		new StorageData_SevenDayTask(),
		`{"ids":[],"isGetAwards":[],"isGetDayAwards":[],"preLoginTime":null,"curLoginTime":null,"index":null,"startTime":null}`,
	],
	[new Activity.StorageData_Activity(), `{"isOpen":true,"list":{}}`],
	[new Activity.StorageData_ActivityDetail(), `{"startTime":0,"closeTime":0,"isClose":false,"isOpen":false}`],
	[new Activity.StorageData_ActivityFirstCharge(), `{"isCharge":false,"isGet":false}`],
	[new Activity.StorageData_ActivityLimitTimeGift(), `{"isShowRedPoint":false,"index":0,"timeStamp":0}`],
	[
		new Net.StorageData_RechargeCard(),
		`{"monthCardDay":0,"weekCardDay":0,"monthCardTime":0,"weekCardTime":0,"hasLevelCard":false,"levelIndex":[],"month_ad_count":0,"week_ad_count":0}`,
	],
	[
		new Net.StorageData_Shop(),
		`{"rechargeIds":[],"adChest":[{"id":1,"openTime":0},{"id":2,"openTime":0},{"id":3,"openTime":0}],"freeChest":{"id":1,"openTime":0},"diamondChest":[1,2]}`,
	],
	[new Net.StorageData_Setting(), `{"music":1,"sound":1,"isPushChest":true,"isPushPower":true,"language":0}`],
	[new Net.StorageData_Guide(), `{"curMainGuideId":0,"curRecordMainGuideIdList":[],"curRecordSubGuideIdList":[]}`],
	[new Net.ServerUserData("", false, 5), `{"uid":"","isNewPlayer":false,"registerTimeStamp":5}`],
];

// The test name comes from the record's class, so a failure shows which format changed. Two
// entries of the same class would get the same name. Entries share no state, so their order does
// not matter, and a new saved class needs only one more pair in `TEXTS`.
test.each(TEXTS.map(([record, text]) => ({ record, text, name: record.constructor.name })))(
	"the save format of $name has not changed",
	({ record, text }) => {
		// Compares text, not objects, so the order of the fields and their default values count as
		// well as their names. A new field also fails until its text is added. `JSON.stringify`
		// leaves out undefined fields: a default changed from null to undefined would remove the
		// key. For the same reason `carriageTid`, which is only declared in its class, has to be
		// assigned before the record is compared.
		expect(JSON.stringify(record)).toBe(text);
	},
);
