// Written by tools/bindings.ts from assets/resources/Windows/WinGameCG.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Animation } from "@/Engine/Animation/Animation";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import type { WinGameCG } from "@/Logics/Windows/UI/WinGameCG";

/**
 * Node and Animation are also global DOM type names. The type imports shadow them, and where the
 * DOM library is enabled, dropping an import could silently switch a field to the browser type
 * instead of giving a missing-name error.
 */
@binds("resources/Windows/WinGameCG")
export class WinGameCGBehavior extends BFW_WindowBehavior {
	Node_next!: Node;
	Widget_next!: Widget;
	Button_next!: Button;
	/**
	 * The component type itself contains an underscore: GuideComponent_RectPoint is the type and
	 * next is the element.
	 */
	GuideComponent_RectPoint_next!: GuideComponent_RectPoint;
	Node_GameCG!: Node;
	Sprite_GameCG!: Sprite;
	Widget_GameCG!: Widget;
	Animation_GameCG!: Animation;
	Node_jump!: Node;
	/**
	 * Separate from Button_next and without a Sprite field of its own, so its picture cannot be
	 * changed through a Sprite_jump member.
	 */
	Button_jump!: Button;
	ThumbArea_jump!: ThumbArea;
	Widget_jump!: Widget;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinGameCG: WinGameCG;
	}
}
