import { SimpleAssets } from "@/Components/Assets/SimpleAssets";
import { stored } from "@/Engine/Prefab/stored";
import type { RichText } from "@/Engine/Text/RichText";
import { tween } from "@/Engine/Tween/Tween";
import { ABS_FlutterMessage } from "./ABS_FlutterMessage";

/** Toast that moves up after it has appeared. */
export class FlutterMessageInPosition extends ABS_FlutterMessage {
	/** Text of the toast. Null if the prefab contains no text. */
	@stored Context: RichText | null = null;
	/** Duration of the movement, in seconds. */
	@stored flyTime = 1;
	@stored flyHeight = 100;

	override async Show(text: string): Promise<void> {
		if (this.Context) {
			this.Context.atlas = SimpleAssets.Instance?.SpriteAtlas ?? null;
			this.Context.text = text;
		}
		await tween(this.node).by(this.flyTime, { y: this.flyHeight }).start();
	}
}
