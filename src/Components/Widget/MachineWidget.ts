import { Component } from "@/Engine/Scene/Component";
import { GlobalWidgetOffset } from "./GlobalWidgetOffset";
import { Widget } from "./Widget";

/** Moves its node away from the device's notch and system bars. */
export class MachineWidget extends Component {
	static isSingle = true;
	/** Runs before the `Widget` aligns the node. */
	static executionOrder = -1000;
	static needs = [Widget];

	override onLoad(): void {
		this.AdapterMachine();
	}

	AdapterMachine(): void {
		const widget = this.node.getComponent(Widget) ?? this.node.addComponent(Widget);
		const { TopOffset, BottomOffset } = GlobalWidgetOffset.Instance;
		if (widget.top !== null) widget.top += TopOffset;
		if (widget.bottom !== null) widget.bottom += BottomOffset;
		if (widget.verticalCenter !== null) widget.verticalCenter += (TopOffset - BottomOffset) / 2;
	}
}
