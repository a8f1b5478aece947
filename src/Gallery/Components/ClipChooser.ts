import { Button } from "@/Components/Button/Button";
import type { Animation } from "@/Engine/Animation/Animation";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";

/** Lets the buttons inside its node play animation clips. Each button has the name of its clip. */
export class ClipChooser extends Component {
	@stored player: Animation | null = null;

	override start(): void {
		for (const { node } of this.node.getComponentsInChildren(Button)) {
			node.on("touch-end", () => this.player?.play(node.name));
		}
	}
}
