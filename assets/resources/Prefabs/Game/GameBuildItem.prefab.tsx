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
import { Sprite } from "@/Engine/Pictures/Sprite";
import { asset, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { StoreProfitComponent } from "@/Logics/Components/StoreProfitComponent";
import { BuildingPartial, EnumBuildingPartialNode } from "@/Logics/Games/MainScene/BuildingPartial";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { GameBuildItem } from "@/Logics/Windows/Item/Game/GameBuildItem";

/** Building sites, and the caves with their doors shut. */
const CLOSED = ["normal", "plg1", "xwt1", "lys1", "zqt1"];

const open = ref(Button);
const building = ref(Sprite);
const closedBuilding = ref(StateSpriteFrame);
const redPoint = ref(RedPointComponent);
const construction = ref(Animation);
const name = ref(Sprite);
const spine = ref(SkeletonPlayer);
const level = { node: ref(Node), label: ref(Label), button: ref(Button) };
const price = { node: ref(Node), label: ref(Label), button: ref(Button) };
const countdown = { node: ref(Node), label: ref(Label), button: ref(Button) };
const door = ref(StateSpriteFrame);
const bubble = ref(Layout);
const collect = ref(Button);
const profit = ref(StoreProfitComponent);
const profitText = ref(Label);
const coins = ref(Node);
const clickMark = ref(GuideComponent_RectPoint);
const unlockMark = ref(GuideComponent_RectPoint);

interface LockBoardAttributes extends NodeAttributes {
	board: typeof level;
	path: string;
	/** More components for the words. */
	words?: NodeAttributes["children"];
	/** Moves to a layer above the people. */
	isOverPeople?: boolean;
}

/** A board that says what is still missing. The finger may also miss it a little. */
function LockBoard({ board, path, words, isOverPeople, children, ...node }: LockBoardAttributes) {
	return (
		<node ref={board.node} width={190} height={130} {...node}>
			<Button ref={board.button} scale={PRESS} />
			{isOverPeople && <BuildingPartial MountNode={EnumBuildingPartialNode.eBuildingTopEffectNode} />}
			<Image name="board" path={path}>
				{children}
			</Image>
			<TitleLabel name="words" label={board.label} size={30}>
				{words}
			</TitleLabel>
		</node>
	);
}

export default (
	<node name="GameBuildItem">
		<GameBuildItem
			btnOpen={open}
			spBuildIcon={building}
			spName={name}
			spine={spine}
			ssf_build_icon={closedBuilding}
			rp_build={redPoint}
			nd_level_lock={level.node}
			lb_level_lock={level.label}
			btn_level_lock={level.button}
			ssf_level_lock={door}
			nd_money_lock={price.node}
			lb_money_lock={price.label}
			btn_money_lock={price.button}
			nd_lock_countdown={countdown.node}
			lb_lock_countdown={countdown.label}
			btn_count_down={countdown.button}
			ani_building={construction}
			lyMoney={bubble}
			lbMoney={profit}
			btnMoney={collect}
			nd_coin={coins}
			gc_click={clickMark}
			gc_unlock={unlockMark}
		/>
		<node name="btnOpen" width={290} height={300}>
			<Button ref={open} scale={PRESS} />
			<GuideComponent_RectPoint ref={clickMark} GuideNodeKey={TEnumGuideNodeKey.eGameScene_Building} />
			<Image name="rp_build" active={false}>
				<RedPointComponent ref={redPoint} />
			</Image>
			<Image name="ssf_build_icon" path="Images/Map/Locked/normal">
				<StateSpriteFrame
					ref={closedBuilding}
					arr_name={CLOSED}
					arr_frame={CLOSED.map((state) => picture(`Images/Map/Locked/${state}`))}
				/>
			</Image>
			<Image name="spBuildIcon" sprite={building} />
		</node>
		<node name="ani_building" active={false} x={62} y={26}>
			<Animation ref={construction} clips={[asset(Clip, "Games/Map/building")]} playsOnLoad />
			<Image name="dust" path="Images/Map/LockSign/dust" x={-44} y={-30} />
			<Image name="hammer" path="Images/Map/LockSign/hammer" />
		</node>

		<node name="spine">
			<SkeletonPlayer ref={spine} />
			<BuildingPartial MountNode={EnumBuildingPartialNode.eBuildingTopEffectNode} />
		</node>
		<Image name="spName" sprite={name}>
			<BuildingPartial MountNode={EnumBuildingPartialNode.eBuildingNameNode} />
		</Image>

		<LockBoard name="nd_level_lock" board={level} path="Images/Map/LockDoor/normal" isOverPeople>
			<StateSpriteFrame
				ref={door}
				arr_name={CLOSED}
				arr_frame={CLOSED.map((state) => picture(`Images/Map/LockDoor/${state}`))}
			/>
		</LockBoard>
		<LockBoard
			name="nd_money_lock"
			board={price}
			path="Images/Map/LockSign/price"
			words={<NumberColor color_red={0xffa08c} />}
			isOverPeople
		>
			<GuideComponent_RectPoint ref={unlockMark} GuideNodeKey={TEnumGuideNodeKey.eGameScene_BuildingUnlock} />
		</LockBoard>
		<LockBoard name="nd_lock_countdown" board={countdown} path="Images/Map/LockSign/countdown" y={-66} />

		<node name="lyMoney" active={false}>
			<Layout ref={bubble} kind={LayoutKind.vertical} resizes spacingY={-14} />
			<Image name="btnMoney" path="Tip/bubble" width={84} height={104}>
				<Button ref={collect} scale={PRESS} />
				<Image name="coin" path="Icon/coin" width={60} height={60} y={10} />
			</Image>
			<TitleLabel name="lbMoney" label={profitText} text="0" size={30}>
				<StoreProfitComponent ref={profit} lb_profit={profitText} />
			</TitleLabel>
		</node>
		<node name="nd_coin" ref={coins} active={false}>
			<Particles
				picture={picture("Icon/coin")}
				playsOnLoad={false}
				atOnce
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
