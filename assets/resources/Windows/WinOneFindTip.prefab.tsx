/*
 * Lays out the window that asks the player to confirm a quick recruitment of several heroes. A
 * masked picture shows five heroes before a landscape, and below it are the cost text, the confirm
 * button and a box to stop the reminder. The title, text, button and box are marked `bind`.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { RichWords } from "@/Components/Pieces/RichWords";
import { TickBox } from "@/Components/Pieces/toggles";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Mask } from "@/Engine/Shapes/Mask";

/** Ids of the heroes in the window's picture. */
const HEROES = [9, 12, 1, 11, 15];

/**
 * The index places each hero: index 0 stands at x -216 and is mirrored, index 2 at x 0 is not.
 * Even places sit at y -30 and odd ones at -12. The `- 2` centres exactly five heroes, so change
 * it with the length of `HEROES`. The tip holds two `%s` marks, the energy first and the number of
 * heroes second, and a new text must keep that order.
 */
export default (
	<node name="WinOneFindTip">
		<WindowCommonAction />
		<CloseArea />
		<WindowFrame title={{ text: "一键招募", name: "title", bind: true }} close="" width={660} height={640} y={10}>
			<node name="picture" width={584} height={236} y={128}>
				<node name="view" width={580} height={232}>
					<Mask />
					<Image name="icon" bind path="Games/Post/landscape" y={10} />
					{HEROES.map((hero, index) => (
						<Image
							name="hero"
							path={`Images/Hero/hero_body_${hero}`}
							scaleX={index < 2 ? -0.82 : 0.82}
							scaleY={0.82}
							x={(index - 2) * 108}
							y={index % 2 ? -12 : -30}
						/>
					))}
				</node>
				<Image name="edge" path="Window/picture_cut" sliced width={584} height={236} />
			</node>
			<RichWords
				name="tip"
				bind
				onPaper
				text="消耗当前%s能量，快速招揽<color=#e53838>%s</c> 名英雄！"
				size={30}
				width={560}
				fit="wrap"
				align="center"
				y={-32}
			/>
			<ColourButton name="sure" bind text={{ text: "确定", size: 36 }} width={290} height={92} y={-124} />
			<TickBox name="toggle" bind x={-70} y={-212}>
				<BodyLabel name="words" text="不再提示" size={27} x={96} />
			</TickBox>
		</WindowFrame>
	</node>
);
