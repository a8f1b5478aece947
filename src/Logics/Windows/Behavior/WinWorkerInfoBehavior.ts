// Written by tools/bindings.ts from assets/resources/Windows/WinWorkerInfo.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { InputBlocker } from "@/Engine/Touch/InputBlocker";
import type { ProgressAnim } from "@/Logics/Components/ProgressAnim";
import type { WinSkillLayout } from "@/Logics/Windows/Item/worker/WinSkillLayout";
import type { WorkerBuyButton } from "@/Logics/Windows/Item/worker/WorkerBuyButton";
import type { WinWorkerInfo } from "@/Logics/Windows/UI/WinWorkerInfo";

/**
 * Declares the typed parts of the worker details window: a card with icons, name, level and
 * experience, a skill list, a reset button and a buy button. Skills and buying are handed to their
 * own script types, WinSkillLayout and WorkerBuyButton, so the window reaches them through one
 * reference each.
 */
@binds("resources/Windows/WinWorkerInfo")
export class WinWorkerInfoBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_frame!: Node;
	Sprite_frame!: Sprite;
	/**
	 * Blocks input on the frame, a node separate from close and its button.
	 */
	InputBlocker_frame!: InputBlocker;
	Node_card!: Node;
	Sprite_card!: Sprite;
	Node_icon!: Node;
	Sprite_icon!: Sprite;
	Node_buildicon!: Node;
	Sprite_buildicon!: Sprite;
	Node_build!: Node;
	Label_build!: Label;
	Node_Info!: Node;
	Label_Info!: Label;
	Node_top!: Node;
	Node_Lv!: Node;
	Label_Lv!: Label;
	Node_progress!: Node;
	Sprite_progress!: Sprite;
	/**
	 * ProgressBar and ProgressAnim share the node progress. Code that sets the bar directly while
	 * the other component is also working on it would compete for the same display.
	 */
	ProgressBar_progress!: ProgressBar;
	ProgressAnim_progress!: ProgressAnim;
	/**
	 * expbar is a separate node with a Sprite, and the experience text is on exp.
	 */
	Node_expbar!: Node;
	Sprite_expbar!: Sprite;
	Node_exp!: Node;
	Label_exp!: Label;
	Node_reset!: Node;
	Sprite_reset!: Sprite;
	Button_reset!: Button;
	Node_skill!: Node;
	Node_skillList!: Node;
	WinSkillLayout_skillList!: WinSkillLayout;
	Node_BuyBtn!: Node;
	/**
	 * No plain Button is declared for BuyBtn, unlike reset, so clicks have to go through this
	 * script or the node.
	 */
	WorkerBuyButton_BuyBtn!: WorkerBuyButton;
	Node_name!: Node;
	Label_name!: Label;
}

/**
 * Adds a name and its type; the binding to the prefab comes from the decorator above.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinWorkerInfo: WinWorkerInfo;
	}
}
