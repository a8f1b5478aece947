/*
 * Builds a sample store window with three staffed rows. STAFF holds the data, each entry becomes
 * one StaffRow, and storeWindow takes the finished rows together with the title, picture and
 * progress.
 */
import { type Staff, StaffRow } from "@/Gallery/Design/StoreRow";
import { storeWindow } from "@/Gallery/Design/storeWindow";

/**
 * The fields of a cargo follow its state: produce and wait carry seconds, sale and lock a count
 * without them, and empty neither.
 */
const STAFF: Staff[] = [
	{
		worker: 13,
		name: "酒翁",
		quality: 4,
		good: 114,
		wish: 101,
		level: 6,
		price: 62,
		heroes: [1, 11, 8, 15, 0],
		seconds: 2,
		heroCost: "1500",
		cargos: [
			{ state: "sale", count: 6, isAuto: true },
			{ state: "produce", count: 8, seconds: 12, isAuto: true },
			{ state: "wait", count: 8, seconds: 18 },
			{ state: "lock", count: 500 },
		],
	},
	{
		worker: 10,
		name: "云朵儿",
		quality: 3,
		canUp: true,
		good: 123,
		wish: 102,
		level: 4,
		price: 74,
		heroes: [12, 14, 0],
		seconds: 3,
		heroCost: "2000",
		cargos: [
			{ state: "sale", count: 3, isAuto: true },
			{ state: "produce", count: 7, seconds: 9 },
			{ state: "wait", count: 7, seconds: 18 },
			{ state: "empty" },
			{ state: "lock", count: 4500 },
		],
	},
	{
		worker: 3,
		name: "铁牛",
		quality: 1,
		good: 131,
		wish: 103,
		level: 2,
		price: 55,
		heroes: [2, 5],
		seconds: 1,
		heroCost: "6000",
		cargos: [{ state: "sale", count: 2 }],
	},
];

/**
 * Rows are 346 apart, so places 0, 1 and 2 land at -169, -515 and -861.
 */
export default storeWindow({
	title: "酒馆Lv.12",
	picture: "Images/Map/Build/tavern",
	progress: [31800, 50000],
	auto: [3, 4],
	hasNewSkill: true,
	rows: STAFF.map((staff, place) => <StaffRow staff={staff} isFirst={place === 0} y={-169 - place * 346} />),
});
