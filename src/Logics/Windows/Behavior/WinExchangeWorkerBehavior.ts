// Written by tools/bindings.ts from assets/resources/Windows/WinExchangeWorker.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { WinExchangeWorker } from "@/Logics/Windows/UI/WinExchangeWorker";

/**
 * The elements come in pairs, an item and its number: gold with goldcount, point with pointcount,
 * ten with tennum, one with onenum. A change to one half of a pair usually needs the other half
 * checked.
 */
@binds("resources/Windows/WinExchangeWorker")
export class WinExchangeWorkerBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_gold!: Node;
	Sprite_gold!: Sprite;
	Node_goldcount!: Node;
	Label_goldcount!: Label;
	Node_point!: Node;
	Sprite_point!: Sprite;
	Node_pointcount!: Node;
	Label_pointcount!: Label;
	Node_ten!: Node;
	Sprite_ten!: Sprite;
	/**
	 * ten and one are independent buttons with the same set of fields, so a shared handler has to
	 * be told which of them was pressed.
	 */
	Button_ten!: Button;
	Node_tennum!: Node;
	Label_tennum!: Label;
	Node_one!: Node;
	Sprite_one!: Sprite;
	Button_one!: Button;
	Node_onenum!: Node;
	Label_onenum!: Label;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		/**
		 * Type information only; the declaration emits no JavaScript and does not create or
		 * register a window.
		 */
		WinExchangeWorker: WinExchangeWorker;
	}
}
