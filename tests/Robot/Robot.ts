import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Node } from "@/Engine/Scene/Node";
import type { Town } from "../Town";
import { buttonsOf } from "./buttonsOf";
import { Finger } from "./Finger";

/** Memory that the robot keeps when the game is closed and opened again. */
export interface Memory {
	random: () => number;
	/** Number of taps on each button, by the name of the button. A double tap counts as one. */
	pressed: Map<string, number>;
	/** Number of times that the robot could not reach a button, by the name of the button. */
	missed: Map<string, number>;
	/** Names of all windows that have been open. */
	windows: Set<string>;
}

const REWARD_BUTTONS = /btn_get|GetAward|btnMoney|compelte|player.level$/i;
/** Buttons that lead to a task, send a carriage away or call heroes. */
const TASK_BUTTONS = /btn_go$|Auto_find$/;
/**
 * Buttons in open windows and floating panels. The HUD and the top bar are excluded, and so are buttons that only close
 * a window or show information.
 */
const WINDOW_BUTTONS = /(UIRoot|FloatingMask)(?!.*(WinHud|WinTop|close|btn_info))/i;

/** Longest phone call, in milliseconds. The game is in the background during a phone call. */
const LONGEST_CALL = 20 * 60 * 1000;

/** Player who does not know the game. Taps buttons at random, and prefers buttons that were rarely tapped before. */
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
			const chance = this.memory.random();
			if (chance < 0.01) end += await this.answerCall();
			else if (chance < 0.5) await this.tapAny();
			else await this.doTask();
		}
	}

	private async answerCall(): Promise<number> {
		const time = Math.floor(this.memory.random() * LONGEST_CALL);
		await this.town.sendToBackground(time);
		return time;
	}

	/**
	 * Taps one of the `REWARD_BUTTONS`. If this is not possible, taps one of the `TASK_BUTTONS`, and then some buttons in
	 * the open windows.
	 */
	private async doTask(): Promise<void> {
		if ((await this.tapAny(REWARD_BUTTONS)) || !(await this.tapAny(TASK_BUTTONS))) return;
		for (let i = 0; i < 5; i++) await this.tapAny(WINDOW_BUTTONS);
	}

	/**
	 * Taps one of the buttons whose names match `kind`. Returns false if the robot could not reach any button that it
	 * tried.
	 */
	private async tapAny(kind = /./): Promise<boolean> {
		const buttons = buttonsOf()
			.filter(([name]) => kind.test(name))
			.map(([name, node]) => ({ name, node, rank: this.rankOf(name) }))
			.sort((a, b) => b.rank - a.rank);
		for (const { name, node } of buttons.slice(0, 8)) if (await this.tap(name, node)) return true;
		await this.town.step(0.1);
		return false;
	}

	/**
	 * Returns a random rank for a button. The robot first tries the button with the highest rank. Buttons that were often
	 * tried before usually get a low rank.
	 */
	private rankOf(name: string): number {
		const { random, pressed, missed } = this.memory;
		return random() / (1 + (pressed.get(name) ?? 0) + (missed.get(name) ?? 0));
	}

	private async tap(name: string, node: Node): Promise<boolean> {
		const isDoubleTap = this.memory.random() < 0.1;
		const isPressed = await this.finger.tap(node, isDoubleTap ? 2 : 1);
		const counts = isPressed ? this.memory.pressed : this.memory.missed;
		counts.set(name, (counts.get(name) ?? 0) + 1);
		return isPressed;
	}
}
