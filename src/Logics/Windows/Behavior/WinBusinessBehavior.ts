// Written by tools/bindings.ts from assets/resources/Windows/WinBusiness.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { WinBusinessItem } from "@/Logics/Windows/Item/business/WinBusinessItem";
import type { WinBusiness } from "@/Logics/Windows/UI/WinBusiness";

/**
 * Binds one window whose item parts are listed flat beside the window's own parts. The fields do
 * not show which of them sit inside the prefab element.
 */
@binds("resources/Windows/WinBusiness")
export class WinBusinessBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_time!: Node;
	Label_time!: Label;
	Node_Layout!: Node;
	/**
	 * Both halves of the name are Layout: the first is the component type and the second is the
	 * element's name.
	 */
	Layout_Layout!: Layout;
	Node_prefab!: Node;
	Sprite_prefab!: Sprite;
	/**
	 * Exactly one item is bound here. Further copies made at runtime would not appear as fields
	 * and have to be tracked by the code that creates them.
	 */
	WinBusinessItem_prefab!: WinBusinessItem;
	Button_prefab!: Button;
	Node_sell!: Node;
	Sprite_sell!: Sprite;
	Button_sell!: Button;
	Node_price1!: Node;
	Label_price1!: Label;
	Node_ad!: Node;
	Sprite_ad!: Sprite;
	Button_ad!: Button;
	/**
	 * Present for ad but not for sell, so the two buttons are not interchangeable although both
	 * have a node, sprite and button.
	 */
	ADStateComponent_ad!: ADStateComponent;
	Node_price2!: Node;
	Label_price2!: Label;
	Node_rate!: Node;
	Label_rate!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinBusiness: WinBusiness;
	}
}
