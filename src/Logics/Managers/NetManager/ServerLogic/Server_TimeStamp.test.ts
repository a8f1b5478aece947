/*
 * Runs the game clock past midnight in a simulated town and checks who hears of it and when. Each
 * case starts a town at a given time, lets time pass by play, absence or a jump, then compares the
 * clock and the announcements heard. The listeners must be registered before time passes, or an
 * announcement would be missed.
 */
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { HOUR } from "@tests/times";
import { describe, expect, test } from "vitest";

/**
 * Months count from 0, so 4 is May. The result is in milliseconds of local time.
 */
const at = (day: number, hour: number, minute = 0, second = 0) =>
	new Date(2027, 4, day, hour, minute, second).getTime();

async function synchronise(): Promise<void> {
	const { Managers } = await import("@/Logics/Managers/Managers");
	await Managers.NetMgr.RemoteSyncTimeStamp();
}

interface Night {
	why: string;
	start: number;
	pass: (town: Town) => Promise<void>;
	end: number;
	/** Game clock time at which midnight must be announced. Missing if no announcement is expected. */
	announced?: number;
}

describe("midnight", () => {
	test.each<Night>([
		{
			why: "is announced once during play",
			start: at(1, 23, 59),
			pass: (town) => town.run(120, 1),
			end: at(2, 0, 1),
			announced: at(2, 0, 0, 0),
		},
		{
			why: "is not announced after a night away",
			start: at(1, 22),
			// The last check comes almost two hours before midnight. That is far more than 30
			// seconds, so this midnight is skipped.
			pass: async (town) => {
				await town.run(10, 1);
				await town.sendToBackground(11 * HOUR);
				await synchronise();
				await town.run(10, 1);
			},
			end: at(2, 9, 0, 20),
		},
		{
			why: "is announced when the player is back",
			start: at(1, 23, 59, 30),
			// The last check is at 23:59:45, 15 seconds before midnight, so the midnight still
			// counts. The first check after the return is one second into play, at 0:59:46.
			pass: async (town) => {
				await town.run(15, 1);
				await town.sendToBackground(HOUR);
				await synchronise();
				await town.run(10, 1);
			},
			end: at(2, 0, 59, 55),
			announced: at(2, 0, 59, 46),
		},
		{
			why: "is not announced if the device slept",
			start: at(1, 22),
			// The eleven hours arrive as one single update, whose length is in seconds. There is
			// no synchronisation here.
			pass: async (town) => {
				await town.run(10, 1);
				await town.step((11 * HOUR) / 1000);
				await town.run(10, 1);
			},
			end: at(2, 9, 0, 20),
		},
		{
			why: "is not announced if time goes back",
			start: at(2, 23, 59, 30),
			// The clock falls from 23:59:45 on day 2 to the same time on day 1, so the next
			// midnight is never reached.
			pass: async (town) => {
				await town.run(15, 1);
				town.clock.shift(-24 * HOUR);
				await synchronise();
				await town.run(10, 1);
			},
			end: at(1, 23, 59, 55),
		},
	])("$why", async ({ start, pass, end, announced }) => {
		const town = await newTown({ now: start });
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		const { NetData } = await import("../NetData");
		const { SimulationServerCore } = await import("../SimulationServerCore");
		const { EnumServerMsg } = await import("./EnumServerMsg");
		const heard: [who: string, time: number][] = [];
		// Records the clock at the moment of the call, so a late announcement shows up as a wrong
		// time.
		const hear = (who: string) => () => heard.push([who, NetData.TimeStamp]);
		SimulationServerCore.ListenFromServer(EnumServerMsg.eClockZero, hear("server"), town as never);
		BFW.EventMgr.On("ClockZero", hear("client"));

		await pass(town);
		// Proves that the clock really moved as planned. Otherwise an empty list of announcements
		// would prove little.
		expect(NetData.TimeStamp).toBe(end);
		// The comparison is exact: a second announcement fails the test, and so does the client
		// hearing it before the server logics.
		expect(heard).toEqual(
			announced
				? [
						["server", announced],
						["client", announced],
					]
				: [],
		);
	});
});
