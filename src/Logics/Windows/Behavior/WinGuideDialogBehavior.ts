// Written by tools/bindings.ts from assets/resources/Windows/WinGuideDialog.prefab.tsx
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import type { WinGuideDialog_Role } from "@/Logics/Windows/Item/WinGuideDialog_Role";
import type { WinGuideDialog } from "@/Logics/Windows/UI/WinGuideDialog";

/**
 * No Button is bound, so unlike most of the windows here there is no typed close or confirm
 * control to attach a click handler to.
 */
@binds("resources/Windows/WinGuideDialog")
export class WinGuideDialogBehavior extends BFW_WindowBehavior {
	Node_DialogContent!: Node;
	Sprite_DialogContent!: Sprite;
	Widget_DialogContent!: Widget;
	Node_RoleLeft!: Node;
	/**
	 * The type name is WinGuideDialog_Role and the element is RoleLeft. Both sides use the same
	 * type, so one routine can serve left and right.
	 */
	WinGuideDialog_Role_RoleLeft!: WinGuideDialog_Role;
	Node_RoleRight!: Node;
	WinGuideDialog_Role_RoleRight!: WinGuideDialog_Role;
	Node_Content!: Node;
	/**
	 * RichText rather than Label, as used for Tip below; text with markup belongs here, since a
	 * Label is a different component.
	 */
	RichText_Content!: RichText;
	Node_Tip!: Node;
	Label_Tip!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinGuideDialog: WinGuideDialog;
	}
}
