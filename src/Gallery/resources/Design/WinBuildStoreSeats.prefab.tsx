import { FreeRow, type Staff, StaffRow } from "@/Gallery/Design/StoreRow";
import { storeWindow } from "@/Gallery/Design/storeWindow";

const SECOND: Staff = {
	worker: 18,
	name: "青黛",
	quality: 1,
	good: 221,
	wish: 106,
	level: 3,
	price: 71,
	heroes: [7, 17, 3],
	seconds: 2,
	heroCost: "1500",
	cargos: [
		{ state: "sale", count: 1 },
		{ state: "produce", count: 5, seconds: 6 },
		{ state: "lock", count: 1800 },
	],
};

/** The end of the list: a place that has just been bought, and one that the store's level still shuts. */
export default storeWindow({
	title: "炼丹室Lv.7",
	picture: "Images/Map/Build/alchemy",
	progress: [6200, 19000],
	auto: [2, 2],
	rows: [
		<StaffRow staff={SECOND} y={-121} />,
		<FreeRow state="unlock" tip="点击分配更多职员！" y={-467} />,
		<FreeRow state="level" tip="当炼丹室达到10可解锁！" y={-813} />,
	],
});
