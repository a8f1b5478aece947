// Written by tools/bindings.ts from assets/resources/Windows/WinTaskBox.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { InputBlocker } from "@/Engine/Touch/InputBlocker";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import type { ComGetBox } from "@/Logics/Windows/Item/TaskBox/ComGetBox";
import type { TaskBoxGoal } from "@/Logics/Windows/Item/TaskBox/TaskBoxGoal";
import type { WinTaskBoxChestItem } from "@/Logics/Windows/Item/TaskBox/WinTaskBoxChestItem";
import type { WinTaskBox } from "@/Logics/Windows/UI/WinTaskBox";

/**
 * Declares the typed parts of the task box window: the current task with its level and two goals,
 * the buttons that act on it, a row of chests and an Action layer with a smoke and a box sprite.
 * The class holds no state about the task, so nothing here tells which buttons fit together at a
 * given moment. That choice belongs to code that uses the fields.
 */
@binds("resources/Windows/WinTaskBox")
export class WinTaskBoxBehavior extends BFW_WindowBehavior {
	Node_Task!: Node;
	Sprite_Task!: Sprite;
	Widget_Task!: Widget;
	/**
	 * Guide points are declared on Task, StartTask and GetAward. Renaming one of these nodes in
	 * the prefab changes the field name as well.
	 */
	GuideComponent_RectPoint_Task!: GuideComponent_RectPoint;
	Node_TaskLevel!: Node;
	Sprite_TaskLevel!: Sprite;
	StateSpriteFrame_TaskLevel!: StateSpriteFrame;
	/**
	 * TaskLevel has the sprite and its StateSpriteFrame, while TaskLevel2 has the Label, so
	 * showing a level may need both nodes.
	 */
	Node_TaskLevel2!: Node;
	Label_TaskLevel2!: Label;
	Node_TaskLayout!: Node;
	/**
	 * The goals are two numbered fields, not an array. Goal index 0 is ProgressItem0 and index 1
	 * is ProgressItem1; a third goal would have no field.
	 */
	Node_ProgressItem0!: Node;
	TaskBoxGoal_ProgressItem0!: TaskBoxGoal;
	Node_ProgressItem1!: Node;
	TaskBoxGoal_ProgressItem1!: TaskBoxGoal;
	Node_TaskReward!: Node;
	Node_BtnRewardDetail!: Node;
	Sprite_BtnRewardDetail!: Sprite;
	Button_BtnRewardDetail!: Button;
	Node_ShopInfo!: Node;
	/**
	 * ClickGo has a ThumbArea but no Sprite field, while the task buttons that follow have a
	 * Sprite and no ThumbArea.
	 */
	Node_ClickGo!: Node;
	Button_ClickGo!: Button;
	ThumbArea_ClickGo!: ThumbArea;
	Node_ReplaceTask!: Node;
	Sprite_ReplaceTask!: Sprite;
	Button_ReplaceTask!: Button;
	/**
	 * ResetTask and Restart further down are different nodes with their own buttons.
	 */
	Node_ResetTask!: Node;
	Sprite_ResetTask!: Sprite;
	Button_ResetTask!: Button;
	Node_StartTask!: Node;
	Sprite_StartTask!: Sprite;
	Button_StartTask!: Button;
	GuideComponent_RectPoint_StartTask!: GuideComponent_RectPoint;
	Node_lb!: Node;
	Label_lb!: Label;
	Node_sp_red!: Node;
	Sprite_sp_red!: Sprite;
	Node_GiveUp!: Node;
	Sprite_GiveUp!: Sprite;
	Button_GiveUp!: Button;
	Node_Restart!: Node;
	Sprite_Restart!: Sprite;
	Button_Restart!: Button;
	Node_GetAward!: Node;
	Sprite_GetAward!: Sprite;
	Button_GetAward!: Button;
	GuideComponent_RectPoint_GetAward!: GuideComponent_RectPoint;
	Node_LbStartTip!: Node;
	Label_LbStartTip!: Label;
	Node_Chest!: Node;
	Widget_Chest!: Widget;
	Layout_Chest!: Layout;
	Node_ChestItem!: Node;
	/**
	 * One chest item is declared beside the Layout of Chest; it is a single reference, not the
	 * list of chests.
	 */
	WinTaskBoxChestItem_ChestItem!: WinTaskBoxChestItem;
	Node_Action!: Node;
	Widget_Action!: Widget;
	/**
	 * The blocker and the ComGetBox script share the node Action, so the node's active state
	 * affects both.
	 */
	InputBlocker_Action!: InputBlocker;
	ComGetBox_Action!: ComGetBox;
	Node_ActionSmoke!: Node;
	Sprite_ActionSmoke!: Sprite;
	Node_ActionBox!: Node;
	Sprite_ActionBox!: Sprite;
}

/**
 * The import of WinTaskBox is type-only, so this block causes no run-time dependency on the UI
 * class.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinTaskBox: WinTaskBox;
	}
}
