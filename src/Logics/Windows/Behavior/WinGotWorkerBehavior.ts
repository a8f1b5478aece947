// Written by tools/bindings.ts from assets/resources/Windows/WinGotWorker.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Animation } from "@/Engine/Animation/Animation";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { WinGotWorker } from "@/Logics/Windows/UI/WinGotWorker";

/**
 * Several elements differ only by a trailing 2, such as quality and quality2 or name and name2.
 * They are distinct objects, so setting one does not update its partner.
 */
@binds("resources/Windows/WinGotWorker")
export class WinGotWorkerBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_lihua!: Node;
	/**
	 * An engine Animation, not the browser type of the same name; the type import decides this.
	 */
	Animation_lihua!: Animation;
	Node_quality!: Node;
	Sprite_quality!: Sprite;
	Node_icon!: Node;
	Sprite_icon!: Sprite;
	Node_quality2!: Node;
	Sprite_quality2!: Sprite;
	Node_name2!: Node;
	Label_name2!: Label;
	Node_name!: Node;
	Label_name!: Label;
	Node_lv!: Node;
	Label_lv!: Label;
	Node_new!: Node;
	Sprite_new!: Sprite;
	Node_build_icon!: Node;
	Sprite_build_icon!: Sprite;
	Node_build_name!: Node;
	Label_build_name!: Label;
	Node_title!: Node;
	/**
	 * The title is a picture here, not a Label as in several other windows, so it cannot be
	 * changed by assigning text.
	 */
	Sprite_title!: Sprite;
	/**
	 * Shares the title element with the sprite, offering a second route to the same picture.
	 */
	StateSpriteFrame_title!: StateSpriteFrame;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinGotWorker: WinGotWorker;
	}
}
