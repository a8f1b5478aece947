// Written by tools/bindings.ts from assets/resources/Windows/WinBuildCave.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { FlashItemComponent } from "@/Logics/Components/FlashItemComponent";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import type { WinBuildCave } from "@/Logics/Windows/UI/WinBuildCave";

/**
 * The binding covers a large, flat set of elements. Nesting in the prefab is not visible from the
 * fields, so check the prefab before hiding or moving a node, because its children go with it.
 */
@binds("resources/Windows/WinBuildCave")
export class WinBuildCaveBehavior extends BFW_WindowBehavior {
	Node_SpBg!: Node;
	Sprite_SpBg!: Sprite;
	/**
	 * Only the node is exposed, with no typed component beside it, so anything placed on or under
	 * it must be reached through the node.
	 */
	Node_Monster!: Node;
	Node_InfoFrame!: Node;
	Sprite_InfoFrame!: Sprite;
	Node_InfoSprite!: Node;
	Sprite_InfoSprite!: Sprite;
	Node_InfoProgress!: Node;
	Sprite_InfoProgress!: Sprite;
	/**
	 * The bar, its text and a skeleton are three elements: InfoProgress, LbInfoProgress and
	 * SpineProgress. Setting the progress here does not by itself imply that the label text
	 * changes.
	 */
	ProgressBar_InfoProgress!: ProgressBar;
	Node_LbInfoProgress!: Node;
	Label_LbInfoProgress!: Label;
	Node_SpineProgress!: Node;
	Skeleton_SpineProgress!: SkeletonPlayer;
	Node_BtnRepeatTip!: Node;
	Button_BtnRepeatTip!: Button;
	Node_NdRepeatFalsh!: Node;
	Sprite_NdRepeatFalsh!: Sprite;
	/**
	 * The suffix NdRepeatFalsh is spelled this way in all three of its fields. Correcting it in
	 * one place would break the match with the others.
	 */
	FlashItemComponent_NdRepeatFalsh!: FlashItemComponent;
	Node_SpRepeat!: Node;
	Sprite_SpRepeat!: Sprite;
	Node_LbRepeat!: Node;
	Label_LbRepeat!: Label;
	Node_SpecialFunction!: Node;
	Sprite_SpecialFunction!: Sprite;
	Button_SpecialFunction!: Button;
	Node_skillred!: Node;
	Sprite_skillred!: Sprite;
	RedPointComponent_skillred!: RedPointComponent;
	Node_LbTip!: Node;
	Label_LbTip!: Label;
	Widget_LbTip!: Widget;
	Node_List!: Node;
	Widget_List!: Widget;
	/**
	 * Paired with a Widget but with no ScrollViewLayout field, unlike the list in
	 * WinAchiveBehavior, so code written for that list cannot be copied over unchanged.
	 */
	ScrollView_List!: ScrollView;
	Node_LbInfoLv!: Node;
	Label_LbInfoLv!: Label;
	Node_Close!: Node;
	Sprite_Close!: Sprite;
	Button_Close!: Button;
	ThumbArea_Close!: ThumbArea;
	Widget_Close!: Widget;
	Node_SpineLevel!: Node;
	Skeleton_SpineLevel!: SkeletonPlayer;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinBuildCave: WinBuildCave;
	}
}
