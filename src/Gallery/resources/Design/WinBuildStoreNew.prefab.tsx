/*
 * Builds the store window for a store with one staffed row and, under it, a free row that shows a
 * cost.
 */
import { FreeRow, type Staff, StaffRow } from "@/Gallery/Design/StoreRow";
import { storeWindow } from "@/Gallery/Design/storeWindow";

const FIRST: Staff = {
	worker: 1,
	name: "阿福",
	quality: 1,
	good: 111,
	wish: 101,
	level: 1,
	price: 20,
	heroes: [1, 0],
	seconds: 3,
	heroCost: "150",
	cargos: [
		{ state: "sale", count: 4 },
		{ state: "empty", hasFinger: true },
		{ state: "lock", count: 100 },
	],
};

/**
 * The free row is placed by hand at -515, which is 346 below the staffed one.
 */
export default storeWindow({
	title: "酒馆Lv.3",
	picture: "Images/Map/Build/tavern",
	progress: [250, 1600],
	auto: [0, 0],
	rows: [
		<StaffRow staff={FIRST} isFirst y={-169} />,
		<FreeRow state="wait" cost="500" tip="增加职员可以同时制作不同的物品哦~" y={-515} />,
	],
});
