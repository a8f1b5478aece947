import { BFW_Config } from "@/Core/BaseFrameWork/Config/BFW_Config";
import { busySave } from "../tests/busySave";
import { Town } from "../tests/Town";
import type { Row } from "./Row";

const [MANY, FEW] = [500, 50];
const FRAMES = 300;

/** Measures how much longer a frame takes with ten times as many heroes. */
export default async function measureCrowd(): Promise<Row[]> {
	const town = await Town.open({ save: { ...busySave(21), hero: { heroDic: crowd() } } });
	BFW_Config.Debug.OpenNodePoolDebug = false; // This setting is also off in the released game.
	await town.startScene();
	await town.run(2, 0.1);
	const many = await frameOf(town);
	for (const uid of Object.keys(town.save.hero.heroDic).slice(FEW)) await town.scene.LeaveRestore(Number(uid));
	await town.run(2, 0.1);
	const few = await frameOf(town);

	const peer = { name: `${FEW} heroes`, figure: few };
	return [{ what: `A frame with ${MANY} heroes, without drawing`, figure: many, unit: "ms", peer, atMost: 12 }];
}

/**
 * Returns the time of a frame without drawing, in milliseconds. Slow frames do not count, because other programs may
 * have delayed them.
 */
async function frameOf(town: Town): Promise<number> {
	const times: number[] = [];
	while (times.length < FRAMES) {
		const start = performance.now();
		await town.step();
		times.push(performance.now() - start);
	}
	return times.sort((a, b) => a - b)[FRAMES >> 2];
}

/** Returns `MANY` heroes by their uids. They are copies of the heroes in `busySave`. */
function crowd() {
	const heroes = Object.values(busySave(21).hero?.heroDic ?? {});
	return Object.fromEntries(
		Array.from({ length: MANY }, (_, index) => [index + 1, { ...heroes[index % heroes.length], uid: index + 1 }]),
	);
}
