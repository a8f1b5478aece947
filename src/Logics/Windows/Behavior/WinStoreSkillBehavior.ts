// Written by tools/bindings.ts from assets/resources/Windows/WinStoreSkill.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { WinStoreSkill } from "@/Logics/Windows/UI/WinStoreSkill";

/**
 * Gives typed access to the close button and the scrolling list of the skill window. The field
 * names are case-sensitive: the node is List here, so ScrollView_list would not compile.
 */
@binds("resources/Windows/WinStoreSkill")
export class WinStoreSkillBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_List!: Node;
	ScrollView_List!: ScrollView;
	/**
	 * Shares the node List with the ScrollView; no field is declared for an entry of the list.
	 */
	ScrollViewLayout_List!: ScrollViewLayout;
}

/**
 * Merging adds to the interface and leaves the keys from other files in place.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinStoreSkill: WinStoreSkill;
	}
}
