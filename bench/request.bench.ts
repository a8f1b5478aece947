import { EnumHttpUrl } from "@/Datas/TableConfig";
import { grownSave } from "../tests/grownSave";
import { Town } from "../tests/Town";
import type { Row } from "./Row";
import { medianOf } from "./timeOf";

const CALLS = 1000;

/** Measures how long requests take when the save data is very large. */
export default async function measureRequests(): Promise<Row[]> {
	const town = await Town.open({ save: grownSave() });
	const [hero] = Object.values(town.save.hero.heroDic);
	const size = `${Math.round(JSON.stringify(town.save).length / 1000)} KB`;
	const changeHero = () => {
		hero.curTargetIndex++;
		return town.request(EnumHttpUrl.eSetting);
	};
	return [
		await measure(`A request on a save of ${size} that changes the purse`, town, () =>
			town.request(EnumHttpUrl.eAdGold, 1),
		),
		await measure(`A request on a save of ${size} that changes a hero`, town, changeHero),
	];
}

/** Measures the request and `JSON.stringify` in turns, so that slow moments of the machine affect both. */
async function measure(what: string, town: Town, request: () => Promise<unknown>): Promise<Row> {
	const times: number[] = [];
	const peerTimes: number[] = [];
	for (let i = 0; i < CALLS; i++) {
		const start = performance.now();
		await request();
		const middle = performance.now();
		JSON.stringify(town.save);
		times.push(middle - start);
		peerTimes.push(performance.now() - middle);
	}
	const peer = { name: "writing the save as text", figure: medianOf(peerTimes) };
	return { what, figure: medianOf(times), unit: "ms", peer, atMost: 0.6 };
}
