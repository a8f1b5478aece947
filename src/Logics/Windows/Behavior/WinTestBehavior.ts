// Written by tools/bindings.ts from assets/resources/Windows/WinTest.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { WinTest } from "@/Logics/Windows/UI/WinTest";

/**
 * Declares the fields of a test window: a close button, a container with a Layout and the buttons
 * AddCar and ReduceCar. The class attaches no click handler and keeps no count, so both the steps
 * and their limits are up to code that uses the buttons.
 */
@binds("resources/Windows/WinTest")
export class WinTestBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_Container!: Node;
	Layout_Container!: Layout;
	Node_AddCar!: Node;
	Sprite_AddCar!: Sprite;
	Button_AddCar!: Button;
	Node_ReduceCar!: Node;
	Sprite_ReduceCar!: Sprite;
	Button_ReduceCar!: Button;
}

/**
 * The key equals the last part of the bound path, and both name the same window.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinTest: WinTest;
	}
}
