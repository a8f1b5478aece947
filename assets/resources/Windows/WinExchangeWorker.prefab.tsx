/*
 * Lays out the window that trades diamonds for worker fragments, with one button for ten and one
 * for a single fragment. The amounts and the fragment picture are empty until other code sets
 * them.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";

/**
 * Same size for both sides of the exchange, so they look equal.
 */
const ICON = { width: 84, height: 84 };
/**
 * With x -146 and 146, the width of 260 leaves 32 units between the buttons.
 */
const BUTTON = { width: 260, height: 84, y: -152 };

/**
 * Both counts are anchored on the left, so longer numbers grow away from their icon. Each starts
 * 16 units after it.
 */
export default (
	<node name="WinExchangeWorker">
		<WindowCommonAction />
		<CloseArea name="close" />
		<WindowFrame title="职员碎片不足" close="" width={670} height={480}>
			<BodyLabel
				name="tip"
				text="职员碎片不够用了...要不我收你点钻石换点碎片用用吧~"
				size={27}
				width={420}
				fit="wrap"
				y={124}
			/>
			<Panel name="exchange" look="well" width={560} height={130} y={4}>
				<Image name="gold" bind path="Icon/diamond" {...ICON} x={-200} />
				<BodyLabel name="goldcount" bind size={36} anchorX={0} x={-142} />
				<BodyLabel name="equals" text="=" size={44} />
				<Image name="point" bind {...ICON} x={92} />
				<BodyLabel name="pointcount" bind size={36} anchorX={0} x={150} />
			</Panel>
			<ColourButton name="ten" bind colour="gold" text={{ text: "兑换10点", size: 32 }} {...BUTTON} x={-146}>
				<BodyLabel name="tennum" bind size={22} />
			</ColourButton>
			<ColourButton name="one" bind colour="gold" text={{ text: "兑换1点", size: 32 }} {...BUTTON} x={146}>
				<BodyLabel name="onenum" bind size={22} />
			</ColourButton>
		</WindowFrame>
	</node>
);
