// Written by tools/bindings.ts from assets/resources/Windows/WinGuidePoint.prefab.tsx
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Animation } from "@/Engine/Animation/Animation";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { WinGuidePoint } from "@/Logics/Windows/UI/WinGuidePoint";

/**
 * Exposes two elements, each with a node and an Animation, so the two can be played, stopped or
 * hidden independently.
 */
@binds("resources/Windows/WinGuidePoint")
export class WinGuidePointBehavior extends BFW_WindowBehavior {
	/**
	 * The spelling HightLight is part of the bound name and is repeated in the Animation field;
	 * keep both in step with the prefab.
	 */
	Node_HightLight!: Node;
	Animation_HightLight!: Animation;
	Node_Finger!: Node;
	Animation_Finger!: Animation;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinGuidePoint: WinGuidePoint;
	}
}
