/*
 * Lays out the growth fund page of the activity window, with a scene, column heads and a clipped
 * list of levels. FundRow compares its level with LEVEL and takes isGet from the caller, and the
 * two decide the look of the row and what stands at its right end.
 */
import { AdButton } from "@/Components/Pieces/AdButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";
import { ActivityHub } from "@/Gallery/Design/ActivityHub";

/**
 * The player's level in this sample. Raising it to 16 would turn the row of level 16 to light
 * paper with a button.
 */
const LEVEL = 15;

/** What the fund pays at one level. */
function FundRow({ level, isGet = false, ...node }: NodeAttributes & { level: number; isGet?: boolean }) {
	// The level itself counts as reached, so 15 is open at 15 while 16 is not.
	const isReached = level <= LEVEL;
	// The rewards grow with the level: 13 gives 15 + 5 x 13 = 80 of item 1 and 1000 x 13 = 13000
	// of item 2. The right end shows the mark for a taken reward, the button for one that is
	// reached but not taken, or the words for one not reached. Since isGet isn't checked against
	// the level, pass it just for reached levels, or the mark and the words would overlap.
	return (
		<Panel name="row" look={isReached ? "paper" : "paper_dark"} width={506} height={112} {...node}>
			<node name="level" x={-184} y={4}>
				<BodyLabel name="before" text="角色达到" size={21} y={24} />
				<node name="words" y={-10}>
					<Layout resizes spacingX={4} />
					<BodyLabel name="lb_lv" text={`${level}`} size={36} color={0xd8432e} />
					<BodyLabel name="after" text="级" size={24} />
				</node>
			</node>
			<node name="nd_reward" x={-30} y={4}>
				<Layout resizes spacingX={20} />
				{[
					{ item: 1, quality: 4, count: 15 + 5 * level },
					{ item: 2, quality: 3, count: 1000 * level },
				].map(({ item, quality, count }) => (
					<ItemCell
						quality={quality}
						size={86}
						icon={`Images/CommonIcon/Item/item_icon_${item}`}
						count={{ text: `X${count}`, size: 21, x: 44, y: -27 }}
					/>
				))}
			</node>
			{isGet && <Image name="nd_get" path="Mark/got" x={168} y={4} />}
			{isReached && !isGet && (
				<AdButton name="btn_get" text={{ text: "领取", size: 28 }} width={150} height={76} x={164} y={4}>
					<RedPoint x={70} y={32} scale={1.15} />
				</AdButton>
			)}
			{!isReached && <BodyLabel name="nd_no" text="未达成" size={28} color={0xa0622c} x={166} y={4} />}
		</Panel>
	);
}

/**
 * Level 13 is taken, 14 and 15 can be collected, and 16 and 17 are still shut. Rows are 118 apart,
 * from 232 down to -240, and five of them make up the content's height of 590. The list is
 * declared 520 high, so the Mask hides what hangs below. A sixth row needs a taller content and a
 * new starting y.
 */
export default (
	<node name="WinActivity">
		<ActivityHub chosen={3}>
			<Image name="scene" path="Images/Scene/fund">
				<Widget top={9} horizontalCenter={0} />
				<Panel name="state" look="plank" width={124} height={50} x={178} y={76}>
					<TitleLabel name="lb_state" text="已购买" size={25} y={4} />
				</Panel>
			</Image>
			<BodyLabel name="hint" text="奖励超级丰厚的成长基金！ 不要错过哦！" size={25}>
				<Widget top={234} horizontalCenter={0} />
			</BodyLabel>
			<Panel name="heads" look="plank" width={506} height={52}>
				<Widget top={272} horizontalCenter={0} />
				<TitleLabel name="level" text="等级条件" size={24} x={-184} y={4} />
				<TitleLabel name="reward" text="成长基金奖励" size={24} x={-30} y={4} />
			</Panel>
			<node name="list" width={510} height={520}>
				<Widget top={330} bottom={14} horizontalCenter={0} />
				<Mask />
				<node name="content" width={510} height={590}>
					<Widget top={0} />
					{[13, 14, 15, 16, 17].map((level, place) => (
						<FundRow level={level} isGet={level === 13} y={232 - 118 * place} />
					))}
				</node>
			</node>
		</ActivityHub>
	</node>
);
