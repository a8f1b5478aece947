// Written by tools/bindings.ts from assets/resources/Windows/WinShop.prefab.tsx
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { WinShop } from "@/Logics/Windows/UI/WinShop";

/**
 * Declares three parts of the shop window, top, center and free, with a Layout for diamondlist,
 * centerlist and freelist. No Button is declared, so code that adds goods to a list has to take
 * the click targets from the goods themselves.
 */
@binds("resources/Windows/WinShop")
export class WinShopBehavior extends BFW_WindowBehavior {
	Node_top!: Node;
	Node_diamondlist!: Node;
	Layout_diamondlist!: Layout;
	Node_center!: Node;
	Node_centerlist!: Node;
	Layout_centerlist!: Layout;
	Node_free!: Node;
	Node_freelist!: Node;
	Layout_freelist!: Layout;
}

/**
 * Lets typed code look up the shop's UI class by its name.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinShop: WinShop;
	}
}
