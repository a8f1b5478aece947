import { seeded } from "@/Engine/Headless/seeded";
import { newTown } from "../newTown";
import type { SavePart, Town, TownOptions } from "../Town";
import { DAY } from "../times";
import type { Figures } from "./figuresOf";
import type { Memory, Robot } from "./Robot";

/** Start of the first visit. All visits last until after midnight. */
const EVENING = new Date(2027, 0, 1, 23, 59, 45).getTime();
/** Number of days between two restarts of the game. The first restart comes after the first visit. */
const DAYS_BETWEEN_RESTARTS = 10;
/** Warnings that the game logs although nothing is wrong, for example when a hero queues. */
const HARMLESS_WARNINGS = /排队$|正在播放动画$|^注册|^当前平台不存在/;

/** Lets the robot play a visit every evening. Throws an error if anything is wrong in the town after a visit. */
export class Visits {
	readonly memory: Memory = { random: seeded(5), pressed: new Map(), missed: new Map(), windows: new Set() };
	/** Measurements of the town after each visit, such as the used memory. */
	readonly figures: Figures[] = [];
	private town!: Town;
	private robot!: Robot;

	constructor(private readonly save: SavePart) {}

	async play(days: number, minutes: number): Promise<void> {
		let start: TownOptions | null = { save: this.save };
		for (let day = 0; day < days; day++) {
			const now = EVENING + day * DAY;
			if (start) await this.open({ ...start, now });
			else await this.town.sendToBackground(now - this.town.clock.now());

			await this.robot.play(minutes * 60);
			await this.checkTown(day);
			start = day % DAYS_BETWEEN_RESTARTS === 0 ? { storage: this.town.storage } : null;
		}
	}

	/** Copy of the whole save data. */
	get saveCopy(): Town["save"] {
		return JSON.parse(JSON.stringify(this.town.save));
	}

	private async open(options: TownOptions): Promise<void> {
		this.town = await newTown(options);
		await this.town.enter();
		const { Robot } = await import("./Robot");
		this.robot = new Robot(this.town, this.memory);
	}

	private async checkTown(day: number): Promise<void> {
		const { town } = this;
		const { CommonHelper } = await import("@/Logics/Commons/CommonHelper");
		const { faultsOf } = await import("../LongRun/faultsOf");
		const { figuresOf } = await import("./figuresOf");
		CommonHelper.CloseAllWindow();
		await town.run(2, 0.1);
		this.figures.push(await figuresOf(town));
		await town.sendToBackground(0); // The game saves all changes when it goes to the background.
		const warnings = town.console.texts("warn").filter((text) => !HARMLESS_WARNINGS.test(text));
		const faults = [...warnings, ...faultsOf(town)];
		town.console.lines.length = 0;
		if (faults.length > 0) throw new Error(`Faults on day ${day}:\n${faults.join("\n")}`);
	}
}
