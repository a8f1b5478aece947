import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Widget } from "@/Engine/Layout/Widget";
import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { boxContains, type Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { boxInParent, boxInWorld, toLocal } from "@/Engine/Scene/Space";
import { ABS_Floating } from "./ABS_Floating";

/** Distance that a finger can move before the panel closes, in design units. */
const MAX_FINGER_MOVE = 8;

/** Shows floating panels, one at a time. The player's next touch closes the panel. */
export class FloatingManager {
	/** Node in front of all windows. Passes touches on to the windows, except touches on the panel's background. */
	private mFloatingTouchNode!: Node;
	private mCurFloating: ABS_Floating | null = null;
	private mTouchEndWorldPos: Point | null = null;
	/** True while the node of a panel is being created. */
	private mIsInstancing = false;
	/** Latest request for a panel. Null if the player has touched the screen since then. */
	private wanted: { prefabUrl: string; param: unknown; worldPosition?: Point } | null = null;

	OnInit(): void {
		const mask = new Node("[FloatingMask]");
		mask.setParent(engine.scene.canvas);
		mask.addComponent(Widget).cover();
		mask.on("touch-start", this.OnTouchStart, this, true);
		mask.on("touch-move", this.OnTouchMove, this, true);
		mask.on("touch-end", this.OnTouchEnd, this, true);
		this.mFloatingTouchNode = mask;
	}

	OnDispose(): void {
		this.mFloatingTouchNode.targetOff(this);
		if (this.mCurFloating) BFW.NodePoolMgr.Recycle(this.mCurFloating.node);
		this.mCurFloating = null;
		this.mFloatingTouchNode.destroy();
	}

	/**
	 * Opens a panel at `worldPosition`, or where the latest touch ended. While the panel is loading, the player can ask for
	 * the same kind of panel about something else. The panel does not appear if the player touches anything else.
	 */
	async Show(prefabUrl: string, param: unknown, worldPosition?: Point): Promise<void> {
		this.wanted = { prefabUrl, param, worldPosition };
		if (this.mIsInstancing) return;

		const floating = await this.allot(prefabUrl);
		if (!floating) return;
		const { wanted } = this;
		if (wanted?.prefabUrl !== prefabUrl) {
			BFW.NodePoolMgr.Recycle(floating.node);
			return;
		}
		if (this.mCurFloating) this.Hide();
		this.mCurFloating = floating;
		const place = this.keepInside(floating.node, wanted.worldPosition ?? this.mTouchEndWorldPos ?? { x: 0, y: 0 });
		await floating.Show(this.mFloatingTouchNode, place, wanted.param);
	}

	/**
	 * Closes the panel. A panel that closes itself must pass itself as `panel`. Otherwise, it could close a newer panel.
	 */
	async Hide(panel = this.mCurFloating): Promise<void> {
		const floating = this.mCurFloating;
		if (!floating || panel !== floating) return;

		this.mCurFloating = null;
		await floating.Hide();
		BFW.NodePoolMgr.Recycle(floating.node);
	}

	private async allot(prefabUrl: string): Promise<ABS_Floating | null> {
		this.mIsInstancing = true;
		const node = await BFW.NodePoolMgr.Allot(prefabUrl, true).catch((error) => {
			logFailure(`making the panel "${prefabUrl}"`, error);
			return null;
		});
		this.mIsInstancing = false;

		const floating = node?.getComponent(ABS_Floating) ?? null;
		if (!floating) {
			engine.platform.console.error(`获取浮窗预设上的脚本失败:url<${prefabUrl}>`);
			BFW.NodePoolMgr.Recycle(node);
		}
		return floating;
	}

	/** Returns the nearest position at which the whole panel is on the screen. */
	private keepInside({ width, height, anchorX, anchorY }: Node, { x, y }: Point): Point {
		const screen = boxInWorld(this.mFloatingTouchNode);
		const [right, top] = [screen.x + screen.width, screen.y + screen.height];
		return {
			x: Math.max(Math.min(x, right - width * (1 - anchorX)), screen.x + width * anchorX),
			y: Math.max(Math.min(y, top - height * (1 - anchorY)), screen.y + height * anchorY),
		};
	}

	/** Keeps a touch on the panel's background from reaching the windows behind. */
	private OnTouchStart(event: NodeEvent): void {
		this.mFloatingTouchNode.swallow = this.isOnBackground(event);
	}

	private OnTouchMove({ location, startLocation }: NodeEvent): void {
		const distance = Math.hypot(location.x - startLocation.x, location.y - startLocation.y);
		if (distance > MAX_FINGER_MOVE) this.dismiss();
	}

	private OnTouchEnd(event: NodeEvent): void {
		this.mTouchEndWorldPos = event.location;
		if (this.isOnBackground(event)) event.stop();
		this.dismiss();
	}

	/** Closes the panel, or keeps it from appearing if it is still loading. */
	private dismiss(): void {
		this.wanted = null;
		this.Hide();
	}

	private isOnBackground({ target, location }: NodeEvent): boolean {
		const panel = this.mCurFloating?.node;
		if (!panel || target !== this.mFloatingTouchNode) return false;
		return boxContains(boxInParent(panel), toLocal(this.mFloatingTouchNode, location));
	}
}
