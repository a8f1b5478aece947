import { Widget } from "@/Engine/Layout/Widget";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import type { AdHandler } from "./adWithHandlersIn";
import { SDKSimulationVideoADView } from "./SDKSimulationVideoADView";

/** Pixels of a 4 × 4 texture in half-transparent black. The game stays visible behind the ad. */
const SHADE = new Uint8Array(Array.from({ length: 4 * 4 }, () => [0, 0, 0, 150]).flat());

/** Simulated video ad: covers the whole screen and counts down for two seconds. */
export class SDKSimulationVideoAD {
	static BeginAdEvent: AdHandler = null;
	static FinishAdEvent: AdHandler = null;
	static CloseAdEvent: AdHandler = null;
	static ClickAdEvent: AdHandler = null;
	private static sVideoAd: SDKSimulationVideoADView | null = null;

	static ShowVideoAD(): void {
		const present = SDKSimulationVideoAD.sVideoAd;
		const view = present?.isValid ? present : SDKSimulationVideoAD.CreateADNode();
		SDKSimulationVideoAD.sVideoAd = view;
		view.node.active = true;
	}

	/** Creates the overlay and adds it to the canvas. This already begins the ad. */
	private static CreateADNode(): SDKSimulationVideoADView {
		const node = new Node("AD");
		node.addComponent(Sprite).picture = new Picture(new Texture(4, 4, SHADE));
		node.addComponent(Widget).cover();
		addText(node, "Label", "模拟广告");
		const close = addText(node, "Close", "关闭");
		close.setPosition(275.16, 579.475);
		close.addComponent(InputBlocker);

		const view = node.addComponent(SDKSimulationVideoADView);
		view.events = SDKSimulationVideoAD;
		node.setParent(engine.scene.canvas);
		return view;
	}
}

function addText(parent: Node, name: string, text: string): Node {
	const node = new Node(name);
	node.addComponent(Label, (label) => Object.assign(label, { text, fontSize: 40 }));
	node.setParent(parent);
	return node;
}
