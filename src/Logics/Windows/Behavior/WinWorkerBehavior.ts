// Written by tools/bindings.ts from assets/resources/Windows/WinWorker.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Toggle } from "@/Engine/Controls/Toggle";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import type { WinWorker } from "@/Logics/Windows/UI/WinWorker";

/**
 * Declares the typed parts of the worker window: two toggles, has and all, and one scrolling list.
 * Both toggles face a single list field, so switching between them means filling the same list
 * again instead of showing another one.
 */
@binds("resources/Windows/WinWorker")
export class WinWorkerBehavior extends BFW_WindowBehavior {
	Node_has!: Node;
	Sprite_has!: Sprite;
	Button_has!: Button;
	/**
	 * has and all each carry a Button and a Toggle, so a click handler and a toggle handler on one
	 * node are separate subscriptions.
	 */
	Toggle_has!: Toggle;
	Node_red!: Node;
	Sprite_red!: Sprite;
	/**
	 * The red point is declared on its own node red; there is no such field for all.
	 */
	RedPointComponent_red!: RedPointComponent;
	Node_all!: Node;
	Sprite_all!: Sprite;
	Button_all!: Button;
	Toggle_all!: Toggle;
	Node_list!: Node;
	Widget_list!: Widget;
	ScrollView_list!: ScrollView;
	ScrollViewLayout_list!: ScrollViewLayout;
}

/**
 * The value type is the UI class, so members beyond the fields above are visible too.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinWorker: WinWorker;
	}
}
