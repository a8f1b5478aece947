/*
 * Lays out a contact window with two cards side by side, one for QQ and one for WeChat. Both come
 * from the same card function, which turns its arguments into node names and captions. The
 * pictures and the two lines under each are marked `bind`, and those lines get no text in the
 * layout.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { Speaker } from "@/Components/Pieces/Speaker";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";

/**
 * `kind` goes into node names and `word` into visible text. With `kind="qq"` the bound nodes are
 * `qq_er`, `qq1` and `qq2`, so renaming a kind also renames the nodes that other code may look up.
 */
function ServiceCard({ kind, word, ...node }: NodeAttributes & { kind: "qq" | "weix"; word: string }) {
	return (
		<Panel name="card" width={306} height={446} {...node}>
			<BodyLabel name="title" text={`${word}客服`} size={32} y={180} />
			<Image name={`${kind}_er`} bind path="Mark/code" width={214} height={214} y={48} />
			<TextLabel name="scan" text={`扫码添加${word}客服`} size={22} color={0xa0622c} y={-82} />
			<BodyLabel name={`${kind}1`} bind size={25} width={290} fit="shrink" y={-128} />
			<BodyLabel name={`${kind}2`} bind size={25} width={290} fit="shrink" y={-170} />
		</Panel>
	);
}

/**
 * The cards are 306 wide and centred at -159 and 159, which leaves a gap of 12 between them.
 */
export default (
	<node name="WinKefu">
		<WindowCommonAction />
		<CloseArea />
		<Image name="glow" path="Guide/glow" scale={1.5} y={370} />
		<Speaker id={1} y={252} />
		<WindowFrame title="联系客服" close="" width={690} height={630} y={-40}>
			<ServiceCard kind="qq" word="QQ" x={-159} y={14} />
			<ServiceCard kind="weix" word="微信" x={159} y={14} />
			<TextLabel name="note" text="*最晚次日回复并解决问题！" size={23} color={0xd8432e} y={-240} />
		</WindowFrame>
	</node>
);
