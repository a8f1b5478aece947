// Written by tools/bindings.ts from assets/resources/Windows/WinEnemyList.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { NumberColor } from "@/Logics/Components/NumberColor";
import type { WinEnemyList } from "@/Logics/Windows/UI/WinEnemyList";

/**
 * Binds a list together with two action buttons, kuojian and ad. The import of the window class is
 * type-only, which keeps this module from loading the window at runtime.
 */
@binds("resources/Windows/WinEnemyList")
export class WinEnemyListBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_count!: Node;
	Label_count!: Label;
	Node_List!: Node;
	/**
	 * Has a ScrollViewLayout beside it but no Widget field, so resizing code cannot count on a
	 * Widget_List member.
	 */
	ScrollView_List!: ScrollView;
	ScrollViewLayout_List!: ScrollViewLayout;
	Node_layout!: Node;
	/**
	 * Here layout is only an element name. The bound component is a Sprite, and there is no Layout
	 * field to ask for arrangement.
	 */
	Sprite_layout!: Sprite;
	Node_light!: Node;
	Sprite_light!: Sprite;
	Node_info!: Node;
	Label_info!: Label;
	Node_kuojian!: Node;
	Sprite_kuojian!: Sprite;
	Button_kuojian!: Button;
	Node_icon1!: Node;
	Sprite_icon1!: Sprite;
	Node_price!: Node;
	Label_price!: Label;
	/**
	 * Works on the same element as Label_price, so a colour set by hand on the label may compete
	 * with this component.
	 */
	NumberColor_price!: NumberColor;
	Node_ad!: Node;
	Sprite_ad!: Sprite;
	Button_ad!: Button;
	/**
	 * Belongs to the ad button; kuojian has no such component, so its state has to be handled
	 * separately.
	 */
	ADStateComponent_ad!: ADStateComponent;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinEnemyList: WinEnemyList;
	}
}
