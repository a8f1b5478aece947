/*
 * Lays out a bubble about one item, with its name, a description and a price, all written in place
 * as sample text. The parts of the price have no x, because `Layout` puts them in a row with a
 * space of 6.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout } from "@/Engine/Layout/Layout";

/**
 * The description wraps at 350 inside a panel of 392, which leaves 21 on each side.
 */
export default (
	<Image name="Floating_propInfo" path="Tip/talk" sliced width={440} height={306}>
		<Image name="band" path="Window/band_4" sliced width={392} height={46} y={112} />
		<BodyLabel name="heading" text="道具详情" size={25} y={112} />
		<Image name="icon" path="Icon/detail" width={84} height={84} x={-186} y={126} />
		<BodyLabel name="lblName" text="传世米酒" size={36} y={62} />
		<Panel name="words" look="plank" width={392} height={124} y={-20}>
			<RichWords
				name="richContent"
				text="米香绵软，三碗不过桥。<br/><color=#95F204>客人买完都想找怪物切磋</color>"
				size={25}
				width={350}
				fit="wrap"
				align="center"
				y={4}
			/>
		</Panel>
		<node name="nodeCost" y={-112}>
			<Layout resizes spacingX={6} />
			<BodyLabel name="hint" text="价格：" size={26} />
			<Image name="coin" path="Icon/coin" width={36} height={36} />
			<BodyLabel name="lblCost" text="38" size={32} />
		</node>
	</Image>
);
