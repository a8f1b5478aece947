// Written by tools/bindings.ts from assets/resources/Windows/WinBuildUnlock.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { NumberColor } from "@/Logics/Components/NumberColor";
import type { WinBuildUnlock } from "@/Logics/Windows/UI/WinBuildUnlock";

/**
 * Element names here contain underscores themselves. In Button_btn_close the type is Button and
 * the element is btn_close, so a name must be split after the known type, not at its last
 * underscore.
 */
@binds("resources/Windows/WinBuildUnlock")
export class WinBuildUnlockBehavior extends BFW_WindowBehavior {
	Node_btn_close!: Node;
	Widget_btn_close!: Widget;
	Button_btn_close!: Button;
	Node_nd_bg!: Node;
	Sprite_nd_bg!: Sprite;
	/**
	 * Sits on the same element as Sprite_nd_bg, so a frame set directly on that sprite and one
	 * chosen through this component affect the same picture.
	 */
	StateSpriteFrame_nd_bg!: StateSpriteFrame;
	Node_sp_build!: Node;
	Sprite_sp_build!: Sprite;
	Node_title!: Node;
	Label_title!: Label;
	Node_lb_desc!: Node;
	Label_lb_desc!: Label;
	Node_sp_money!: Node;
	Sprite_sp_money!: Sprite;
	Node_lb_cost!: Node;
	Label_lb_cost!: Label;
	/**
	 * Accompanies Label_lb_cost; the number's text and its colour handling are reached through
	 * separate fields.
	 */
	NumberColor_lb_cost!: NumberColor;
	Node_nd_build_time!: Node;
	Layout_nd_build_time!: Layout;
	Node_lb_time_desc!: Node;
	Label_lb_time_desc!: Label;
	/**
	 * lb_time_desc and lb_time are two labels, so the caption can be changed without rebuilding
	 * the time value.
	 */
	Node_lb_time!: Node;
	Label_lb_time!: Label;
	Node_btn_sure!: Node;
	Sprite_btn_sure!: Sprite;
	Button_btn_sure!: Button;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinBuildUnlock: WinBuildUnlock;
	}
}
