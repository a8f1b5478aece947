import { Button } from "@/Components/Button/Button";
import type { Animation } from "@/Engine/Animation/Animation";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";

/**
 * Connects the buttons inside its node with an animation. Each button plays the clip that has the same name as the
 * button.
 */
export class ClipChooser extends Component {
	@stored player: Animation | null = null;

	override start(): void {
		for (const { node } of this.node.getComponentsInChildren(Button)) {
			node.on("touch-end", () => this.player?.play(node.name));
		}
	}
}
