// Written by tools/bindings.ts from assets/resources/Windows/WinHud.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Animation } from "@/Engine/Animation/Animation";
import type { Toggle } from "@/Engine/Controls/Toggle";
import type { ToggleGroup } from "@/Engine/Controls/ToggleGroup";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import type { ItemValueComponent } from "@/Logics/Components/ItemValueComponent";
import type { NoticeNode } from "@/Logics/Games/Notice/NoticeNode";
import type { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import type { WinHudTask } from "@/Logics/Windows/Item/hud/WinHudTask";
import type { WinHud } from "@/Logics/Windows/UI/WinHud";

/**
 * The largest binding of the group. The toggles for active, team, chest, store and find each have
 * a Button on the same element, so one press can concern two components, and handlers on both
 * should not repeat the same action.
 */
@binds("resources/Windows/WinHud")
export class WinHudBehavior extends BFW_WindowBehavior {
	Node_bottom!: Node;
	Widget_bottom!: Widget;
	Node_btn!: Node;
	/**
	 * The field prefix is ToggleContainer but the type is ToggleGroup, so use the declared type
	 * when looking up its methods.
	 */
	ToggleContainer_btn!: ToggleGroup;
	Node_active!: Node;
	Button_active!: Button;
	Toggle_active!: Toggle;
	Node_activeRed!: Node;
	Sprite_activeRed!: Sprite;
	/**
	 * active, team, chest and store each come with a separate red element carrying a
	 * RedPointComponent; find has none. The suffixes differ in case, activeRed but teamred, so
	 * they cannot be built by one string rule.
	 */
	RedPointComponent_activeRed!: RedPointComponent;
	Node_team!: Node;
	Button_team!: Button;
	Toggle_team!: Toggle;
	Node_teamred!: Node;
	Sprite_teamred!: Sprite;
	RedPointComponent_teamred!: RedPointComponent;
	Node_chest!: Node;
	Button_chest!: Button;
	Toggle_chest!: Toggle;
	/**
	 * chest and find carry this component, the other toggles do not, so code looping over the
	 * toggles must not expect it on each.
	 */
	GuideComponent_RectPoint_chest!: GuideComponent_RectPoint;
	Node_chestRed!: Node;
	Sprite_chestRed!: Sprite;
	RedPointComponent_chestRed!: RedPointComponent;
	Node_store!: Node;
	Button_store!: Button;
	Toggle_store!: Toggle;
	Node_storeRed!: Node;
	Sprite_storeRed!: Sprite;
	RedPointComponent_storeRed!: RedPointComponent;
	Node_find!: Node;
	Button_find!: Button;
	Toggle_find!: Toggle;
	GuideComponent_RectPoint_find!: GuideComponent_RectPoint;
	Node_light!: Node;
	Node_bell!: Node;
	Sprite_bell!: Sprite;
	Animation_bell!: Animation;
	Node_light_tip!: Node;
	Node_power_click!: Node;
	Sprite_power_click!: Sprite;
	Animation_power_click!: Animation;
	Node_null!: Node;
	/**
	 * Has a Toggle but no Button, unlike the five toggles above. Code that treats every toggle
	 * element alike has to allow for this.
	 */
	Toggle_null!: Toggle;
	Node_power!: Node;
	RichText_power!: RichText;
	/**
	 * Shares its element with a RichText, whereas exp in WinAchiveBehavior pairs the same
	 * component with a Label, so the text type cannot be assumed.
	 */
	ItemValueComponent_power!: ItemValueComponent;
	Node_time!: Node;
	Label_time!: Label;
	Node_task!: Node;
	Widget_task!: Widget;
	WinHudTask_task!: WinHudTask;
	Node_onefind!: Node;
	Sprite_onefind!: Sprite;
	Button_onefind!: Button;
	Widget_onefind!: Widget;
	Node_notice!: Node;
	NoticeNode_notice!: NoticeNode;
	Button_notice!: Button;
	Animation_notice!: Animation;
	/**
	 * The notice element has five fields, including its own script, a Button and an Animation;
	 * hiding Node_notice affects all of them together.
	 */
	Widget_notice!: Widget;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinHud: WinHud;
	}
}
