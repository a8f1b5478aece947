/*
 * Opens, closes and taps two small windows in a headless run, and checks what happens to their
 * listeners. The decorated classes register with the window manager, which loads the inline
 * prefabs through the module table of `beforeAll`. The tests start openings without awaiting them
 * and move time on with `run.run`. Both tests share one run.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { Button } from "@/Components/Button/Button";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { binds } from "@/Engine/Prefab/ViewBinding";
import { BFW } from "../../BFW";
import { BFW_Window } from "./BFW_Window";
import { BFW_WindowBehavior } from "./BFW_WindowBehavior";
import { WindowCommonAction } from "./WindowCommonAction";

@binds("resources/Windows/WinDoor")
class WinDoorBehavior extends BFW_WindowBehavior {
	Button_bell!: Button;
	Button_close!: Button;
}

@BFW.Decorator.RegisterWindow
class WinDoor extends BFW_Window<WinDoorBehavior> {
	protected override mKey = "WinDoor";

	override OnLoad(): void {
		// `OnLoad` runs while the node has no parent, so `runOnClose` ignores this listener and it
		// survives each closing.
		this.onTap(this.Behavior.Button_close, this.close);
	}

	override OnOpen(): void {
		this.onTap(this.Behavior.Button_bell, () => calls.push("bell"));
	}

	override OnRegisterEvent(): void {
		this.onEvent("knock", () => calls.push("knock"));
	}
}

@binds("resources/Windows/WinGate")
class WinGateBehavior extends BFW_WindowBehavior {
	Button_close!: Button;
}

@BFW.Decorator.RegisterWindow
class WinGate extends BFW_Window<WinGateBehavior> {
	protected override mKey = "WinGate";

	override OnOpen(): void {
		// Registered before the open action starts, so a tap during the fade already reaches
		// `close`, which then waits.
		this.onTap(this.Behavior.Button_close, this.close);
	}
}

/**
 * Has no action component, so it opens without animation and 0.1 seconds are enough. The buttons'
 * centres are 200 apart and each is 80 high, so a tap hits only one.
 */
const door = (
	<node name="WinDoor">
		<node name="bell" bind width={80} height={80} y={200}>
			<Button />
		</node>
		<node name="close" bind width={80} height={80}>
			<Button />
		</node>
	</node>
);

/** Prefab of a window that fades in and out. */
const gate = (
	<node name="WinGate">
		<WindowCommonAction />
		<node name="close" bind width={80} height={80}>
			<Button />
		</node>
	</node>
);

const calls: string[] = [];
let run: HeadlessRun;

beforeAll(() => {
	// Each file name must equal the window's `mKey`, because the loader builds the path from it.
	const modules = {
		"/assets/resources/Windows/WinDoor.prefab.tsx": async () => ({ default: door }),
		"/assets/resources/Windows/WinGate.prefab.tsx": async () => ({ default: gate }),
	};
	run = new HeadlessRun({}, { art: [], code: {}, modules });
	BFW.Create();
});

afterAll(() => run.stop());

test("the player closes a window that is still opening: it closes as soon as it is open", async () => {
	BFW.UIMgr.Open("WinGate");
	// Stops inside the fade, which takes 0.3 seconds.
	await run.run(0.1);
	const { Action, Behavior, Node } = BFW.UIMgr.GetWindow("WinGate") as WinGate;
	expect(Action.IsPlaying).toBe(true);

	run.fingers.tap(Behavior.Button_close.node);
	// Leaves ample time for the rest of the opening and the whole closing fade.
	await run.run(2);
	expect(Node.active).toBe(false);
});

test("a window's listeners work only while the window is open, and are called once even after several openings", async () => {
	const open = async () => {
		BFW.UIMgr.Open("WinDoor");
		await run.run(0.1);
	};
	await open();
	// Opens the open window again. If the first listeners stayed, the result would be two bells
	// and two knocks.
	await open();
	const { Button_bell, Button_close } = (BFW.UIMgr.GetWindow("WinDoor") as WinDoor).Behavior;
	const ringAndKnock = () => {
		run.fingers.tap(Button_bell.node);
		BFW.EventMgr.EmitInCurFrame("knock");
		// Empties the list, so that each expectation sees only its own calls.
		return calls.splice(0);
	};
	expect(ringAndKnock()).toEqual(["bell", "knock"]);

	run.fingers.tap(Button_close.node);
	await run.run(0.1);
	expect(ringAndKnock()).toEqual([]);
	await open();
	expect(ringAndKnock()).toEqual(["bell", "knock"]);
});
