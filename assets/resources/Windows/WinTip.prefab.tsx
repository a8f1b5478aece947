/*
 * Lays out a dialog with a main message, a smaller red message below it, and two buttons side by
 * side at the same height.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Caption, ColourButton } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Layout } from "@/Engine/Layout/Layout";

/**
 * The order matters: `arr_name` takes these names and `arr_frame` takes the pictures made from
 * them, so both lists match index by index. For example, index 1 is "gold" in one and
 * `Button/gold` in the other. Deriving the second list keeps their lengths equal.
 */
const LOOKS = ["green", "gold"];

export default (
	<node name="WinTip">
		<CloseArea />
		<WindowFrame title={{ text: "提示", name: "title", bind: true }} close="" width={660} height={410} y={20}>
			<BodyLabel name="tip" bind size={32} width={460} fit="wrap" y={50} />
			<BodyLabel name="errtip" bind size={25} color={0xd8432e} width={540} fit="wrap" y={-36} />
			<ColourButton name="sure" bind width={270} height={92} y={-112}>
				<StateSpriteFrame arr_name={LOOKS} arr_frame={LOOKS.map((look) => picture(`Button/${look}`))} />
				<node name="words" y={3}>
					<Layout resizes spacingX={8} />
					<Image name="sure_Icon" bind path="Icon/diamond" width={44} height={44} />
					<Caption name="suretip" bind text="确认" size={36} y={0} />
				</node>
			</ColourButton>
			<ColourButton
				name="cancel"
				bind
				colour="blue"
				text={{ text: "取消", name: "canceltip", bind: true, size: 36 }}
				width={270}
				height={92}
				x={166}
				y={-112}
			/>
		</WindowFrame>
	</node>
);
