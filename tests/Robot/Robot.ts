import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Node } from "@/Engine/Scene/Node";
import type { Town } from "../Town";
import { buttonsOf } from "./buttonsOf";
import { Finger } from "./Finger";

/** What he keeps in mind from one start of the game to the next. */
export interface Memory {
	random: () => number;
	/** How often he pressed each button. */
	pressed: Map<string, number>;
	/** How often he wanted to press one, and couldn't. */
	missed: Map<string, number>;
	/** Those that have been open. */
	windows: Set<string>;
}

const REWARDS = /btn_get|GetAward|btnMoney|compelte|player.level$/i;
/** To where a task is done, or the bell. */
const WAYS = /btn_go$|Auto_find$/;
/** Whatever is done in the window that is open. */
const WORK = /(UIRoot|FloatingMask)(?!.*(WinHud|WinTop|close|btn_info))/i;

/** Somebody rings, and the game has to wait. */
const LONGEST_CALL = 20 * 60 * 1000;

/** A player who knows nothing: now he presses what he hasn't pressed yet, now he does what a task asks for. Now and then he is hasty. */
export class Robot {
	private readonly finger: Finger;

	constructor(
		private readonly town: Town,
		private readonly memory: Memory,
	) {
		this.finger = new Finger(town);
		for (const key of BFW.UIMgr.GetOpeningWindowKeyList()) memory.windows.add(key);
		BFW.UIMgr.RegisterAfterOpenWindowEvent((key) => memory.windows.add(key));
	}

	async play(seconds: number): Promise<void> {
		const { clock } = this.town;
		for (let end = clock.ticks() + seconds * 1000; clock.ticks() < end; ) {
			const mood = this.memory.random();
			if (mood < 0.01) end += await this.answerCall();
			else if (mood < 0.5) await this.press();
			else await this.follow();
		}
	}

	private async answerCall(): Promise<number> {
		const time = Math.floor(this.memory.random() * LONGEST_CALL);
		await this.town.leave(time);
		return time;
	}

	/** Takes what he has earned, else goes where a task leads and does what there is to do. */
	private async follow(): Promise<void> {
		if ((await this.press(REWARDS)) || !(await this.press(WAYS))) return;
		for (let i = 0; i < 5; i++) await this.press(WORK);
	}

	/** One of these buttons, if there is one that can be reached. */
	private async press(kind = /./): Promise<boolean> {
		const buttons = buttonsOf()
			.filter(([name]) => kind.test(name))
			.map(([name, node]) => ({ name, node, wish: this.wishFor(name) }))
			.sort((a, b) => b.wish - a.wish);
		for (const { name, node } of buttons.slice(0, 8)) if (await this.tap(name, node)) return true;
		await this.town.step(0.1);
		return false;
	}

	/** What he has pressed often has lost its charm. */
	private wishFor(name: string): number {
		const { random, pressed, missed } = this.memory;
		return random() / (1 + (pressed.get(name) ?? 0) + (missed.get(name) ?? 0));
	}

	private async tap(name: string, node: Node): Promise<boolean> {
		const isHasty = this.memory.random() < 0.1;
		const isPressed = await this.finger.tap(node, isHasty ? 2 : 1);
		const counts = isPressed ? this.memory.pressed : this.memory.missed;
		counts.set(name, (counts.get(name) ?? 0) + 1);
		return isPressed;
	}
}
