// Written by tools/bindings.ts from assets/resources/Windows/WinCoinAd.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { WinCoinAd } from "@/Logics/Windows/UI/WinCoinAd";

/**
 * Has the same close, sure, icon, count and title elements as WinDebrisAdBehavior, plus info,
 * burst and rate. The two classes share no common type for these fields, so a helper meant for
 * both needs a structural type or one version for each.
 */
@binds("resources/Windows/WinCoinAd")
export class WinCoinAdBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_sure!: Node;
	Sprite_sure!: Sprite;
	Button_sure!: Button;
	/**
	 * Lives beside Button_sure, so enabling or restyling the button should take this component
	 * into account.
	 */
	ADStateComponent_sure!: ADStateComponent;
	Node_icon!: Node;
	Sprite_icon!: Sprite;
	Node_count!: Node;
	Label_count!: Label;
	Node_info!: Node;
	Label_info!: Label;
	Node_burst!: Node;
	/**
	 * A separate sprite from Sprite_icon, so swapping the icon leaves this picture unchanged.
	 */
	Sprite_burst!: Sprite;
	Node_rate!: Node;
	Label_rate!: Label;
	Node_title!: Node;
	Label_title!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinCoinAd: WinCoinAd;
	}
}
