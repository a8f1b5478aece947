// Written by tools/bindings.ts from assets/resources/Windows/WinAdGold.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { WinAdGold } from "@/Logics/Windows/UI/WinAdGold";

/**
 * Three separate buttons are bound here, close, sure and cancel, so a change to how the window is
 * dismissed has to consider close and cancel as well as sure.
 */
@binds("resources/Windows/WinAdGold")
export class WinAdGoldBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_tip!: Node;
	Label_tip!: Label;
	Node_sure!: Node;
	Sprite_sure!: Sprite;
	Button_sure!: Button;
	/**
	 * Of the three buttons, only sure also has an ADStateComponent; code that changes its look or
	 * enabled state shares the element with that component.
	 */
	ADStateComponent_sure!: ADStateComponent;
	Node_icon!: Node;
	Sprite_icon!: Sprite;
	Node_num!: Node;
	Label_num!: Label;
	Node_cancel!: Node;
	Sprite_cancel!: Sprite;
	Button_cancel!: Button;
	Node_title!: Node;
	Label_title!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		/**
		 * The import of WinAdGold is type-only and is erased, so naming the window class here adds
		 * no runtime dependency on it.
		 */
		WinAdGold: WinAdGold;
	}
}
