// Written by tools/bindings.ts from assets/resources/Windows/WinLevelReward.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Animation } from "@/Engine/Animation/Animation";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { RichText } from "@/Engine/Text/RichText";
import type { LevelIconComponent } from "@/Logics/Components/LevelIconComponent";
import type { ItemComponent } from "@/Logics/Windows/Item/ItemComponent";
import type { WinLevelReward } from "@/Logics/Windows/UI/WinLevelReward";

/**
 * Binds two level icons and a reward area, plus two animated elements, lihua and light. Each
 * Animation is its own component, so starting one does not start the other.
 */
@binds("resources/Windows/WinLevelReward")
export class WinLevelRewardBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_lihua!: Node;
	Animation_lihua!: Animation;
	Node_center!: Node;
	Node_light!: Node;
	Sprite_light!: Sprite;
	Animation_light!: Animation;
	Node_icon1!: Node;
	Sprite_icon1!: Sprite;
	/**
	 * icon1 and icon2 both have a LevelIconComponent here, while icon2 in WinLevelBehavior has
	 * only a Sprite; code cannot be moved between the two windows unchecked.
	 */
	LevelIconComponent_icon1!: LevelIconComponent;
	Node_icon2!: Node;
	Sprite_icon2!: Sprite;
	LevelIconComponent_icon2!: LevelIconComponent;
	Node_title!: Node;
	Sprite_title!: Sprite;
	Node_words!: Node;
	Sprite_words!: Sprite;
	Node_lv!: Node;
	RichText_lv!: RichText;
	/**
	 * The bound name is spelled buttom. Like center, it is a bare node with no component field.
	 */
	Node_buttom!: Node;
	Node_dusk!: Node;
	Sprite_dusk!: Sprite;
	Node_reward!: Node;
	/**
	 * Rewards sit under a Layout here, not a ScrollView as in WinLevelBehavior, so scrolling calls
	 * have no counterpart.
	 */
	Layout_reward!: Layout;
	Node_rewardItem!: Node;
	ItemComponent_rewardItem!: ItemComponent;
	Button_rewardItem!: Button;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		/**
		 * Declared in the same merged interface as the other windows, so keys have to stay
		 * distinct across all of these declarations.
		 */
		WinLevelReward: WinLevelReward;
	}
}
