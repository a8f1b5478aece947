// Written by tools/bindings.ts from assets/resources/Windows/WinLevelUp.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { WinLevelUp } from "@/Logics/Windows/UI/WinLevelUp";

/**
 * Ties the class to the prefab resource Windows/WinLevelUp and declares typed fields for its nodes
 * and components. A field's prefix is its type and the rest is the node name, so Node_back,
 * Widget_back and Button_back belong to the node back.
 */
@binds("resources/Windows/WinLevelUp")
export class WinLevelUpBehavior extends BFW_WindowBehavior {
	Node_back!: Node;
	Widget_back!: Widget;
	Button_back!: Button;
	Node_item!: Node;
	Sprite_item!: Sprite;
	Node_Info!: Node;
	Label_Info!: Label;
	Node_icon!: Node;
	Sprite_icon!: Sprite;
}

/**
 * Merges one key into the shared Windows interface. It is a type declaration, so it registers
 * nothing at run time.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinLevelUp: WinLevelUp;
	}
}
