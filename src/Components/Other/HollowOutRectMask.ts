import { Widget } from "@/Engine/Layout/Widget";
import type { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import { NodeContainer } from "../Base/NodeContainer";
import { roundedOff } from "./roundedOff";

/** Covers its parent's area and leaves holes over some nodes. The holes stay where the nodes were when they were cut. */
export class HollowOutRectMask extends Component {
	static needs = [Mask];

	private mMask: Picture | null = null;
	private mNodeContainerList: NodeContainer[] = [];
	private mMaskGraphics: Mask | null = null;
	private mMaskSprite: Sprite | null = null;

	/** The cover's picture. */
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

	/** Opacity from 0 to 255. What isn't given stays. */
	SetMask(picture: Picture, color?: number, opacity?: number): void {
		this.Mask = picture;
		const { node } = this.mMaskSprite as Sprite;
		node.color = color ?? node.color;
		node.opacity = opacity ?? node.opacity;
	}

	/** For one or many, nodes or containers; in place of all earlier holes. */
	DrawHollowOutRect(nodes?: unknown): void {
		this.mNodeContainerList = NodeContainer.CreateList(nodes);
		if (!this.mMaskGraphics) {
			this.mMaskGraphics = this.node.addComponent(Mask);
			this.mMaskGraphics.byShapes = true;
			this.mMaskGraphics.isInverted = true;
		}
		this.Clear();
		engine.timers.setTimeout(() => {
			if (this.isValid) this.UpdateHollowOutRect(); // by now everything is in its place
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
		const [first, ...others] = roundedOff(container.GetNodeLocalPoints(this.node), container.Corner);
		this.mMaskGraphics?.moveTo(first.x, first.y);
		for (const { x, y } of [...others, first]) this.mMaskGraphics?.lineTo(x, y);
		this.mMaskGraphics?.fill();
	}

	/** Beneath all other children. */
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
