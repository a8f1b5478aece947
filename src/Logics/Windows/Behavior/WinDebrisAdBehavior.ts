// Written by tools/bindings.ts from assets/resources/Windows/WinDebrisAd.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { WinDebrisAd } from "@/Logics/Windows/UI/WinDebrisAd";

/**
 * The string must match the prefab's path exactly, because TypeScript sees only a string and
 * cannot report a wrong or outdated path at compile time.
 */
@binds("resources/Windows/WinDebrisAd")
export class WinDebrisAdBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_sure!: Node;
	Sprite_sure!: Sprite;
	Button_sure!: Button;
	/**
	 * Typed, but not initialised here; methods called on it before the binding has been filled
	 * fail at runtime rather than at compile time.
	 */
	ADStateComponent_sure!: ADStateComponent;
	Node_icon!: Node;
	Sprite_icon!: Sprite;
	Node_count!: Node;
	/**
	 * Text only; the number behind it is not kept in this class, so the label should be refreshed
	 * when that number changes.
	 */
	Label_count!: Label;
	Node_title!: Node;
	Label_title!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinDebrisAd: WinDebrisAd;
	}
}
