// Written by tools/bindings.ts from assets/resources/Windows/WinChooseWorker.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ProgressAnim } from "@/Logics/Components/ProgressAnim";
import type { WinSkillLayout } from "@/Logics/Windows/Item/worker/WinSkillLayout";
import type { WorkerBuyButton } from "@/Logics/Windows/Item/worker/WorkerBuyButton";
import type { WinChooseWorker } from "@/Logics/Windows/UI/WinChooseWorker";

/**
 * Combines a scroll list, a progress display and several action buttons in one binding. The fields
 * are bare references, so any rule about which buttons show together belongs in the code that uses
 * them.
 */
@binds("resources/Windows/WinChooseWorker")
export class WinChooseWorkerBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_list!: Node;
	ScrollView_list!: ScrollView;
	ScrollViewLayout_list!: ScrollViewLayout;
	/**
	 * A bare node with no component field; useful for reaching or toggling a whole group at once.
	 */
	Node_top!: Node;
	Node_Lv!: Node;
	Label_Lv!: Label;
	Node_progress!: Node;
	Sprite_progress!: Sprite;
	ProgressBar_progress!: ProgressBar;
	/**
	 * Refers to the same element as ProgressBar_progress. Code that writes the bar directly while
	 * this component is also driving it would have two writers for one value.
	 */
	ProgressAnim_progress!: ProgressAnim;
	Node_expbar!: Node;
	/**
	 * Separate from the progress element above, despite the similar role suggested by the name;
	 * changing one sprite leaves the other as it was.
	 */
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
	 * The element exposes its own script type and no Button field, so clicks on it are not
	 * reachable through a Button_BuyBtn member as they are for reset, comein and now.
	 */
	WorkerBuyButton_BuyBtn!: WorkerBuyButton;
	Node_lock_tip!: Node;
	Label_lock_tip!: Label;
	Node_comein!: Node;
	Sprite_comein!: Sprite;
	Button_comein!: Button;
	Node_now!: Node;
	Sprite_now!: Sprite;
	Button_now!: Button;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinChooseWorker: WinChooseWorker;
	}
}
