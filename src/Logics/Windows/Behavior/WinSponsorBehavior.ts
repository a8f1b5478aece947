// Written by tools/bindings.ts from assets/resources/Windows/WinSponsor.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { WinSponsor } from "@/Logics/Windows/UI/WinSponsor";

/**
 * Declares the typed parts of the sponsor window: a text, a time label, a rate label and two icon
 * and number pairs. Two buttons, sure and ad, are separate nodes, so their handlers can differ.
 */
@binds("resources/Windows/WinSponsor")
export class WinSponsorBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_tip!: Node;
	RichText_tip!: RichText;
	Node_ttime!: Node;
	Label_ttime!: Label;
	/**
	 * The suffixes 1 and 2 pair an icon with its number: icon1 goes with num1 and icon2 with num2.
	 * A mix-up compiles, because the types are the same.
	 */
	Node_icon1!: Node;
	Sprite_icon1!: Sprite;
	Node_num1!: Node;
	Label_num1!: Label;
	Node_sure!: Node;
	Sprite_sure!: Sprite;
	Button_sure!: Button;
	Node_icon2!: Node;
	Sprite_icon2!: Sprite;
	Node_num2!: Node;
	Label_num2!: Label;
	Node_Rate!: Node;
	Label_Rate!: Label;
	Node_ad!: Node;
	Sprite_ad!: Sprite;
	Button_ad!: Button;
	/**
	 * The button ad has this component, and sure has none.
	 */
	ADStateComponent_ad!: ADStateComponent;
	Node_title!: Node;
	Label_title!: Label;
}

/**
 * The property is required, so an object typed as Windows must contain it.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinSponsor: WinSponsor;
	}
}
