/*
 * Builds the window of one store: a board with its picture, progress, count of self-producing
 * places and special function, above a masked list. The rows come ready from the caller, and this
 * window only gives them their frame. The board starts 54 from the top and is 106 high, so the
 * list at 168 leaves a gap of 8 under it.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";

interface Store {
	title: string;
	/**
	 * The whole path of the picture, not a number to build one from.
	 */
	picture: string;
	/**
	 * `next` must not be 0, as the bar's fill is `now / next`.
	 */
	progress: [now: number, next: number];
	/** Places that produce by themselves: used, and allowed. */
	auto: [used: number, allowed: number];
	hasNewSkill?: boolean;
	/**
	 * The content node has a height of 0 and is held at the list's upper edge, so y 0 is that
	 * edge. Rows must place themselves with negative y, by their middles.
	 */
	rows: NodeAttributes["children"];
}

/** A store from inside: its level on the board above, below it a room for each of the staff. */
export function storeWindow({ title, picture, progress: [now, next], auto, hasNewSkill = false, rows }: Store) {
	return (
		<node name="WinBuildStore">
			<PageFrame title={{ text: title, name: "LbInfoLv", bind: true }} close="Close">
				<Panel name="InfoFrame" bind look="plank" width={656} height={106}>
					<Widget top={54} horizontalCenter={0} />
					<Image name="InfoSprite" bind path={picture} scale={0.54} x={-262} y={24} />
					<Meter
						name="InfoProgress"
						bind
						colour="blue"
						fill={now / next}
						width={216}
						height={34}
						x={-60}
						y={20}
						text={{ text: `${now}/${next}`, name: "LbInfoProgress", bind: true, size: 22 }}
					/>
					<TitleLabel name="LbTip" bind text="扩建建筑可获得更多经验" size={20} color={0xffe9c0} x={-60} y={-18} />
					<node name="BtnRepeatTip" bind width={108} height={80} x={107} y={3}>
						<Button scale={PRESS} />
						{auto[0] < auto[1] && <Image name="NdRepeatFalsh" bind path="Guide/glow" scale={0.36} x={-32} />}
						<Image name="SpriteRepeat" bind path="Mark/repeat" scale={1.05} x={-32} />
						<TitleLabel name="LbRepeat" bind text={`${auto[0]} / ${auto[1]}`} size={25} x={19} />
					</node>
					<ColourButton
						name="SpecialFunction"
						bind
						colour="blue"
						text={{ text: "特殊功能", size: 27 }}
						width={150}
						height={76}
						x={242}
						y={3}
					>
						{hasNewSkill && <RedPoint name="skillred" bind scale={1.2} x={68} y={32} />}
					</ColourButton>
				</Panel>
				<node name="List" bind width={660}>
					<Widget top={168} bottom={38} horizontalCenter={0} />
					<Mask />
					<node name="content" width={660} height={0}>
						<Widget top={0} horizontalCenter={0} />
						{rows}
					</node>
				</node>
			</PageFrame>
		</node>
	);
}
