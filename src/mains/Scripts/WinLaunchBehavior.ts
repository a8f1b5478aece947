// Written by tools/bindings.ts from assets/main_resources/Windows/WinLaunch.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { MachineWidget } from "@/Components/Widget/MachineWidget";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Animation } from "@/Engine/Animation/Animation";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { WinLaunch } from "@/mains/Scripts/WinLaunch";

/**
 * The path is that of the prefab without `assets/` and the file extension, so it has to change
 * when the prefab moves.
 */
@binds("main_resources/Windows/WinLaunch")
export class WinLaunchBehavior extends BFW_WindowBehavior {
	/**
	 * The `!` marks fields that this class does not set itself, so they must not be read before
	 * the binding has filled them. The part of a name before the underscore matches the declared
	 * type.
	 */
	Node_life!: Node;
	Animation_life!: Animation;
	Node_LoadContainer!: Node;
	Node_Load!: Node;
	Sprite_Load!: Sprite;
	ProgressBar_Load!: ProgressBar;
	Node_Progress!: Node;
	Label_Progress!: Label;
	Node_Login!: Node;
	Button_Login!: Button;
	Widget_Login!: Widget;
	MachineWidget_Login!: MachineWidget;
	Node_Version!: Node;
	Label_Version!: Label;
	Widget_Version!: Widget;
	Node_BuildTime!: Node;
	Label_BuildTime!: Label;
	Widget_BuildTime!: Widget;
	Node_Tip!: Node;
	Label_Tip!: Label;
	Widget_Tip!: Widget;
	Node_OpenAgeTip!: Node;
	Sprite_OpenAgeTip!: Sprite;
	Button_OpenAgeTip!: Button;
	Node_CloseAgeTip!: Node;
	Button_CloseAgeTip!: Button;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	// Merges an entry into the shared interface, for the type checker only. `WinLaunch` comes in
	// by `import type`, so this adds no import cycle at run time.
	interface Windows {
		WinLaunch: WinLaunch;
	}
}
