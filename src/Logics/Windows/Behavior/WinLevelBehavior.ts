// Written by tools/bindings.ts from assets/resources/Windows/WinLevel.prefab.tsx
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
import type { RichText } from "@/Engine/Text/RichText";
import type { InputBlocker } from "@/Engine/Touch/InputBlocker";
import type { LevelIconComponent } from "@/Logics/Components/LevelIconComponent";
import type { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import type { ItemComponent } from "@/Logics/Windows/Item/ItemComponent";
import type { WinLevel } from "@/Logics/Windows/UI/WinLevel";

/**
 * Names that look alike refer to different things: lv is a RichText, lv2 is a Label and level is a
 * Button. Likewise Icon has a capital while icon2 does not. Pick fields by their declared type,
 * because a near miss often still compiles for the Node fields.
 */
@binds("resources/Windows/WinLevel")
export class WinLevelBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_player!: Node;
	Sprite_player!: Sprite;
	/**
	 * player and Full each carry an InputBlocker, so showing either may change which elements
	 * below it receive touches.
	 */
	InputBlocker_player!: InputBlocker;
	Node_Icon!: Node;
	Sprite_Icon!: Sprite;
	LevelIconComponent_Icon!: LevelIconComponent;
	Node_lv!: Node;
	RichText_lv!: RichText;
	Node_reward!: Node;
	ScrollView_reward!: ScrollView;
	ScrollViewLayout_reward!: ScrollViewLayout;
	Node_rewardItem!: Node;
	/**
	 * A single bound item, separate from the scroll view named reward. Extra items created at
	 * runtime have no field here.
	 */
	ItemComponent_rewardItem!: ItemComponent;
	Button_rewardItem!: Button;
	Node_task_list!: Node;
	Widget_task_list!: Widget;
	ScrollView_task_list!: ScrollView;
	/**
	 * The second scroll list in this window. It has a Widget as well, which the reward list lacks.
	 */
	ScrollViewLayout_task_list!: ScrollViewLayout;
	Node_progress!: Node;
	Sprite_progress!: Sprite;
	/**
	 * The fill, the bar picture and the value text are separate elements: progress, bar and
	 * progress_val. Updating the fill does not by itself set the text.
	 */
	ProgressBar_progress!: ProgressBar;
	Widget_progress!: Widget;
	Node_bar!: Node;
	Sprite_bar!: Sprite;
	Node_progress_val!: Node;
	Label_progress_val!: Label;
	Node_promise!: Node;
	RichText_promise!: RichText;
	Node_level!: Node;
	Sprite_level!: Sprite;
	Button_level!: Button;
	Widget_level!: Widget;
	/**
	 * Attached to the level button's element, so replacing that element also affects whatever
	 * relies on this component.
	 */
	GuideComponent_RectPoint_level!: GuideComponent_RectPoint;
	Node_Full!: Node;
	Sprite_Full!: Sprite;
	InputBlocker_Full!: InputBlocker;
	Node_icon2!: Node;
	Sprite_icon2!: Sprite;
	Node_lv2!: Node;
	Label_lv2!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinLevel: WinLevel;
	}
}
