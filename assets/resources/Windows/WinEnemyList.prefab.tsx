/*
 * Lays out the window that lists monsters. A counter stands at the top, a scrolling list in the
 * middle, and a panel for enlarging the arena at the bottom. The list creates its rows from the
 * EnemyRow template.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { EnumAdType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { AdRewardButton } from "@/Logics/Windows/Pieces/AdRewardButton";
import { EnemyRow } from "@/Logics/Windows/Pieces/EnemyRow";

/**
 * EnemyRow receives this as its root and the list as its row, so both mean the same node.
 */
const monster = ref(Node);

/**
 * With anchorY 1, y 365 is the upper edge of the list, and a change of height moves only the lower
 * edge. At 650 high it ends at -285, which is 21 units above the panel. The light and the ad
 * button start inactive, so at first the panel offers just the price button.
 */
export default (
	<node name="WinEnemyList">
		<WindowCommonAction />
		<CloseArea name="close" />
		<WindowFrame title="怪物列表" close="" width={710} height={990} y={-24}>
			<node name="field" y={398}>
				<Layout resizes spacingX={10} />
				<Image name="icon" path="Hud/monsters" width={48} height={48} />
				<BodyLabel name="hint" text="场内怪物:" size={28} />
				<BodyLabel name="count" bind size={32} />
			</node>
			<ScrollList
				name="List"
				bind
				row={monster}
				template={<EnemyRow root={monster} />}
				spacing={12}
				width={660}
				height={650}
				anchorY={1}
				y={365}
			/>
			<Panel name="layout" bind look="plank" width={650} height={124} y={-368}>
				<Image name="light" bind path="Guide/frame" sliced width={228} height={98} x={52} y={4} active={false} />
				<TitleLabel name="info" bind text="斗兽场扩建" size={30} x={-206} y={4} />
				<PriceButton
					name="kuojian"
					bind
					icon={{ name: "icon1", bind: true }}
					price={{ name: "price", bind: true, size: 32, children: <NumberColor color_red={0xffa08c} /> }}
					width={210}
					height={80}
					x={52}
					y={4}
				/>
				<AdRewardButton
					name="ad"
					bind
					type={EnumAdType.eAd_doushou}
					width={130}
					height={80}
					x={236}
					y={4}
					active={false}
				/>
			</Panel>
		</WindowFrame>
	</node>
);
