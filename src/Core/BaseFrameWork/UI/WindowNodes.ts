import { Widget } from "@/Engine/Layout/Widget";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { engine } from "@/Engine/Running";
import type { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";

const MASK_PIXELS = 4;

/** Base class of the window manager. Creates the nodes and components that windows and layers need. */
export abstract class WindowNodes {
	protected static sMaskAlpha = 0.85;
	/** Picture for new masks. Null until the picture is first needed. */
	protected static sMaskSpriteFrame: Picture | null = null;

	/** Adds a mask behind the content of `node`. The mask covers `target` and is switched off at first. */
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

	/**
	 * Adds a widget that makes the node cover `target`. If `target` is null, the node covers its parent. An existing
	 * widget keeps its margins.
	 */
	static AddWidgetComponent(node: Node, target: Node | null = null): Widget {
		const cover = (widget: Widget) => widget.cover();
		return WindowNodes.GetNodeComponent(node, Widget, cover, (widget) => {
			if (target) widget.target = target;
			widget.alignNow();
		});
	}

	/**
	 * Returns the node's component that blocks touches. Adds the component if it is missing, and always switches it off.
	 */
	static AddBlockInputComponent(node: Node): InputBlocker {
		return WindowNodes.GetNodeComponent(node, InputBlocker, undefined, (blocker) => {
			blocker.enabled = false;
		});
	}

	/** Returns the node's component of this type. Adds a missing component, and calls `setUp` only in this case. */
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

	/** Returns a black picture for masks. `alpha` is the picture's opacity, from 0 to 1. */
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
