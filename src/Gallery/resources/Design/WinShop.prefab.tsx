/*
 * Builds the chest shop in two sections: three special chests in a row, and six free ones in a
 * grid below. ChestCard draws the part that the cards have in common, and the button passed as its
 * child tells how the chest is opened: free, for a price, after an advertisement or not until a
 * clock has run down. The shared BUTTON measures put each of these buttons in the same spot on its
 * card.
 */
import { AdButton } from "@/Components/Pieces/AdButton";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { SignButton } from "@/Components/Pieces/SignButton";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { GreyButton } from "../../Design/GreyButton";

interface Chest extends NodeAttributes {
	/** What its card is coloured by: 2 free, 5 for diamonds, 3 for an advertisement. */
	look: 2 | 3 | 5;
	/**
	 * Number of the closed box picture; 7 loads close_box_icon_7. It is independent of look.
	 */
	box: number;
	/**
	 * Declared again without a question mark, so a card with no button inside fails the type
	 * check.
	 */
	children: NodeAttributes["children"];
}

/**
 * The card is 208 wide because three of them with two gaps of 12 fill the 648 of either list
 * exactly. Children come last, after glow, box and info sign.
 */
function ChestCard({ look, box, children, ...node }: Chest) {
	return (
		<Image name="state" path={`Images/WorkerQuality/quality${look}`} sliced width={208} height={252} {...node}>
			<Image name="glow" path="Guide/glow" scale={0.74} y={38} />
			<Image name="icon" path={`Images/Box/close_box_icon_${box}`} scale={1.04} y={36} />
			<SignButton sign="info" name="btn_info" scale={0.8} x={76} y={98} />
			{children}
		</Image>
	);
}

/**
 * Spread after the other attributes, so these values win over a width, height or y written before
 * it. It sets no x.
 */
const BUTTON = { width: 176, height: 76, y: -74 };

/** While the clock runs the button takes no taps. */
function Waiting({ time }: { time: string }) {
	// Keeps the name btn_get of the button that it stands in for, and names the label lb_get,
	// which here holds the remaining time as ready text.
	return <GreyButton name="btn_get" text={{ text: time, name: "lb_get", size: 27 }} {...BUTTON} />;
}

/**
 * The free list holds one chest to tap, three with advertisements and two waiting, which makes two
 * full rows: 2 × 252 + 8 = 512 of its 516. The array in the middle serves just to repeat a card
 * three times; its numbers are not used. The awning is the last child of the page, so it hangs
 * over the sections.
 */
export default (
	<node name="WinShop">
		<PageFrame>
			<node name="center" bind width={660} height={330}>
				<Widget top={76} horizontalCenter={0} />
				<Heading text="特惠宝箱" size={32} y={134} width={480} />
				<node name="centerlist" bind width={648} height={252} y={-24}>
					<Layout spacingX={12} />
					<ChestCard look={2} box={7}>
						<ColourButton name="btn_get" text={{ text: "免费开启", size: 29 }} {...BUTTON}>
							<RedPoint scale={1.25} x={82} y={32} />
						</ColourButton>
					</ChestCard>
					<ChestCard look={5} box={9}>
						<PriceButton name="btn_get" icon="Icon/diamond" price={{ text: "38", size: 32 }} {...BUTTON} />
					</ChestCard>
					<ChestCard look={5} box={11}>
						<PriceButton name="btn_get" icon="Icon/diamond" price={{ text: "98", size: 32 }} {...BUTTON} />
					</ChestCard>
				</node>
			</node>
			<node name="free" bind width={660} height={590}>
				<Widget top={384} horizontalCenter={0} />
				<Heading text="免费宝箱" size={32} y={264} width={480} />
				<node name="freelist" bind width={648} height={516} y={-22}>
					<Layout kind={LayoutKind.grid} columns={3} spacingX={12} spacingY={8} />
					<ChestCard look={3} box={8}>
						<ColourButton name="btn_get" text={{ text: "点击开启", size: 29 }} {...BUTTON}>
							<RedPoint scale={1.25} x={82} y={32} />
						</ColourButton>
					</ChestCard>
					{[1, 2, 3].map(() => (
						<ChestCard look={3} box={8}>
							<AdButton name="btn_ad" text={{ text: "开启", size: 30 }} {...BUTTON} />
						</ChestCard>
					))}
					<ChestCard look={3} box={8}>
						<Waiting time="00:08:12" />
					</ChestCard>
					<ChestCard look={3} box={8}>
						<Waiting time="00:02:47" />
					</ChestCard>
				</node>
			</node>
			<Image name="awning" path="Window/awning" scale={1.02}>
				<Widget top={-8} horizontalCenter={0} />
			</Image>
		</PageFrame>
	</node>
);
