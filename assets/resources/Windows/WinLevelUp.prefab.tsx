import { Button } from "@/Components/Button/Button";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Widget } from "@/Engine/Layout/Widget";

/** Window with a short talk about the player's new level. A tap anywhere continues the talk. */
export default (
	<node name="WinLevelUp">
		<node name="back" bind>
			<Widget top={0} bottom={0} left={0} right={0} />
			<Button />
			<TitleLabel name="caption" text="点击继续>>" size={24}>
				<Widget bottom={90} horizontalCenter={0} />
			</TitleLabel>
		</node>
		<Image name="item" bind path="Tip/talk" sliced width={440} height={200}>
			<BodyLabel name="Info" bind size={30} width={380} fit="wrap" y={4} />
		</Image>
		<Image name="icon" bind anchorY={0.063} scale={1.16} y={-100} />
	</node>
);
