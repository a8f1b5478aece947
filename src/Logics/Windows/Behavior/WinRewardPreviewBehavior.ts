// Written by tools/bindings.ts from assets/resources/Windows/WinRewardPreview.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { InputBlocker } from "@/Engine/Touch/InputBlocker";
import type { RewardItem } from "@/Logics/Windows/Item/RewardItem";
import type { WinRewardPreview } from "@/Logics/Windows/UI/WinRewardPreview";

/**
 * Declares the typed parts of a reward preview: a frame, a hint and a list with one RewardItem
 * field. Close and frame are separate nodes, and the class itself neither fills the list nor
 * handles a tap.
 */
@binds("resources/Windows/WinRewardPreview")
export class WinRewardPreviewBehavior extends BFW_WindowBehavior {
	Node_Close!: Node;
	Widget_Close!: Widget;
	Button_Close!: Button;
	Node_frame!: Node;
	Sprite_frame!: Sprite;
	/**
	 * The blocker belongs to the frame, not to Close, so it concerns touches on the frame's area.
	 */
	InputBlocker_frame!: InputBlocker;
	Node_hint!: Node;
	Label_hint!: Label;
	Node_RewardList!: Node;
	Layout_RewardList!: Layout;
	Node_RewardItem!: Node;
	Sprite_RewardItem!: Sprite;
	/**
	 * The first RewardItem is the script type and the second is the node name, as in
	 * Sprite_RewardItem above.
	 */
	RewardItem_RewardItem!: RewardItem;
}

/**
 * Makes Windows["WinRewardPreview"] resolve to the UI class in typed code.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinRewardPreview: WinRewardPreview;
	}
}
