/*
 * Builds one cage of the cave window from two linked components. `MonsterCage` wires a
 * `WinBuildCaveMonsterItem` to the stone, shadow, monster, count and touch areas. It passes the
 * `nodeCageItem` reference to `Bars`, which fills it with a `WinBuildCaveCageItem` that has its
 * own parts for the bars, time and state. The seat node carries monster and bars, so both move
 * together.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { WinBuildCaveCageItem } from "@/Logics/Windows/Item/BuildCave/WinBuildCaveCageItem";
import { WinBuildCaveMonsterItem } from "@/Logics/Windows/Item/BuildCave/WinBuildCaveMonsterItem";

/**
 * Size of the root and of the touch areas for operating and adding, which therefore cover the
 * whole cage.
 */
const SIZE = { width: 100, height: 148 };
/** Vertical position of the stone on which the monster and the bars stand, in design units. */
const GROUND = -30;

/**
 * Fills the reference from the parent with the inner component, while the references made here
 * stay inside. The labels are relative to the seat at y -30, so the time at 32 appears at 2 in the
 * cage.
 */
function Bars({ bars: component }: { bars: WinBuildCaveCageItem }) {
	// A separate set from that of the parent, since these nodes belong to the inner component.
	const bars = partsOf(WinBuildCaveCageItem);
	// Shared by both pictures so that they line up exactly. The low anchor puts the point of
	// rotation and scaling near the bottom edge, which keeps the bars on the stone.
	const look = { scale: 0.66, anchorY: 0.0933 };
	return (
		<node name="cage">
			<WinBuildCaveCageItem ref={component} parts={bars} />
			<Image name="spDoCage" ref={bars.spDoCage} path="Cave/cage" {...look} />
			<Image name="spWatiCage" ref={bars.spWatiCage} path="Cave/cage_waiting" {...look} />
			<TitleLabel name="lbDoTime" label={bars.lbDoTime} size={30} y={32} />
			<BodyLabel name="lbState" label={bars.lbState} size={20} y={-32} />
		</node>
	);
}

/** Cage in the cave window. Has room for one batch of monsters. */
export function MonsterCage({ item, ...node }: NodeAttributes & { item: WinBuildCaveMonsterItem }) {
	// `nodeOp` and `btnOp` come from the same touch area: one is its node, the other its button.
	const cage = partsOf(WinBuildCaveMonsterItem);
	// The monster precedes the bars, so it appears behind them. Of the touch areas, the lock spans
	// y -34 to 74 and the price -82 to -42, so these two don't overlap. Both lie over the
	// full-size areas for operating and adding.
	return (
		<node {...SIZE} {...node}>
			<WinBuildCaveMonsterItem ref={item} parts={cage} />
			<Image name="stone" path="Cave/seat" scale={0.74} y={GROUND} />
			<Image name="spShadow" ref={cage.spShadow} path="Guide/shadow" scale={0.8} y={GROUND + 6} />
			<node name="nodeSeat" ref={cage.nodeSeat} y={GROUND}>
				<node name="node_monster" ref={cage.nodeMonster} scale={0.75} />
				<node name="node_cage">
					<Bars bars={cage.nodeCageItem} />
				</node>
			</node>
			<TitleLabel name="lbCount" label={cage.lbCount} size={26} x={24} y={-20} />
			<Image name="nodeRepeat" ref={cage.nodeRepeat} path="Mark/repeat" scale={0.86} x={32} y={50} />
			<TapArea name="btnOp" ref={cage.nodeOp} button={cage.btnOp} {...SIZE} />
			<TapArea name="btnAdd" button={cage.btnAdd} {...SIZE}>
				<Image name="sign" path="Button/add" scale={1.05} y={4} />
			</TapArea>
			<TapArea name="btnLock" button={cage.btnLock} width={SIZE.width} height={108} y={20}>
				<Image name="sign" path="Mark/lock" scale={1.1} y={-16} />
			</TapArea>
			<TapArea name="btnUnlock" button={cage.btnUnlock} width={SIZE.width} height={40} y={-62}>
				<node name="cost">
					<Layout resizes spacingX={4} />
					<Image name="gold" path="Icon/coin" width={28} height={28} />
					<BodyLabel name="lbUnlockCost" label={cage.lbUnlockCost} size={22}>
						<NumberColor color1={0x5b3018} color_red={0xff3f68} />
					</BodyLabel>
				</node>
			</TapArea>
			<PointingHand ref={cage.ndFinger} />
		</node>
	);
}
