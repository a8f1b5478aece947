// Written by tools/bindings.ts from assets/resources/Windows/WinKefu.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { WinKefu } from "@/Logics/Windows/UI/WinKefu";

/**
 * Two parallel groups, qq and weix, each have one sprite with the suffix _er and two labels
 * numbered 1 and 2. Matching names allow the same steps to be applied to both groups.
 */
@binds("resources/Windows/WinKefu")
export class WinKefuBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_qq_er!: Node;
	Sprite_qq_er!: Sprite;
	Node_qq1!: Node;
	Label_qq1!: Label;
	Node_qq2!: Node;
	/**
	 * A separate element from qq1, so text spread over the two labels has to be set in both.
	 */
	Label_qq2!: Label;
	Node_weix_er!: Node;
	Sprite_weix_er!: Sprite;
	Node_weix1!: Node;
	Label_weix1!: Label;
	Node_weix2!: Node;
	Label_weix2!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		/**
		 * The key and the imported class share one name; a second declaration of this key with
		 * another type would be a compile error.
		 */
		WinKefu: WinKefu;
	}
}
