import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";
import { HUD_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import { POWER } from "../ids";
import type { Town } from "../Town";
import { buttonsOf } from "./buttonsOf";
import { Finger } from "./Finger";

/** Number of taps on a red point after which the player gives up, if none of the red points has given a reward. */
const MOST_TAPS = 2;

/** Player who taps only buttons with red points. */
export class RedPoints {
	private readonly finger: Finger;
	/** Number of taps on each red point since the last reward, by the path of the red point. */
	private readonly taps = new Map<string, number>();

	constructor(private readonly town: Town) {
		this.finger = new Finger(town);
	}

	/** Taps red points until they give no more rewards. Returns the paths of the red points that are left. */
	async follow(): Promise<string[]> {
		do await this.town.run(1, 0.1);
		while ((await this.tapOne()) || closeWindow());
		return redPoints().map(({ path }) => path);
	}

	/** Taps a red point in the front window. Returns false if all of them have been tapped without success. */
	private async tapOne(): Promise<boolean> {
		const window = frontWindow() ?? "";
		const tapsOn = ({ path }: Node) => this.taps.get(path) ?? 0;
		const marks = redPoints().filter((mark) => mark.path.includes(window) && tapsOn(mark) < MOST_TAPS);
		for (const mark of marks.sort((one, other) => tapsOn(one) - tapsOn(other))) {
			const { items } = this;
			this.taps.set(mark.path, tapsOn(mark) + 1);
			if (!(await this.finger.tap(buttonOf(mark)))) continue;
			await this.town.run(1, 0.1);
			if (this.items !== items) this.taps.clear();
			return true;
		}
		return false;
	}

	/** The player's items as a text. Contains no power, because power grows by itself. */
	private get items(): string {
		return JSON.stringify({ ...this.town.save.global.itemDict, [POWER]: 0 });
	}
}

function redPoints(): Node[] {
	const sprites = engine.scene.canvas.getComponentsInChildren(Sprite);
	const marks = sprites.filter(({ picture }) => picture?.path.endsWith("/red_point"));
	return marks.map(({ node }) => node).filter(({ isLive }) => isLive);
}

/** Returns the button that a red point marks: the nearest button in the smallest node that contains both. */
function buttonOf(mark: Node): Node {
	const buttons = buttonsOf().map(([, node]) => node);
	for (let outer = mark.parent; outer; outer = outer.parent) {
		const near = buttons.filter((button) => button.isWithin(outer));
		if (near.length > 0) return near.sort((one, other) => distance(one, mark) - distance(other, mark))[0];
	}
	return mark;
}

function distance(one: Node, other: Node): number {
	const [a, b] = [one, other].map(boxInWorld);
	return Math.hypot(a.x + a.width / 2 - b.x - b.width / 2, a.y + a.height / 2 - b.y - b.height / 2);
}

function frontWindow(): string | undefined {
	return BFW.UIMgr.GetOpeningWindowKeyList().findLast((key) => !HUD_WINDOWS.includes(key));
}

/** Closes the front window. Returns false if there is none. */
function closeWindow(): boolean {
	const window = frontWindow();
	if (window) BFW.UIMgr.Close(window);
	return window !== undefined;
}
