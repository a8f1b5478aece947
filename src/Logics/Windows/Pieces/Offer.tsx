import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, type LabelOrText, labelOf } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import type { EnumAdType } from "@/Datas/TableConfig";
import { AdRewardButton } from "./AdRewardButton";

const HEIGHT = 560;

interface OfferAttributes extends NodeAttributes {
	title: string;
	/** Name of the large picture in the folder "Images/Scene". */
	scene: string;
	words: LabelOrText;
	sure: string;
	type?: EnumAdType;
	/** True if the window needs room for a second button beside the ad button. */
	isNarrow?: boolean;
}

/** Window that offers a reward for an ad. Add the reward as a child, for example a `Prize`. */
export function Offer({ title, scene, words, sure, type, isNarrow = false, children, ...node }: OfferAttributes) {
	return (
		<node {...node}>
			<WindowCommonAction />
			<CloseArea name="close" />
			<WindowFrame title={{ text: title, name: "title", bind: true }} close="" width={670} height={HEIGHT} y={20}>
				<Image name="scene" path={`Images/Scene/${scene}`} y={104} />
				<BodyLabel size={27} width={560} fit="wrap" y={-64} {...labelOf(words)} />
				<AdRewardButton
					name="sure"
					bind
					type={type}
					text={{ text: sure, size: 36 }}
					width={isNarrow ? 300 : sure ? 340 : 240}
					height={92}
					x={isNarrow ? 144 : 0}
					y={-170}
				/>
				{children}
			</WindowFrame>
		</node>
	);
}

/** Icon of the offered reward with rays of light behind it. */
export function Prize({ icon, children, ...node }: NodeAttributes & { icon: string }) {
	return (
		<node name="prize" y={104} {...node}>
			<Image name="rays" path="Guide/rays" scale={0.6} y={20} />
			<Image name="icon" bind path={icon} width={124} height={124} y={22} />
			{children}
		</node>
	);
}
