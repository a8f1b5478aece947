/*
 * Lays out a merchant's window on the shared Visitor: his words, a carpet of wanted items and two
 * ways to sell. WISHES feeds the cells on the carpet, while Price and Deal build both buttons, so
 * the plain sale and the one with the play mark keep the same shape. The sums are fixed texts.
 */
import { Button } from "@/Components/Button/Button";
import { Caption, ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout } from "@/Engine/Layout/Layout";
import { Visitor } from "@/Gallery/Design/visitor";

/**
 * The stock is compared with the need when the cell is drawn. A stock equal to the need counts as
 * enough, so 8/8 is green, and 5/4 is too; a stock of 3 for a need of 4 would turn red.
 */
const WISHES = [
	{ item: 1003, quality: 3, stock: 9, need: 6 },
	{ item: 1006, quality: 2, stock: 8, need: 8 },
	{ item: 1010, quality: 2, stock: 5, need: 4 },
	{ item: 1001, quality: 1, stock: 15, need: 10 },
];

/** What he pays, over the word for how. */
function Price({ name, text }: { name: string; text: string }) {
	// The given name goes to the label of the sum, while the outer node is called price in both
	// buttons.
	return (
		<node name="price" y={24}>
			<Layout resizes spacingX={6} />
			<Image name="coin" path="Icon/coin" width={42} height={42} />
			<TitleLabel name={name} bind text={text} size={34} />
		</node>
	);
}

function Deal({ colour, children, ...node }: NodeAttributes & { colour: "green" | "purple" }) {
	// The rest is spread last, so a caller may override the width and height set here.
	return (
		<ColourButton colour={colour} width={308} height={116} {...node}>
			{children}
		</ColourButton>
	);
}

/**
 * The second sum is the first times the rate on its button: 5020 x 20 = 100400. Change the three
 * texts together.
 */
export default (
	<Visitor
		name="WinBusiness"
		title="神秘商人"
		height={730}
		speaker={3}
		scene="market_night"
		time={{ text: "00:21:47", name: "time", bind: true }}
		words={
			<BodyLabel
				name="words"
				text={"俺急需以下材料炼金，\n如果你有的话赶紧卖给我吧！\n我高价回收！！"}
				size={24}
				y={4}
			/>
		}
	>
		<Panel name="carpet" look="well" width={636} height={176} y={-64}>
			<node name="Layout" bind>
				<Layout resizes spacingX={18} />
				{WISHES.map(({ item, quality, stock, need }) => (
					<ItemCell
						name="prefab"
						quality={quality}
						size={132}
						icon={{ path: `Images/CommonIcon/Item/item_icon_${item}`, y: 12 }}
					>
						<Button scale={PRESS} />
						<RichWords
							name="rich_num"
							text={`<color=${stock < need ? "#ff3f68" : "#3fff83"}>${stock}</color>/${need}`}
							size={29}
							align="center"
							y={-42}
						/>
					</ItemCell>
				))}
			</node>
		</Panel>
		<Deal name="sell" bind colour="green" x={-164} y={-236}>
			<Price name="price1" text="+5020" />
			<Caption colour="green" name="caption" text="出售" size={30} y={-26} />
		</Deal>
		<Deal name="ad" bind colour="purple" x={164} y={-236}>
			<Price name="price2" text="+100400" />
			<node name="words" y={-26}>
				<Layout resizes spacingX={8} />
				<Image name="play" path="Mark/play" width={42} height={42} />
				<Caption colour="purple" name="rate" bind text="收益X20" size={30} y={0} />
			</node>
		</Deal>
	</Visitor>
);
