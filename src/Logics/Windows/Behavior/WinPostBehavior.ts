// Written by tools/bindings.ts from assets/resources/Windows/WinPost.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { WinPost } from "@/Logics/Windows/UI/WinPost";

/**
 * Binds the WinPost prefab to typed fields for two nodes, a scrolling list and a close button. No
 * field stands for a single list entry, so code that fills the list has to get its entries by
 * another way.
 */
@binds("resources/Windows/WinPost")
export class WinPostBehavior extends BFW_WindowBehavior {
	Node_list!: Node;
	Widget_list!: Widget;
	ScrollView_list!: ScrollView;
	/**
	 * Sits on the same node as the ScrollView, so both act on one list.
	 */
	ScrollViewLayout_list!: ScrollViewLayout;
	Node_close!: Node;
	Sprite_close!: Sprite;
	Button_close!: Button;
	ThumbArea_close!: ThumbArea;
	Widget_close!: Widget;
}

/**
 * The path has to resolve to the existing Windows module, or the compiler rejects the block.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinPost: WinPost;
	}
}
