import { Button } from "@/Components/Button/Button";
import type { Animation } from "@/Engine/Animation/Animation";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";

/** Each button below its node plays the clip that it is named after. */
export class ClipChooser extends Component {
	@stored player: Animation | null = null;

	override start(): void {
		for (const { node } of this.node.getComponentsInChildren(Button)) {
			node.on("touch-end", () => this.player?.play(node.name));
		}
	}
}
