// Written by tools/bindings.ts from assets/resources/Windows/WinLanguage.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { ToggleGroup } from "@/Engine/Controls/ToggleGroup";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { WinLanguage } from "@/Logics/Windows/UI/WinLanguage";

/**
 * Only the toggle group is bound, not the single toggles, so the choices must be reached through
 * the group or its node.
 */
@binds("resources/Windows/WinLanguage")
export class WinLanguageBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_now!: Node;
	/**
	 * In this window now is a Label; in WinChooseWorkerBehavior the same element name carries a
	 * Button, so names do not carry meaning across windows.
	 */
	Label_now!: Label;
	Node_tgl!: Node;
	/**
	 * Declared as ToggleGroup although the prefix says ToggleContainer.
	 */
	ToggleContainer_tgl!: ToggleGroup;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinLanguage: WinLanguage;
	}
}
