/*
 * Lays out the visitor window in which a sponsor offers two gifts, one free and one for an advert.
 * Gift draws the card they have in common and takes its button as a child, so the way of claiming
 * is decided in the main tree. The title, time and spoken words are handed to VisitorWindow as
 * attributes.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { RichWords } from "@/Components/Pieces/RichWords";
import { VisitorWindow } from "@/Components/Pieces/VisitorWindow";
import { EnumAdType } from "@/Datas/TableConfig";
import { AdRewardButton } from "@/Logics/Windows/Pieces/AdRewardButton";

/** Card with one of the sponsor's two gifts. */
function Gift({
	number,
	look,
	text,
	children,
	...node
}: NodeAttributes & { number: 1 | 2; look: number; text: string }) {
	// The number forms the bound names, such as icon1 and num1, and also selects the picture and
	// its size: 1 gives the item picture at 104, 2 the money picture at 132 with larger rays. The
	// look only picks the card's background, so it can change without touching the names.
	return (
		<Image name="gift" path={`Images/WorkerQuality/quality${look}`} sliced width={308} height={306} {...node}>
			<Image name="rays" path="Guide/rays" scale={number === 2 ? 0.6 : 0.46} y={62} />
			<Image
				name={`icon${number}`}
				bind
				path={number === 1 ? "Images/CommonIcon/Item/item_icon_2" : "Icon/money"}
				width={number === 1 ? 104 : 132}
				height={number === 1 ? 104 : 132}
				y={66}
			/>
			<TitleLabel name={`num${number}`} bind text={text} size={40} y={-18} />
			{children}
		</Image>
	);
}

/**
 * The cards are 308 wide and centred at -162 and 162, which leaves 16 between them. Their children
 * are placed from the centre of the card, not of the window, so both buttons stay with their card
 * when it moves.
 */
export default (
	<VisitorWindow
		name="WinSponsor"
		title={{ text: "赞助商", name: "title", bind: true }}
		height={730}
		speaker={4}
		scene="market_day"
		time={{ text: "(09:42)", name: "ttime", bind: true }}
		words={
			<RichWords
				name="tip"
				bind
				onPaper
				text="住得太舒服啦，送你2000金币添点新灯笼！"
				size={27}
				width={320}
				fit="wrap"
				y={4}
			/>
		}
	>
		<Gift number={1} look={2} text="X2000" x={-162} y={-146}>
			<ColourButton name="sure" bind text={{ text: "免费领取", size: 32 }} width={260} height={88} y={-100} />
		</Gift>
		<Gift number={2} look={5} text="X40000" x={162} y={-146}>
			<Image name="flag" path="Images/Scene/luck" scale={0.8} x={104} y={118}>
				<TitleLabel name="Rate" bind text="20倍奖励" size={30} width={90} fit="wrap" angle={8} />
			</Image>
			<AdRewardButton
				name="ad"
				bind
				type={EnumAdType.eAd_sponsor}
				text={{ text: "10倍领取", size: 32 }}
				width={270}
				height={88}
				y={-98}
			/>
		</Gift>
	</VisitorWindow>
);
