/*
 * Combines a skeleton animation with a box picture and a line of text, which
 * `FlutterMessageFloatSpine` controls through its parts.
 */
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Skeleton } from "@/Engine/Animation/Skeleton";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { asset, partsOf } from "@/Engine/Prefab/references";
import { FlutterMessageFloatSpine } from "@/Logics/Managers/FlutterMessageManager/FlutterMessageFloatSpine";

/**
 * The skeleton stays outside `nd_content`, so the component can move or fade the box and its text
 * without changing the animation in `show`.
 */
const tip = partsOf(FlutterMessageFloatSpine);

/** Toast with news about the chest task. */
export default (
	<node name="BoxTaskDoneTip">
		<FlutterMessageFloatSpine parts={tip} />
		<node name="show">
			<SkeletonPlayer ref={tip.sk_show} skeleton={asset(Skeleton, "Games/UI/chest_news")} />
		</node>
		<node name="content" ref={tip.nd_content}>
			<Image name="box" sprite={tip.sp_box} scale={1.15} />
			<Image path="Tip/toast" sliced width={330} height={56} y={-104}>
				<TitleLabel name="desc" label={tip.lb_desc} size={30} y={2} />
			</Image>
		</node>
	</node>
);
