// Written by tools/bindings.ts from assets/resources/Windows/WinActivity.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Mask } from "@/Engine/Shapes/Mask";
import type { ActivityTab } from "@/Logics/Windows/Item/Activity/ActivityTab";
import type { WinActivity } from "@/Logics/Windows/UI/WinActivity";

/**
 * Ties the class to its prefab by path at module load. The fields carry no values of their own;
 * they are a typed view of elements that live in the prefab, so renaming an element there means
 * regenerating this list.
 */
@binds("resources/Windows/WinActivity")
export class WinActivityBehavior extends BFW_WindowBehavior {
	Node_ScrollBtn!: Node;
	Widget_ScrollBtn!: Widget;
	Mask_ScrollBtn!: Mask;
	/**
	 * The scroll area is described by four fields with one suffix: node, widget, mask and scroll
	 * view.
	 */
	ScrollView_ScrollBtn!: ScrollView;
	Node_BtnTemplate!: Node;
	Sprite_BtnTemplate!: Sprite;
	/**
	 * Gives typed access to the tab's own script, next to the plain Button of the same element.
	 */
	ActivityTab_BtnTemplate!: ActivityTab;
	Button_BtnTemplate!: Button;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		/**
		 * Merged into the shared Windows interface, so this key becomes known to the type checker
		 * wherever Windows is used.
		 */
		WinActivity: WinActivity;
	}
}
