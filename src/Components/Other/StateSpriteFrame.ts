import type { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";

/** Shows a different picture for each named state. The sprite keeps its own picture until code sets a state. */
export class StateSpriteFrame extends Component {
	static needs = [Sprite];

	@stored arr_frame: (Picture | null)[] = [null, null];
	/** Name of the state for each picture in `arr_frame`, in the same order. */
	@stored arr_name = ["idle", "active"];
	@stored _state = "idle";

	get state(): string {
		return this._state;
	}

	set state(value: string) {
		this._state = value;
		this.UpdateUI();
	}

	UpdateUI(): void {
		const picture = this.arr_frame[this.arr_name.indexOf(this._state)];
		if (picture === undefined) engine.platform.console.error("StateSpriteFrame不存在图片名:", this._state);

		const sprite = this.node.getComponent(Sprite);
		if (sprite) sprite.picture = picture ?? null;
	}
}
