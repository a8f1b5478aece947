/*
 * Defines a popup window that closes from either of its two buttons. Importing the module
 * registers the window, and `WindowOpener` relies on that import before it opens the window by
 * key.
 */
import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import { binds } from "@/Engine/Prefab/ViewBinding";

@binds("resources/Windows/WinGallery")
class WinGalleryBehavior extends BFW_WindowBehavior {
	Button_close!: Button;
	Button_sure!: Button;
}

@BFW.Decorator.RegisterWindow
export class WinGallery extends BFW_Window<WinGalleryBehavior> {
	/**
	 * `WindowOpener` passes this same string to `BFW.UIMgr.Open`, so both must change together.
	 */
	protected override mKey = "WinGallery";
	protected override mLayerType = EnumWindowLayerType.ePopup;

	override OnLoad(): void {
		const { Button_close, Button_sure } = this.Behavior;
		for (const button of [Button_close, Button_sure]) this.onTap(button, this.close);
	}
}
