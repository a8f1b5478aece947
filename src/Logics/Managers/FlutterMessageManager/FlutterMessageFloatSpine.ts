import { TTaskBoxChestInfo } from "@/Datas/TableConfig";
import type { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "../../Commons/CommonHelper";
import { ABS_FlutterMessage } from "./ABS_FlutterMessage";

const HEIGHT_ABOVE_CENTER = 150;
/** Duration of the fade-in, in seconds. */
const FADE_IN = 0.5;
const FADE_OUT = 0.3;

/** Toast about a treasure chest. The text begins with the chest's id, for example "2,宝箱已刷新！". */
export class FlutterMessageFloatSpine extends ABS_FlutterMessage {
	@stored sk_show!: SkeletonPlayer;
	@stored sp_box!: Sprite;
	@stored lb_desc!: Label;
	@stored nd_content!: Node;

	override async Show(text: string): Promise<void> {
		this.node.y += HEIGHT_ABOVE_CENTER;
		this.nd_content.opacity = 0;
		this.node.opacity = 0; // invisible until the picture of the chest has been loaded
		const [chest, desc = ""] = text.split(",");
		this.lb_desc.text = desc;
		await CommonHelper.SetSpriteFrame(this.sp_box, TTaskBoxChestInfo.getConfig(chest)?.box_icon ?? "");
		this.node.opacity = 255;

		const animation = this.sk_show.skeleton?.record.animations.animation;
		if (!animation) return;
		const rest = Math.max(0, animation.seconds - FADE_IN - FADE_OUT);
		tween(this.nd_content).to(FADE_IN, { opacity: 255 }).delay(rest).to(FADE_OUT, { opacity: 0 }).start();
		await new Promise<void>((resolve) => this.sk_show.play("animation", false, resolve));
	}
}
