// Written by tools/bindings.ts from assets/resources/Windows/WinTip.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { WinTip } from "@/Logics/Windows/UI/WinTip";

/**
 * Declares the typed parts of a message window with a title, two text labels and the buttons sure
 * and cancel. The captions are nodes of their own, suretip and canceltip, so changing a caption
 * doesn't go through the button.
 */
@binds("resources/Windows/WinTip")
export class WinTipBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_tip!: Node;
	Label_tip!: Label;
	/**
	 * A separate node from tip, so the two texts can be shown or hidden independently.
	 */
	Node_errtip!: Node;
	Label_errtip!: Label;
	Node_sure!: Node;
	Sprite_sure!: Sprite;
	Button_sure!: Button;
	/**
	 * Only sure has a StateSpriteFrame; cancel has a plain Sprite and Button.
	 */
	StateSpriteFrame_sure!: StateSpriteFrame;
	Node_sure_Icon!: Node;
	Sprite_sure_Icon!: Sprite;
	Node_suretip!: Node;
	Label_suretip!: Label;
	Node_cancel!: Node;
	Sprite_cancel!: Sprite;
	Button_cancel!: Button;
	Node_canceltip!: Node;
	Label_canceltip!: Label;
	Node_title!: Node;
	Label_title!: Label;
}

/**
 * Typed code gets WinTip from this key, with the fields that class exposes.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinTip: WinTip;
	}
}
