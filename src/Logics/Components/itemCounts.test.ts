/*
 * Checks how a shown item count and the color of a price follow the player's gold in a running
 * town. One town serves all tests, so each test gets its own node and label, and the gold goes
 * back to 100. `setGold` writes the save data first and then emits the events that make the
 * components on the node update. Price tests therefore set the label's text before they call it.
 */
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { afterEach, beforeAll, beforeEach, describe, expect, test } from "vitest";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { EnumItemType } from "../Defines/EnumItemType";
import { EnumItemValueType } from "./EnumItemValueType";
import type { ItemValueComponent } from "./ItemValueComponent";
import type { NumberColor } from "./NumberColor";

const GOLD = EnumItemType.eGold;
const [WHITE, RED] = [0xffffff, 0xe53838];

let town: Town;
let node: Node;
let label: Label;
let texts: string[];
let addCounter: (fields?: Partial<ItemValueComponent>) => ItemValueComponent;
let addPrice: () => NumberColor;
/** Changes the player's gold and informs the components. `isForced` imitates `C_Global.UpdateMoney`. */
let setGold: (value: number, isForced?: boolean) => void;

beforeAll(async () => {
	town = await newTown();
});

beforeEach(async () => {
	// These modules are loaded after `newTown` has run. The imports at the top take only types
	// from them.
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { engine } = await import("@/Engine/Running");
	const { Node } = await import("@/Engine/Scene/Node");
	const { Label } = await import("@/Engine/Text/Label");
	const { ItemValueComponent } = await import("./ItemValueComponent");
	const { NumberColor } = await import("./NumberColor");
	node = new Node("node");
	node.setParent(engine.scene.canvas);
	label = node.addComponent(Label);
	texts = [];
	addCounter = (fields = {}) =>
		node.addComponent(ItemValueComponent, (one) => {
			Object.assign(one, { key: GOLD, label, ...fields });
			const { SetString } = one;
			// Wraps the method on this one component, so that `texts` also gets the values between
			// the old and the new count.
			one.SetString = (value) => {
				SetString.call(one, value);
				texts.push(label.text);
			};
		});
	addPrice = () => node.addComponent(NumberColor);
	setGold = (value, isForced = false) => {
		town.save.global.itemDict[GOLD] = value;
		BFW.EventMgr.EmitInCurFrame(`eItemChange_${GOLD}`, isForced);
		BFW.EventMgr.EmitInCurFrame("eItemChange_");
	};
	setGold(100);
});

// The canvas outlives the test, so the node must be removed from the shared town.
afterEach(() => node.destroy());

describe("a count", () => {
	test("rolls to a new value in twenty steps, but shows a small change immediately", async () => {
		let ends = 0;
		addCounter({ isAnim: true }).SetAnimCallBack(() => ends++);
		setGold(105);
		expect([label.text, ends]).toEqual(["105", 0]);
		texts = [];
		setGold(111);
		await town.run(1);
		// The count grows by 6 / 20 = 0.3 per step and is rounded down: 105.3, 105.6 and 105.9
		// show 105, then 106.2 and 106.5 show 106.
		expect(texts.slice(0, 5)).toEqual(["105", "105", "105", "106", "106"]);
		expect([texts.length, label.text, ends]).toEqual([21, "111", 1]);

		setGold(200);
		await town.run(0.4);
		setGold(203); // The label has not reached 200 yet.
		await town.run(1);
		expect(label.text).toBe("203");
	});

	test("on a progress bar: a new level first fills the bar, then the bar starts again from empty", async () => {
		setGold(90);
		const ends: string[] = [];
		addCounter({ isAnim: true, type: EnumItemValueType.progress, maxValue: 100 }).SetAnimCallBack(() =>
			ends.push(label.text),
		);
		texts = [];
		setGold(20);
		await town.run(1.2);
		expect(texts.slice(0, 2)).toEqual(["91/100", "92/100"]);
		// The first callback comes at the end of the filling, when the label has run past the
		// maximum to 105. The second comes at the new count.
		expect(ends).toEqual(["105/100", "20/100"]);
	});

	test("with `atOnce` off: shows a decrease immediately, and an increase after a forced refresh", () => {
		addCounter({ atOnce: false });
		setGold(150);
		expect(label.text).toBe("100");
		// The count is still 150. Only the flag of the event makes the label catch up.
		setGold(150, true);
		expect(label.text).toBe("150");
		setGold(30);
		expect(label.text).toBe("30");
	});

	test("shows another item after `RegisterKey`", () => {
		town.save.global.itemDict[EnumItemType.eDiamond] = 7;
		const shown = addCounter();
		shown.RegisterKey(EnumItemType.eDiamond);
		// The component follows the diamonds now, so a change of the gold must leave the 7.
		setGold(5);
		expect(label.text).toBe("7");
		shown.RegisterKey(GOLD);
		shown.SetMaxVal(50);
		expect(label.text).toBe("5");
	});
});

// 万 stands for 10,000 and 亿 for 100,000,000, so 1.5万 is 15,000 and 14,999 gold is one too little.
// A price of 0 or 免费 (free) leaves the color alone.
test.each([
	{ text: "100", gold: 99, name: "red", color: RED },
	{ text: "100", gold: 100, name: "white", color: WHITE },
	{ text: "1.5万", gold: 14_999, name: "red", color: RED },
	{ text: "1.5万", gold: 15_000, name: "white", color: WHITE },
	{ text: "1亿", gold: 99_999_999, name: "red", color: RED },
	{ text: "0", gold: 0, name: "unchanged", color: 0x123456 },
	{ text: "免费", gold: 0, name: "unchanged", color: 0x123456 },
])("a price of $text for a player with $gold gold: the color is $name", async ({ text, gold, color }) => {
	// This is neither red nor white, so an untouched color differs from both results.
	node.color = 0x123456;
	addPrice();
	label.text = text;
	setGold(gold);
	expect(node.color).toBe(color);
});

test("`nd_enough` is visible only while the player can pay the price", async () => {
	const { Node } = await import("@/Engine/Scene/Node");
	const enough = new Node("enough");
	addPrice().nd_enough = enough;
	label.text = "100";
	const seen = [99, 100, 99].map((gold) => {
		setGold(gold);
		return enough.active;
	});
	expect(seen).toEqual([false, true, false]);
});
