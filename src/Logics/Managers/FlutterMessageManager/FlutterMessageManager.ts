import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { toLocal, toWorld } from "@/Engine/Scene/Space";
import type { Item } from "../../Commons/Item";
import { EnumAudioUrl } from "../../Defines/EnumAudioUrl";
import { ABS_FlutterMessage } from "./ABS_FlutterMessage";
import { LatePictures } from "./LatePictures";

/** Between the toasts of one reward list. */
const STEP = 50;

/** Toasts: short messages that come by themselves and go again. */
export class FlutterMessageManager {
	private mFlutterRoot: Node | null = null;
	private mCenterPrefabUrl = "";
	private mPosPrefabUrl = "";
	private readonly mLatePictures = new LatePictures();
	/** In the middle of the screen now. */
	private mCenterMessage: ABS_FlutterMessage | null = null;

	/** Above windows and floating panels. */
	get FlutterRoot(): Node {
		if (this.mFlutterRoot) return this.mFlutterRoot;

		const root = new Node("[FlutterRoot]");
		root.order = 1; // above whoever joins the canvas later
		root.setParent(engine.scene.canvas);
		this.mFlutterRoot = root;
		return root;
	}

	/** For messages in the middle that name no prefab. */
	SetCenterMsgPrefabUrl(url: string): void {
		this.mCenterPrefabUrl = url;
	}

	/** For messages elsewhere that name no prefab. */
	SetPosMsgPrefabUrl(url: string): void {
		this.mPosPrefabUrl = url;
	}

	/** Plain words mostly tell the player why something can't be done. */
	ShowOneInCenter(text: string, prefabUrl = ""): void {
		if (!prefabUrl) BFW.AudioMgr.PlayEffect(EnumAudioUrl.eTip);
		this.ShowOneInCustom(text, null, prefabUrl || this.mCenterPrefabUrl);
	}

	ShowOneInPos(text: string, worldPosition: Point, prefabUrl = ""): void {
		this.ShowOneInCustom(text, worldPosition, prefabUrl || this.mPosPrefabUrl);
	}

	/** Resolves when the toast is gone. Without a position it stands at the parent's origin. */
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
		const [node] = await Promise.all([BFW.NodePoolMgr.Allot(prefabUrl, true), this.mLatePictures.LoadFor(text)]);
		const message = node?.getComponent(ABS_FlutterMessage);
		if (node && message) {
			node.setParent(parent);
			const { x, y } = worldPosition ? toLocal(parent, worldPosition) : { x: 0, y: 0 };
			node.setPosition(x, y);
			if (!worldPosition && parent === this.FlutterRoot) this.makeRoomFor(message);
			await message.Show(text);
			if (this.mCenterMessage === message) this.mCenterMessage = null;
		}
		BFW.NodePoolMgr.Recycle(node);
	}

	/** One toast for each item, the last in the middle of the screen and the others below it. */
	async ShowSequenceRewardItem(items: readonly Item[]): Promise<void> {
		const texts = items.map((item) => item.RewardInfo);
		await this.mLatePictures.LoadFor(texts.join()); // so that all start together
		for (const [index, text] of texts.entries()) {
			const place = toWorld(this.FlutterRoot, { x: 0, y: STEP * (index + 1 - texts.length) });
			this.ShowOneInPos(text, place, this.mCenterPrefabUrl);
			BFW.AudioMgr.PlayEffect(EnumAudioUrl.eGetMoney);
		}
	}

	/** The one before rises and goes, so that both can be read. */
	private makeRoomFor(message: ABS_FlutterMessage): void {
		this.mCenterMessage?.Hide();
		this.mCenterMessage = message;
	}
}
