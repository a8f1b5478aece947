/*
 * Lays out the window that offers energy in return for an advert. The default export is one JSX
 * tree, built when the module loads, with no logic of its own. The kind of advert is passed to
 * AdRewardButton, and the parts that change carry bind together with a name.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { EnumAdType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { AdRewardButton } from "@/Logics/Windows/Pieces/AdRewardButton";

/**
 * Positions are relative to the parent and y points up: power is at -46 inside view, which is at
 * 128, so it ends up at 82 in the frame. The picture and its edge share y 128 and have to move
 * together. Under left, the Layout spaces the hint and the count, so neither label has an x.
 */
export default (
	<node name="WinPowerAd">
		<WindowCommonAction />
		<CloseArea />
		<WindowFrame title={{ text: "快速恢复能量", name: "title", bind: true }} close="" width={660} height={640} y={10}>
			<Image name="view" path="View/evening" y={128}>
				<Image name="rays" path="Guide/rays" scale={0.56} y={2} />
				<Image name="icon" path="Images/CommonIcon/Item/item_icon_3" width={164} height={164} y={4} />
				<TitleLabel name="power" bind text="+5" size={58} x={84} y={-46} />
			</Image>
			<Panel name="edge" look="picture_frame" width={584} height={236} y={128} />
			<BodyLabel name="name" text="英雄招募令" size={32} y={-30} />
			<AdRewardButton
				name="sure"
				bind
				type={EnumAdType.eAd_power}
				text={{ text: "确定", size: 36 }}
				width={290}
				height={92}
				y={-124}
			/>
			<node name="left" y={-212}>
				<Layout resizes spacingX={8} />
				<BodyLabel name="hint" text="今日剩余广告次数" size={25} />
				<BodyLabel name="count" bind text="(7/10)" size={25} />
			</node>
		</WindowFrame>
	</node>
);
