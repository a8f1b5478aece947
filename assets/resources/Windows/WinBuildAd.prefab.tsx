/*
 * Lays out the offer to finish a building at once by ad, adding a plank with a clock and a
 * countdown to the common Offer window.
 */
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { Offer } from "@/Logics/Windows/Pieces/Offer";

export default (
	<Offer
		name="WinBuildAd"
		title="秒建广告"
		scene="site"
		words={{ text: "", name: "desc", bind: true, size: 29 }}
		sure=""
	>
		<Panel name="time" look="plank" width={236} height={60} y={-8}>
			<Image name="clock" path="Mark/clock" scale={0.9} x={-84} y={4} />
			<TitleLabel name="count_down" bind size={30} x={18} y={4} />
		</Panel>
	</Offer>
);
