/*
 * Maps the names of button nodes to toasts and shows the matching one on a touch. All boards share
 * one message manager, which gets its prefab for centre messages when the module loads. A board
 * adds its listeners only after the JSON data is ready.
 */
import { Button } from "@/Components/Button/Button";
import { JsonReader } from "@/Datas/JsonReader";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { Item } from "@/Logics/Commons/Item";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { FlutterMessageManager } from "@/Logics/Managers/FlutterMessageManager/FlutterMessageManager";

const toasts = new FlutterMessageManager();
toasts.SetCenterMsgPrefabUrl(EnumPrefabUrl.eCenterFlutterMsg);

const SHOW: Record<string, (button: Node) => void> = {
	message: () => toasts.ShowOneInCenter("英雄数量已满"),
	rewards: () =>
		toasts.ShowSequenceRewardItem([new Item(2, 1200), new Item(1, 20), new Item(101, 5), new Item(4007, 3)]),
	cost: (button) => {
		// The button's own origin in world coordinates, so the toast appears at the button that
		// was touched.
		const place = toWorld(button, { x: 0, y: 0 });
		toasts.ShowOneInCustom('<img src="item_icon_2"/> - 300', place, EnumPrefabUrl.eReduceTip);
	},
	task: () => toasts.ShowOneInCenter("", EnumPrefabUrl.eNoviceTaskDoneTip),
	chest: () => toasts.ShowOneInCenter("3,宝箱任务完成啦！", EnumPrefabUrl.eBoxTaskDoneTip),
};

/** Lets the buttons inside its node show toasts. Each button has the name of its entry in `SHOW`. */
export class ToastBoard extends Component {
	override async start(): Promise<void> {
		await JsonReader.Init();
		for (const { node } of this.node.getComponentsInChildren(Button)) {
			// The name is looked up at the touch, so it must be a key of `SHOW` by then.
			node.on("touch-end", () => SHOW[node.name](node));
		}
	}
}
