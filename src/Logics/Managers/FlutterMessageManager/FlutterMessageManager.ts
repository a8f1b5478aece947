import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { toLocal, toWorld } from "@/Engine/Scene/Space";
import type { Item } from "../../Commons/Item";
import { EnumAudioUrl } from "../../Defines/EnumAudioUrl";
import { ABS_FlutterMessage } from "./ABS_FlutterMessage";
import { ItemPictureLoader } from "./ItemPictureLoader";

/** Vertical distance between the toasts of one list of rewards, in design units. */
const LINE_DISTANCE = 50;

/** Shows toasts: short messages that disappear by themselves. */
export class FlutterMessageManager {
	private mFlutterRoot: Node | null = null;
	private mCenterPrefabUrl = "";
	private mPosPrefabUrl = "";
	private readonly mPictureLoader = new ItemPictureLoader();
	/** Latest toast in the middle of the screen. Null if there is none. */
	private mCenterMessage: ABS_FlutterMessage | null = null;

	/** Parent node of most toasts, in front of windows and floating panels. */
	get FlutterRoot(): Node {
		if (this.mFlutterRoot) return this.mFlutterRoot;

		const root = new Node("[FlutterRoot]");
		root.order = 1; // in front of nodes that are added to the canvas later
		root.setParent(engine.scene.canvas);
		this.mFlutterRoot = root;
		return root;
	}

	/** Sets the standard prefab for toasts in the middle of the screen. */
	SetCenterMsgPrefabUrl(url: string): void {
		this.mCenterPrefabUrl = url;
	}

	/** Sets the standard prefab for the toasts of `ShowOneInPos`. */
	SetPosMsgPrefabUrl(url: string): void {
		this.mPosPrefabUrl = url;
	}

	/** Shows a toast in the middle of the screen. If `prefabUrl` is empty, also plays a sound. */
	ShowOneInCenter(text: string, prefabUrl = ""): void {
		if (!prefabUrl) BFW.AudioMgr.PlayEffect(EnumAudioUrl.eTip);
		this.ShowOneInCustom(text, null, prefabUrl || this.mCenterPrefabUrl);
	}

	ShowOneInPos(text: string, worldPosition: Point, prefabUrl = ""): void {
		this.ShowOneInCustom(text, worldPosition, prefabUrl || this.mPosPrefabUrl);
	}

	/** Shows a toast at `worldPosition` or at the origin of `parent`. Resolves when the toast has disappeared. */
	async ShowOneInCustom(
		text: string,
		worldPosition: Point | null | undefined,
		prefabUrl: string,
		parent: Node = this.FlutterRoot,
	): Promise<void> {
		if (!prefabUrl) {
			engine.platform.console.error("未设置飘字的预设Url");
			return;
		}
		const [node] = await Promise.all([BFW.NodePoolMgr.Allot(prefabUrl, true), this.mPictureLoader.LoadFor(text)]);
		const message = node?.getComponent(ABS_FlutterMessage);
		if (node && message) {
			node.setParent(parent);
			const { x, y } = worldPosition ? toLocal(parent, worldPosition) : { x: 0, y: 0 };
			node.setPosition(x, y);
			if (!worldPosition && parent === this.FlutterRoot) this.replaceCenterMessage(message);
			await message.Show(text);
			if (this.mCenterMessage === message) this.mCenterMessage = null;
		}
		BFW.NodePoolMgr.Recycle(node);
	}

	/** Shows a toast for each item, one below the other. */
	async ShowSequenceRewardItem(items: readonly Item[]): Promise<void> {
		const texts = items.map((item) => item.RewardInfo);
		await this.mPictureLoader.LoadFor(texts.join()); // loads all pictures first, so that the toasts appear together
		for (const [index, text] of texts.entries()) {
			const place = toWorld(this.FlutterRoot, { x: 0, y: LINE_DISTANCE * (index + 1 - texts.length) });
			this.ShowOneInPos(text, place, this.mCenterPrefabUrl);
			BFW.AudioMgr.PlayEffect(EnumAudioUrl.eGetMoney);
		}
	}

	/** Makes the previous toast move up and fade out early, so that the player can read both toasts. */
	private replaceCenterMessage(message: ABS_FlutterMessage): void {
		this.mCenterMessage?.Hide();
		this.mCenterMessage = message;
	}
}
