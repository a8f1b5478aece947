import { Widget } from "@/Engine/Layout/Widget";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { engine } from "@/Engine/Running";
import type { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";

const MASK_PIXELS = 4;

/** The nodes and components that the window manager gives to windows and layers. */
export abstract class WindowNodes {
	protected static sMaskAlpha = 0.85;
	/** One picture for all masks. */
	protected static sMaskSpriteFrame: Picture | null = null;

	/** A node beneath the window's content that darkens the whole target. It is switched off. */
	static AddWindowMask(node: Node, target: Node): Sprite {
		const mask = new Node("[Mask]");
		mask.setParent(node, 0);
		WindowNodes.AddWidgetComponent(mask, target);
		return WindowNodes.AddMaskComponent(mask);
	}

	static AddMaskComponent(node: Node): Sprite {
		return WindowNodes.GetNodeComponent(node, Sprite, undefined, (sprite) => {
			sprite.picture = WindowNodes.GenerateMaskSpriteFrame(WindowNodes.sMaskAlpha);
			sprite.enabled = false;
		});
	}

	/** Covers the target, or the parent when there is none. A widget that the node has already keeps its edges. */
	static AddWidgetComponent(node: Node, target: Node | null = null): Widget {
		const cover = (widget: Widget) => widget.cover();
		return WindowNodes.GetNodeComponent(node, Widget, cover, (widget) => {
			if (target) widget.target = target;
			widget.alignNow();
		});
	}

	/** Switched off. */
	static AddBlockInputComponent(node: Node): InputBlocker {
		return WindowNodes.GetNodeComponent(node, InputBlocker, undefined, (blocker) => {
			blocker.enabled = false;
		});
	}

	/** The node's component of the type, made when it has none. `setUp` is for a new one, `always` for either. */
	static GetNodeComponent<T extends Component>(
		node: Node,
		type: new () => T,
		setUp?: (component: T) => void,
		always?: (component: T) => void,
	): T {
		const component = node.getComponent(type) ?? node.addComponent(type, setUp);
		always?.(component);
		return component;
	}

	/** Black, and as opaque as asked for. The present picture serves as long as the opacity stays the same. */
	static GenerateMaskSpriteFrame(alpha: number): Picture {
		const present = WindowNodes.sMaskSpriteFrame;
		if (present && alpha === WindowNodes.sMaskAlpha) return present;

		const pixels = new Uint8Array(MASK_PIXELS * MASK_PIXELS * 4);
		for (let at = 3; at < pixels.length; at += 4) pixels[at] = Math.trunc(255 * alpha);
		const picture = new Picture(new Texture(MASK_PIXELS, MASK_PIXELS, pixels));
		WindowNodes.sMaskSpriteFrame = picture;
		return picture;
	}

	static AwaitOneFrame(): Promise<void> {
		return engine.waits.nextFrame();
	}
}
