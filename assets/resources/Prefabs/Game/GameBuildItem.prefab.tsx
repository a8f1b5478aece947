/*
 * Assembles everything that can appear at one building site: the picture of the closed or open
 * building, its animation and name, three kinds of lock, the profit bubble and a burst of coins.
 * `GameBuildItem` receives references to these pieces and decides what is visible. The three locks
 * share the `Lock` function and differ in their board, additional components and position. Some
 * nodes carry a `BuildingPartial`, which names the layer that the node belongs to.
 */
import { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Particles } from "@/Engine/Animation/Particles";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { asset, partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { StoreProfitComponent } from "@/Logics/Components/StoreProfitComponent";
import { BuildingPartial, EnumBuildingPartialNode } from "@/Logics/Games/MainScene/BuildingPartial";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { GameBuildItem } from "@/Logics/Windows/Item/Game/GameBuildItem";

/** Names of the pictures for a locked building. Each cave has its own picture. */
const CLOSED = ["normal", "plg1", "xwt1", "lys1", "zqt1"];

/**
 * One set of references for the whole prefab. Each reference is attached to one element below, and
 * the component gets the full set through `parts`.
 */
const building = partsOf(GameBuildItem);
/**
 * The label that shows the profit. It has its own reference because `building.lbMoney` points to
 * the `StoreProfitComponent` on the same node and not to the label. That component receives the
 * label as `lb_profit`.
 */
const profitText = ref(Label);
/** Highlighted board with a hammer. Visible while the player can pay the price. */
const inReach = ref(Node);

/**
 * Accepts the usual node attributes as well, so a caller can give a lock its name, position or
 * anchor directly.
 */
interface LockAttributes extends NodeAttributes {
	/**
	 * References that `Lock` attaches to its outer node, its text and its button. They come from
	 * `building`, so `GameBuildItem` can reach each lock separately.
	 */
	lock: { node: Node; label: Label; button: Button };
	/**
	 * Picture of the board. The level lock adds a `StateSpriteFrame` to the board, so there this
	 * is just the first picture.
	 */
	path: string;
	/** Additional components for the node with the text. */
	words?: NodeAttributes["children"];
	/** True if the lock is in a layer above the people. */
	isOverPeople?: boolean;
}

/** Board on a building that is not open yet. Shows the required level, the price or the remaining time. */
function Lock({ lock, path, words, isOverPeople, children, ...node }: LockAttributes) {
	// `children` go into the board and `words` go into the label, because a component acts on the
	// node that holds it. The other attributes are spread last and therefore win over the
	// defaults. The countdown lock uses this: its `anchorY` of 0.27 replaces 0.73, which puts the
	// origin 64.8 units above the bottom edge of the 240 unit node and not 175.2.
	return (
		<node ref={lock.node} width={190} height={240} anchorY={0.73} {...node}>
			<Button ref={lock.button} scale={PRESS} />
			{isOverPeople && <BuildingPartial MountNode={EnumBuildingPartialNode.eBuildingTopEffectNode} />}
			<Image name="board" path={path}>
				{children}
			</Image>
			<TitleLabel name="words" label={lock.label} size={30}>
				{words}
			</TitleLabel>
		</node>
	);
}

/**
 * `CLOSED` supplies both the names and the frames of each `StateSpriteFrame`, so a name and its
 * picture have the same index: `plg1` is at index 1 in both lists. A new cave needs one more entry
 * there and a picture in both the `Locked` and the `LockDoor` folder. The red point, the building
 * animation, the profit bubble, the coins and the `inReach` board start inactive and stay hidden
 * until code activates them. The coins also have `playsOnLoad` off, so activating `nd_coin` is not
 * enough to start the burst.
 */
export default (
	<node name="GameBuildItem">
		<GameBuildItem parts={building} />
		<node name="btnOpen" width={290} height={300}>
			<Button ref={building.btnOpen} scale={PRESS} />
			<GuideComponent_RectPoint ref={building.gc_click} GuideNodeKey={TEnumGuideNodeKey.eGameScene_Building} />
			<Image name="rp_build" active={false}>
				<RedPointComponent ref={building.rp_build} />
			</Image>
			<Image name="ssf_build_icon" path="Images/Map/Locked/normal">
				<StateSpriteFrame
					ref={building.ssf_build_icon}
					arr_name={CLOSED}
					arr_frame={CLOSED.map((state) => picture(`Images/Map/Locked/${state}`))}
				/>
			</Image>
			<Image name="spBuildIcon" sprite={building.spBuildIcon} />
		</node>
		<node name="ani_building" active={false} x={62} y={26}>
			<Animation ref={building.ani_building} clips={[asset(Clip, "Games/Map/building")]} playsOnLoad />
			<Image name="dust" path="Images/Map/LockSign/dust" x={-44} y={-30} />
			<Image name="hammer" path="Images/Map/LockSign/hammer" />
		</node>

		<node name="spine">
			<SkeletonPlayer ref={building.spine} />
			<BuildingPartial MountNode={EnumBuildingPartialNode.eBuildingTopEffectNode} />
		</node>
		<Image name="spName" sprite={building.spName}>
			<BuildingPartial MountNode={EnumBuildingPartialNode.eBuildingNameNode} />
		</Image>

		<Lock
			name="nd_level_lock"
			lock={{ node: building.nd_level_lock, label: building.lb_level_lock, button: building.btn_level_lock }}
			path="Images/Map/LockDoor/normal"
			isOverPeople
		>
			<StateSpriteFrame
				ref={building.ssf_level_lock}
				arr_name={CLOSED}
				arr_frame={CLOSED.map((state) => picture(`Images/Map/LockDoor/${state}`))}
			/>
		</Lock>
		<Lock
			name="nd_money_lock"
			lock={{ node: building.nd_money_lock, label: building.lb_money_lock, button: building.btn_money_lock }}
			path="Images/Map/LockSign/price"
			words={<NumberColor color_red={0xffa08c} nd_enough={inReach} />}
			isOverPeople
		>
			<Image name="inReach" ref={inReach} path="Images/Map/LockSign/payable" active={false}>
				<Image name="hammer" path="Images/Map/LockSign/hammer" scale={0.95} x={84} y={34}>
					<Animation clips={[asset(Clip, "Games/UI/swing")]} playsOnLoad />
				</Image>
			</Image>
			<GuideComponent_RectPoint ref={building.gc_unlock} GuideNodeKey={TEnumGuideNodeKey.eGameScene_BuildingUnlock} />
		</Lock>
		<Lock
			name="nd_lock_countdown"
			lock={{ node: building.nd_lock_countdown, label: building.lb_lock_countdown, button: building.btn_count_down }}
			path="Images/Map/LockSign/countdown"
			anchorY={0.27}
			y={-66}
		/>

		<node name="lyMoney" active={false}>
			<Layout ref={building.lyMoney} kind={LayoutKind.vertical} resizes spacingY={-14} />
			<Image name="btnMoney" path="Tip/bubble" width={84} height={104}>
				<Button ref={building.btnMoney} scale={PRESS} />
				<Image name="coin" path="Icon/coin" width={60} height={60} y={10} />
			</Image>
			<TitleLabel name="lbMoney" label={profitText} text="0" size={30}>
				<StoreProfitComponent ref={building.lbMoney} lb_profit={profitText} />
			</TitleLabel>
		</node>
		<node name="nd_coin" ref={building.nd_coin} active={false}>
			<Particles
				picture={picture("Icon/coin")}
				playsOnLoad={false}
				isBurst
				totalCount={12}
				lifetime={0.8}
				speed={330}
				spread={60}
				gravity={-620}
				startScale={0.7}
			/>
		</node>
	</node>
);
