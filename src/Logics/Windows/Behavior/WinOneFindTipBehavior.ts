// Written by tools/bindings.ts from assets/resources/Windows/WinOneFindTip.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Toggle } from "@/Engine/Controls/Toggle";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { WinOneFindTip } from "@/Logics/Windows/UI/WinOneFindTip";

/**
 * Gives typed access to a tip window with an icon, a title, a text, a confirm button and a toggle.
 * The fields are only declared here; their values come from the prefab named in the decorator, and
 * subclasses inherit them.
 */
@binds("resources/Windows/WinOneFindTip")
export class WinOneFindTipBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_icon!: Node;
	Sprite_icon!: Sprite;
	Node_tip!: Node;
	/**
	 * The tip is a RichText, while the title below is a plain Label, so code typed for one doesn't
	 * fit the other.
	 */
	RichText_tip!: RichText;
	Node_sure!: Node;
	Sprite_sure!: Sprite;
	Button_sure!: Button;
	Node_toggle!: Node;
	Sprite_toggle!: Sprite;
	Button_toggle!: Button;
	/**
	 * The node toggle has both a Button and a Toggle. The checked state belongs to the Toggle.
	 */
	Toggle_toggle!: Toggle;
	ThumbArea_toggle!: ThumbArea;
	Node_title!: Node;
	Label_title!: Label;
}

/**
 * Declaring the same key elsewhere with another type is a compile error.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinOneFindTip: WinOneFindTip;
	}
}
