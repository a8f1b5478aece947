// Written by tools/bindings.ts from assets/resources/Windows/WinOpenChest.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Animation } from "@/Engine/Animation/Animation";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { WinOpenChest } from "@/Logics/Windows/UI/WinOpenChest";

/**
 * Declares the nodes of the chest opening window, from the chest button to the Animation on tovik.
 * Shine, finger, sparkles and reward have just a Node field, so a component on them has to be
 * looked up through the node.
 */
@binds("resources/Windows/WinOpenChest")
export class WinOpenChestBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_shine!: Node;
	Node_chest!: Node;
	Sprite_chest!: Sprite;
	Button_chest!: Button;
	Node_tovik!: Node;
	Animation_tovik!: Animation;
	Node_finger!: Node;
	Node_sparkles!: Node;
	Node_dusk!: Node;
	Sprite_dusk!: Sprite;
	Node_reward!: Node;
}

/**
 * The imports at the top make this file a module, which lets the block extend the existing module.
 * Without them it would declare a new ambient one.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinOpenChest: WinOpenChest;
	}
}
