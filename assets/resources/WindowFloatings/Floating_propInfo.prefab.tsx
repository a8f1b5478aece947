/*
 * Shows the details of an item: icon, name, description and price. The heading and the price hint
 * are fixed, while `Floating_propInfo` receives references to the pieces that depend on the item.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import { Floating_propInfo } from "@/Logics/Windows/Floating/Floating_propInfo";

const panel = partsOf(Floating_propInfo);

/**
 * The description and the price share a vertical layout. Together they take 124 + 12 + 40 = 176
 * units, which fits below the name. `nodeCost` wraps the hint, coin and amount, so the component
 * can hide the whole price with one node.
 */
export default (
	<Image name="Floating_propInfo" path="Tip/talk" sliced width={440} height={306}>
		<Floating_propInfo parts={panel} />
		<Image name="band" path="Window/band_4" sliced width={392} height={46} y={112} />
		<BodyLabel name="heading" text="道具详情" size={25} y={112} />
		<Image name="icon" sprite={panel.icon} path="Icon/detail" width={84} height={84} x={-186} y={126} />
		<BodyLabel name="lblName" label={panel.lblName} size={36} y={62} />
		<node name="texts" y={-46}>
			<Layout kind={LayoutKind.vertical} resizes spacingY={12} />
			<Panel name="words" look="plank" width={392} height={124}>
				<RichWords name="richContent" rich={panel.richContent} size={25} width={350} fit="wrap" align="center" y={4} />
			</Panel>
			<node name="nodeCost" ref={panel.nodeCost} height={40}>
				<Layout resizes spacingX={6} />
				<BodyLabel name="hint" text="价格：" size={26} />
				<Image name="coin" path="Icon/coin" width={36} height={36} />
				<BodyLabel name="lblCost" label={panel.lblCost} size={32} />
			</node>
		</node>
	</Image>
);
