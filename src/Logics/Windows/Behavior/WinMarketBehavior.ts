// Written by tools/bindings.ts from assets/resources/Windows/WinMarket.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { WinMarket } from "@/Logics/Windows/UI/WinMarket";

/**
 * Declares the typed view of the market window: a time limit label and a container for the
 * HightPrice part, a scrolling grid, a title and a close button. The class has no logic and gives
 * its fields no value, so they are usable once the prefab has been bound and not in a constructor.
 */
@binds("resources/Windows/WinMarket")
export class WinMarketBehavior extends BFW_WindowBehavior {
	Node_HightPriceTimeLimit!: Node;
	Label_HightPriceTimeLimit!: Label;
	Node_HightPriceContainer!: Node;
	Widget_HightPriceContainer!: Widget;
	Layout_HightPriceContainer!: Layout;
	Node_GridContainer!: Node;
	Widget_GridContainer!: Widget;
	/**
	 * GridContainer pairs its ScrollView with a ScrollViewLayout, whereas HightPriceContainer
	 * above has a plain Layout and no scroll view field.
	 */
	ScrollView_GridContainer!: ScrollView;
	ScrollViewLayout_GridContainer!: ScrollViewLayout;
	Node_Title!: Node;
	Label_Title!: Label;
	Node_Close!: Node;
	Sprite_Close!: Sprite;
	Button_Close!: Button;
	ThumbArea_Close!: ThumbArea;
	Widget_Close!: Widget;
}

/**
 * The key maps to the UI class WinMarket, not to the behavior class above.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinMarket: WinMarket;
	}
}
