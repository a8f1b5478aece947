import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Skeleton } from "@/Engine/Animation/Skeleton";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { asset, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { FlutterMessageFloatSpine } from "@/Logics/Managers/FlutterMessageManager/FlutterMessageFloatSpine";

const show = ref(SkeletonPlayer);
const box = ref(Sprite);
const desc = ref(Label);
const content = ref(Node);

/** A chest in a burst of light, and what there is to say of it. */
export default (
	<node name="BoxTaskDoneTip">
		<FlutterMessageFloatSpine sk_show={show} sp_box={box} lb_desc={desc} nd_content={content} />
		<node name="show">
			<SkeletonPlayer ref={show} skeleton={asset(Skeleton, "Games/UI/chest_news")} />
		</node>
		<node name="content" ref={content}>
			<Image name="box" sprite={box} scale={1.15} />
			<Image path="Tip/toast" sliced width={330} height={56} y={-104}>
				<TitleLabel name="desc" label={desc} size={30} y={2} />
			</Image>
		</node>
	</node>
);
