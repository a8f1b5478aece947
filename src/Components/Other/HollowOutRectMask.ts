import { Widget } from "@/Engine/Layout/Widget";
import type { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import { NodeContainer } from "../Base/NodeContainer";
import { roundedOutline } from "./roundedOutline";

/**
 * Covers the area of its parent, with holes over some nodes. Call `UpdateHollowOutRect` after these nodes have moved.
 */
export class HollowOutRectMask extends Component {
	static needs = [Mask];

	private mMask: Picture | null = null;
	private mNodeContainerList: NodeContainer[] = [];
	private mMaskGraphics: Mask | null = null;
	private mMaskSprite: Sprite | null = null;

	/** Picture that covers the parent's area around the holes. */
	@stored
	get Mask(): Picture | null {
		return this.mMask;
	}

	set Mask(value: Picture | null) {
		this.mMask = value;
		if (value) this.mMaskSprite ??= this.newCover();
		if (this.mMaskSprite) this.mMaskSprite.picture = value;
	}

	override onEnable(): void {
		this.alignCover();
	}

	/** Sets the look of the cover. `opacity` goes from 0 to 255. Without `color` or `opacity`, the old value stays. */
	SetMask(picture: Picture, color?: number, opacity?: number): void {
		this.Mask = picture;
		const { node } = this.mMaskSprite as Sprite;
		node.color = color ?? node.color;
		node.opacity = opacity ?? node.opacity;
	}

	/** Replaces all holes with new holes over `nodes`. See `NodeContainer.CreateList` for the allowed values. */
	DrawHollowOutRect(nodes?: unknown): void {
		this.mNodeContainerList = NodeContainer.CreateList(nodes);
		if (!this.mMaskGraphics) {
			this.mMaskGraphics = this.node.addComponent(Mask);
			this.mMaskGraphics.byShapes = true;
			this.mMaskGraphics.isInverted = true;
		}
		this.Clear();
		// Waits for the layouts and widgets of the current frame, because they can still move the nodes.
		engine.timers.setTimeout(() => {
			if (this.isValid) this.UpdateHollowOutRect();
		});
	}

	UpdateHollowOutRect(): void {
		this.Clear();
		for (const container of this.mNodeContainerList) this.DrawRect(container);
	}

	Clear(): void {
		this.mMaskGraphics?.clear();
	}

	DrawRect(container: NodeContainer): void {
		const [first, ...others] = roundedOutline(container.GetNodeLocalPoints(this.node), container.Corner);
		this.mMaskGraphics?.moveTo(first.x, first.y);
		for (const { x, y } of [...others, first]) this.mMaskGraphics?.lineTo(x, y);
		this.mMaskGraphics?.fill();
	}

	/** Creates the cover as the first child, so that all other children appear in front of the cover. */
	private newCover(): Sprite {
		const cover = new Node("mask");
		cover.isMadeByParent = true;
		cover.width = this.node.width;
		cover.height = this.node.height;
		const sprite = cover.addComponent(Sprite);
		cover.addComponent(Widget);
		cover.setParent(this.node, 0);
		this.mMaskSprite = sprite;
		this.alignCover();
		return sprite;
	}

	private alignCover(): void {
		this.mMaskSprite?.node.getComponent(Widget)?.cover(this.node.parent);
	}
}
