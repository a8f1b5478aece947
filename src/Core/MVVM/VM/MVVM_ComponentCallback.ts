import { engine } from "@/Engine/Running";
import type { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { TextView } from "@/Engine/Text/TextView";
import { NO_ROUNDING, type WatchCallback } from "../Reactive/MVVM_Watcher";

/**
 * Returns a callback that shows the value in a `TextView`, or makes a node active while the value is true. Other
 * components are not supported.
 */
export function BindComponentCallback(component: Component | Node): WatchCallback {
	if (component instanceof TextView) return BindLabelCallback(component);
	if (component instanceof Node) return BindNodeCallback(component);
	return BindUnKnowComponentCallback(component);
}

function BindLabelCallback(label: TextView): WatchCallback {
	return (value, _old, { DecimalPlaces }) => {
		if (typeof value !== "number") label.text = String(value || "");
		else label.text = DecimalPlaces === NO_ROUNDING ? String(value) : value.toFixed(DecimalPlaces);
	};
}

function BindNodeCallback(node: Node): WatchCallback {
	return (value) => {
		if (typeof value === "boolean") node.active = value;
		else engine.platform.console.error("对Node绑定的值不是boolean类型");
	};
}

function BindUnKnowComponentCallback(component: Component): WatchCallback {
	return () => engine.platform.console.warn(`未实现组件<${component.name}>的绑定方法`);
}
