/*
 * Sets a window's instance fields when its prefab has been instantiated, and clears them on
 * release. The window object itself stays, so it can be attached to a new node later.
 */
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { WindowNodes } from "../WindowNodes";
import type { BFW_Window } from "./BFW_Window";
import { BFW_WindowAction_Component } from "./BFW_WindowAction_Component";
import { BFW_WindowAction_Constructor } from "./BFW_WindowAction_Constructor";
import { BFW_WindowBehavior } from "./BFW_WindowBehavior";

/** Connects the window to its new node. Adds the mask and the components that every window needs. */
export function attachInstance(window: BFW_Window, root: Node, uiRoot: Node): void {
	WindowNodes.AddWidgetComponent(root, uiRoot);
	window.Node = root;
	window.SelfMask = WindowNodes.AddWindowMask(root, engine.scene.canvas);
	window.BlockInput = WindowNodes.AddBlockInputComponent(root);
	window.Behavior = root.getComponent(BFW_WindowBehavior) as BFW_WindowBehavior;
	// An action that the window has set itself wins, then a component on the root, then one
	// without animation.
	window.Action ??= root.getComponent(BFW_WindowAction_Component) ?? new BFW_WindowAction_Constructor();
	window.Action.Window = window;
}

export function destroyInstance(window: BFW_Window): void {
	// The node can be missing if loading failed early.
	window.Node?.destroy();
	// `Action` must be cleared, or `??=` would keep the destroyed node's component at the next
	// load.
	Object.assign(window, { Node: undefined, Behavior: undefined, Action: undefined });
}
