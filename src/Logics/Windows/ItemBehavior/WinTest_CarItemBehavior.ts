// Written by tools/bindings.ts from assets/resources/WindowItems/WinTest_CarItem.prefab.tsx
import { BFW_ItemBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_ItemBehavior";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";

/**
 * Ties a prefab to an item behaviour that adds four fields, two nodes and two labels, with no
 * initialisers and no logic of its own.
 */
@binds("resources/WindowItems/WinTest_CarItem")
export class WinTest_CarItemBehavior extends BFW_ItemBehavior {
	Node_Id!: Node;
	Label_Id!: Label;
	Node_Name!: Node;
	Label_Name!: Label;
}
