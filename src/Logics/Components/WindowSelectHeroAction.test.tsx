/*
 * Runs the card animations in a headless engine, with two small windows whose prefabs are defined
 * here. A single run opens, closes and reopens the selection window, so each check depends on the
 * time that has passed and on the state left by the steps before it.
 */
import { expect, test } from "vitest";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { WindowSelectHeroAction } from "./WindowSelectHeroAction";

@binds("resources/Windows/WinHud")
class WinHudBehavior extends BFW_WindowBehavior {
	Node_find!: Node;
}

@binds("resources/Windows/WinSelectHero")
class WinSelectHeroBehavior extends BFW_WindowBehavior {
	Layout_HeroContainer!: Layout;
}

@BFW.Decorator.RegisterWindow
class WinHud extends BFW_Window<WinHudBehavior> {
	protected override mKey = "WinHud";
}

@BFW.Decorator.RegisterWindow
class WinSelectHero extends BFW_Window<WinSelectHeroBehavior> {
	protected override mKey = "WinSelectHero";

	get HeroItemList() {
		// The first three cards count as selected, so on closing they leave to the right and the
		// other three to the left.
		return this.Behavior.Layout_HeroContainer.node.children.map((node, index) => ({ Node: node, IsSelect: index < 3 }));
	}
}

const PREFABS = {
	WinHud: (
		<node>
			<node name="find" bind x={100} y={-500} />
		</node>
	),
	WinSelectHero: (
		<node>
			<WindowSelectHeroAction />
			<node name="HeroContainer" bind width={600} height={600} y={80}>
				<Layout kind={LayoutKind.grid} />
				{Array.from({ length: 6 }, () => (
					<node width={200} height={300} />
				))}
			</node>
		</node>
	),
};

test("hero cards fly from the HUD to their places in a second, and later leave to the left and right", async () => {
	const modules = Object.entries(PREFABS).map(([name, plan]) => [
		`/assets/resources/Windows/${name}.prefab.tsx`,
		async () => ({ default: plan }),
	]);
	const run = new HeadlessRun({}, { art: [], code: {}, modules: Object.fromEntries(modules) });
	BFW.Create();
	const { UIMgr } = BFW;
	UIMgr.Open("WinHud");
	UIMgr.Open("WinSelectHero");
	await run.run(0.5);
	const window = UIMgr.GetWindow("WinSelectHero") as unknown as WinSelectHero;
	// The same nodes are checked again after the window is closed and reopened.
	const cards = window.HeroItemList.map((item) => item.Node);
	const places = () => cards.map(({ x, y, scaleX }) => [x, y, scaleX]);
	const { Node_find } = (UIMgr.GetWindow("WinHud") as unknown as WinHud).Behavior;
	// Card 5 waits 0.1 * 5 = 0.5 s, so it alone still has scale 0.
	expect(cards.map((card) => card.scaleX > 0)).toEqual([true, true, true, true, true, false]);
	// Compared in world coordinates, because the card and `Node_find` have different parents.
	expect(toWorld(cards[5], { x: 0, y: 0 })).toEqual(toWorld(Node_find, { x: 0, y: 0 }));

	// The last card lands at 0.5 + 0.5 = 1 s. The window must not count as open at 0.95 s, but
	// must at 1.05 s.
	await run.run(0.45);
	expect(UIMgr.IsOpening("WinSelectHero")).toBe(false);
	await run.run(0.1);
	expect(UIMgr.IsOpening("WinSelectHero")).toBe(true);
	// Three cards of width 200 fill a row of 600, and two rows of height 300 have their centers at
	// 150 and -150.
	const laidOut = [150, -150].flatMap((y) => [-200, 0, 200].map((x) => [x, y, 1]));
	expect(places()).toEqual(laidOut);

	UIMgr.Close("WinSelectHero");
	await run.run(0.55);
	expect(cards.map((card) => card.x)).toEqual([750, 750, 750, -750, -750, -750]);
	// The cards now lie at 750 and -750, so this opening must find their places in the layout
	// again.
	UIMgr.Open("WinSelectHero");
	await run.run(1.1);
	expect(places()).toEqual(laidOut);
	run.stop();
});
