/*
 * Lays out the guide's speech bubble, pinned 420 above the bottom, with the speaker, the words and
 * a small hint inside it.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Widget } from "@/Engine/Layout/Widget";

/**
 * The speaker stands at y 104, close to the bubble's top edge at 107. The low anchor keeps the
 * feet near that point at any scale, and the name plate is drawn over them.
 */
export default (
	<node name="WinGuideDialog">
		<Image name="DialogContent" bind path="Tip/talk" sliced width={706} height={214}>
			<Widget bottom={420} horizontalCenter={0} />
			<node name="RoleLeft" bind x={-226} y={104}>
				<Image name="Role" path="Images/Speaker/speaker_1" anchorY={0.063} scale={1.16} />
				<Image name="NameBg" path="Tip/name_plate" sliced width={150} height={52} x={0} y={-8}>
					<TitleLabel name="Name" text="小灯" size={29} y={3} />
				</Image>
			</node>
			<RichWords name="Content" bind onPaper text="点这里，把英雄喊来。" size={33} width={620} fit="wrap" y={4} />
			<BodyLabel name="Tip" bind text="点手指的地方" size={23} color={0xa0622c} anchorX={1} x={318} y={-68} />
		</Image>
	</node>
);
