import { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Component } from "@/Engine/Scene/Component";
import "./WinGallery";

/** Opens the gallery's example window when the player clicks the node's button. */
export class WindowOpener extends Component {
	static needs = [Button];

	override start(): void {
		this.node.getComponent(Button)?.on("click", () => BFW.UIMgr.Open("WinGallery"));
	}
}
