import { seeded } from "@/Engine/Headless/seeded";
import { newTown } from "../newTown";
import type { SavePart, Town, TownOptions } from "../Town";
import type { Figures } from "./figuresOf";
import type { Memory, Robot } from "./Robot";

const DAY = 24 * 3600 * 1000;
/** He plays into the next day. */
const EVENING = new Date(2027, 0, 1, 23, 58).getTime();
/** On the first evening and then after so many days he closes the game; else he only turns to something else. */
const CLOSES = 10;
/** What the game notes although nothing is wrong: who queues, a tap on what is moving, and what the platform lacks. */
const NOTES = /排队$|正在播放动画$|^注册|^当前平台不存在/;

/** The robot looks in every evening. Anything wrong in the town ends his days at once. */
export class Visits {
	readonly memory: Memory = { random: seeded(5), pressed: new Map(), missed: new Map(), windows: new Set() };
	/** Of each evening. */
	readonly figures: Figures[] = [];
	private town!: Town;
	private robot!: Robot;

	constructor(private readonly save: SavePart) {}

	async play(days: number, minutes: number): Promise<void> {
		let start: TownOptions | null = { save: this.save };
		for (let day = 0; day < days; day++) {
			const now = EVENING + day * DAY;
			if (start) await this.open({ ...start, now });
			else await this.town.leave(now - this.town.clock.now());

			await this.robot.play(minutes * 60);
			await this.lookRound(day);
			start = day % CLOSES === 0 ? { storage: this.town.storage } : null;
		}
	}

	/** All that the player has. */
	get belongings(): Town["save"] {
		return JSON.parse(JSON.stringify(this.town.save));
	}

	private async open(options: TownOptions): Promise<void> {
		this.town = await newTown(options);
		await this.town.enter();
		const { Robot } = await import("./Robot");
		this.robot = new Robot(this.town, this.memory);
	}

	private async lookRound(day: number): Promise<void> {
		const { town } = this;
		const { CommonHelper } = await import("@/Logics/Commons/CommonHelper");
		const { faultsOf } = await import("../LongRun/faultsOf");
		const { figuresOf } = await import("./figuresOf");
		CommonHelper.CloseAllWindow();
		await town.run(2, 0.1);
		this.figures.push(await figuresOf(town));
		await town.leave(0); // everything is saved then
		const warnings = town.console.texts("warn").filter((text) => !NOTES.test(text));
		const faults = [...warnings, ...faultsOf(town)];
		town.console.lines.length = 0;
		if (faults.length > 0) throw new Error(`On day ${day}:\n${faults.join("\n")}`);
	}
}
