/*
 * Shows the label styles, then two ways of fitting text into a box, and finally rich text with
 * tags. The same long text serves both kinds of fitting.
 */
import { BodyLabel, TextLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { asset } from "@/Engine/Prefab/references";
import { RichText } from "@/Engine/Text/RichText";

/**
 * Shown whole where it wraps. Its first 16 characters, up to the first full stop, go into the box
 * that shrinks its text.
 */
const LONG = "英雄们打完怪，都会来灯火镇歇脚。给他们备好酒菜，赚来的金币可以升级店铺，招募更多员工。";
/**
 * The img tag names a picture of the atlas that is passed to each RichText below. The second text
 * sets its own white in place of the brown of its node.
 */
const RICH = [
	`奖励：<img src="item_icon_1"/><color=#1640d3>钻石</c> +20`,
	`<color=#ffffff><outline width=2 color=#4F2B1C>出售 <size=40>5</size> 件</outline></color>`,
	`<b>店铺</b>等级 <u>12</u><br/>升级 >> <color=#3a944a>收益 +15%</c>`,
];

/**
 * The rich texts stand at 90 - index * 75, so 90, 15 and -60, from top to bottom.
 */
export default (
	<node name="Texts">
		<TitleLabel text="灯火镇" size={80} y={540} />
		<BodyLabel text="欢迎来到灯火镇！" size={40} y={450} />
		<TextLabel text="5800/10000" size={28} y={395} />

		<Panel width={640} height={200} y={250}>
			<BodyLabel text={LONG} fit="wrap" align="left" width={580} />
		</Panel>
		<Panel width={300} height={70} x={-170} y={90}>
			<BodyLabel text={LONG.slice(0, 16)} fit="shrink" width={270} height={40} />
		</Panel>
		<Panel width={300} height={70} x={170} y={90}>
			<BodyLabel text="酒馆" fit="shrink" width={270} height={40} />
		</Panel>

		<Panel width={640} height={300} y={-130}>
			{RICH.map((text, index) => (
				<node y={90 - index * 75} color={0x5b3018}>
					<RichText text={text} fontSize={30} atlas={asset(Atlas, "Images/CommonIcon/Item")} />
				</node>
			))}
		</Panel>
	</node>
);
