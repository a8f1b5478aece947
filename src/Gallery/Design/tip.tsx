/*
 * Builds a small question window with one or two buttons. Both buttons are in the tree either way:
 * `isDoubleBtn` shows the second and moves the first aside. `hasIcon` makes the first one gold
 * with a diamond before its words, for an answer that costs something.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Caption, ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Layout } from "@/Engine/Layout/Layout";

interface Tip {
	title?: string;
	tip: string;
	sure?: string;
	hasIcon?: boolean;
	isDoubleBtn?: boolean;
}

/** The plain question. */
export function tip({ title = "提示", tip, sure = "确认", hasIcon = false, isDoubleBtn = false }: Tip) {
	// Two buttons of 270 stand at -166 and 166, which leaves 62 between them; a single one stands
	// at 0. The button and its caption choose their colour separately, so both conditions must
	// change together.
	return (
		<node name="WinTip">
			<CloseArea name="close" />
			<WindowFrame title={{ text: title, name: "title", bind: true }} close="" width={660} height={410} y={20}>
				<BodyLabel name="tip" bind text={tip} size={32} width={460} fit="wrap" y={50} />
				<BodyLabel name="errtip" bind text="" size={25} color={0xd8432e} width={540} fit="wrap" y={-36} />
				<ColourButton
					name="sure"
					bind
					colour={hasIcon ? "gold" : "green"}
					width={270}
					height={92}
					x={isDoubleBtn ? -166 : 0}
					y={-112}
				>
					<node name="words" y={3}>
						<Layout resizes spacingX={8} />
						<Image name="sure_Icon" bind path="Icon/diamond" width={44} height={44} active={hasIcon} />
						<Caption name="suretip" bind colour={hasIcon ? "gold" : "green"} text={sure} size={36} y={0} />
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
					active={isDoubleBtn}
				/>
			</WindowFrame>
		</node>
	);
}
