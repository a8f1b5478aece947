import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { ABS_RedPoint } from "./ABS_RedPoint";

/** Decides how the red points on its node and its child nodes are shown, while `IsOpen` is true. */
export abstract class ABS_RedPointControl extends Component {
	abstract get IsOpen(): boolean;

	abstract Update(key: string, value: number): void;

	override onLoad(): void {
		if (this.node.getComponents(ABS_RedPointControl).length > 1) {
			engine.platform.console.error(`${this.node.name}该节点上存在多个<ABS_RedPointControl>组件,请留下唯一一个`);
			return;
		}
		for (const redPoint of this.node.getComponentsInChildren(ABS_RedPoint)) redPoint.Control = this;
	}
}
