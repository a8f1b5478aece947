// Written by tools/bindings.ts from assets/resources/Windows/WinSelectHero.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import type { WinSelectHero_Hero } from "@/Logics/Windows/Item/WinSelectHero_Hero";
import type { WinSelectHero } from "@/Logics/Windows/UI/WinSelectHero";

/**
 * Declares a title, a container with a Layout and one Hero node for the hero selection window.
 * There is a single Hero field, not an array, so further heroes in the container can't be reached
 * through these fields.
 */
@binds("resources/Windows/WinSelectHero")
export class WinSelectHeroBehavior extends BFW_WindowBehavior {
	Node_Title!: Node;
	Label_Title!: Label;
	Node_HeroContainer!: Node;
	Layout_HeroContainer!: Layout;
	Node_Hero!: Node;
	/**
	 * Type names may contain underscores: this is type WinSelectHero_Hero on node Hero, and
	 * GuideComponent_RectPoint_Hero below splits the same way. Cutting at the first underscore
	 * would give wrong names.
	 */
	WinSelectHero_Hero_Hero!: WinSelectHero_Hero;
	Button_Hero!: Button;
	GuideComponent_RectPoint_Hero!: GuideComponent_RectPoint;
}

/**
 * Adds the name to keyof Windows, so a misspelled window name can be caught at compile time.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinSelectHero: WinSelectHero;
	}
}
