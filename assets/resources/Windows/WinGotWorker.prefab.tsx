import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Fireworks } from "@/Components/Pieces/Fireworks";
import { Image, picture } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Layout } from "@/Engine/Layout/Layout";
import { asset } from "@/Engine/Prefab/references";

/** Window for a new worker, or for a worker with a new level. */
export default (
	<node name="WinGotWorker">
		<Animation clips={[asset(Clip, "Games/UI/worker_card")]} />
		<CloseArea name="close" />
		<Fireworks />
		<Image name="glow" path="Guide/glow" scale={3.4} y={40} />
		<Image name="rays" path="Guide/rays" scale={2.1} y={40}>
			<Animation clips={[asset(Clip, "Games/UI/light")]} playsOnLoad />
		</Image>
		<Image name="quality" bind path="Images/WorkerQuality/quality4" sliced width={356} height={450} y={28}>
			<Image name="shine" path="Guide/rays" scale={0.82} y={40} />
			<Image name="shadow" path="Guide/shadow" scale={1.7} y={-96} />
			<Image name="icon" bind scale={2.1} y={28} />
			<Image name="quality2" bind path="Images/WorkerQuality/qualityname4" sliced width={304} height={70} y={-148}>
				<TitleLabel name="name2" bind size={42} color={0x5b3018} y={1} />
				<TitleLabel name="name" bind size={42} y={5} />
			</Image>
			<TitleLabel name="lv" bind size={40} anchorX={0} x={-152} y={182} />
			<Image name="new" bind path="Mark/new" scale={1.6} x={-146} y={186} />
		</Image>
		<Panel name="build" look="plank" width={280} height={84} y={-246}>
			<node name="words" y={4}>
				<Layout resizes spacingX={22} />
				<node name="picture" width={106} height={70}>
					<Image name="build_icon" bind scale={0.36} y={12} />
				</node>
				<TitleLabel name="build_name" bind size={36} />
			</node>
		</Panel>
		<Image name="title" bind path="Word/new_worker" scale={1.6} y={304}>
			<StateSpriteFrame arr_name={["new", "lv"]} arr_frame={[picture("Word/new_worker"), picture("Word/level_up")]} />
		</Image>
	</node>
);
