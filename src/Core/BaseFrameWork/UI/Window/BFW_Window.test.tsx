import { expect, test } from "vitest";
import { Button } from "@/Components/Button/Button";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { binds } from "@/Engine/Prefab/ViewBinding";
import { BFW } from "../../BFW";
import { BFW_Window } from "./BFW_Window";
import { BFW_WindowBehavior } from "./BFW_WindowBehavior";

@binds("resources/Windows/WinDoor")
class WinDoorBehavior extends BFW_WindowBehavior {
	Button_bell!: Button;
	Button_close!: Button;
}

@BFW.Decorator.RegisterWindow
class WinDoor extends BFW_Window<WinDoorBehavior> {
	protected override mKey = "WinDoor";

	override OnLoad(): void {
		this.onTap(this.Behavior.Button_close, this.close);
	}

	override OnOpen(): void {
		this.onTap(this.Behavior.Button_bell, () => heard.push("bell"));
	}

	override OnRegisterEvent(): void {
		this.onEvent("knock", () => heard.push("knock"));
	}
}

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

const heard: string[] = [];

test("a window listens while it is open, once however often it has opened", async () => {
	const modules = { "/assets/resources/Windows/WinDoor.prefab.tsx": async () => ({ default: door }) };
	const run = new HeadlessRun({}, { art: [], code: {}, modules });
	BFW.Create();
	const open = async () => {
		BFW.UIMgr.Open("WinDoor");
		await run.run(0.1);
	};
	await open();
	await open();
	const { Button_bell, Button_close } = (BFW.UIMgr.GetWindow("WinDoor") as WinDoor).Behavior;
	const callAtTheDoor = () => {
		run.fingers.tap(Button_bell.node);
		BFW.EventMgr.EmitInCurFrame("knock");
		return heard.splice(0);
	};
	expect(callAtTheDoor()).toEqual(["bell", "knock"]);

	run.fingers.tap(Button_close.node);
	await run.run(0.1);
	expect(callAtTheDoor()).toEqual([]);
	await open();
	expect(callAtTheDoor()).toEqual(["bell", "knock"]);
	run.stop();
});
