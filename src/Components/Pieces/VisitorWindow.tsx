/*
 * Assembles the window from back to front: the close area, then the frame with the scene picture,
 * then the caller's children. The visitor, the speech bubble and the time plank are children of
 * the scene picture, so their positions are relative to it and they move with it.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { type LabelOrText, labelOf, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { Speaker } from "@/Components/Pieces/Speaker";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Layout } from "@/Engine/Layout/Layout";

interface VisitorAttributes extends NodeAttributes {
	title: LabelOrText;
	height: number;
	/**
	 * Passed to `Speaker` as its `id`, which selects the visitor's picture.
	 */
	speaker: number;
	/**
	 * Name of a picture in "Images/Scene/", without that folder.
	 */
	scene: string;
	/**
	 * Stands between the clock icon and the fixed words "后离开" (leaves afterwards), so it should
	 * hold only the duration.
	 */
	time: LabelOrText;
	/** Text in the speech bubble, at most 350 design units wide. */
	words: NodeAttributes["children"];
}

/** Window of a visitor who offers something for a limited time. Place the children below the picture of the visitor. */
export function VisitorWindow({ title, height, speaker, scene, time, words, children, ...node }: VisitorAttributes) {
	// Measuring from half the height keeps the scene at the same distance from the upper edge in
	// windows of different heights. With a height of 900, `top` is 450 and the scene's `y` is 260.
	const top = height / 2;
	return (
		<node {...node}>
			<WindowCommonAction />
			<CloseArea name="close" />
			<WindowFrame title={title} close="" width={694} height={height} y={10}>
				<Image name="scene" path={`Images/Scene/${scene}`} y={top - 190}>
					<Speaker id={speaker} x={-196} y={-112} scale={1.02} />
					<Image name="bubble" path="Tip/speech" sliced width={390} height={140} x={98} y={34}>
						{words}
					</Image>
					<Panel name="time" look="plank" width={260} height={58} x={98} y={-88}>
						<node name="words" y={4}>
							<Layout resizes spacingX={6} />
							<Image name="clock" path="Mark/clock" width={34} height={34} />
							<TitleLabel size={26} {...labelOf(time)} />
							<TitleLabel name="after" text="后离开" size={24} />
						</node>
					</Panel>
				</Image>
				{children}
			</WindowFrame>
		</node>
	);
}
