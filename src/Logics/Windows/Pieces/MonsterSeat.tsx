/*
 * Builds a monster seat from an outer component for the seat and an inner one for the cage around
 * the monster. `MonsterSeat` hands the `nodeCageItem` reference to `Cage`, and that link lets the
 * outer component reach the inner one. The tree matches that of `MonsterCage` in nodes, sizes and
 * positions, apart from `Finger` in place of `PointingHand`. The two share no code, so a layout
 * change in one doesn't reach the other.
 */
import { Finger } from "@/Components/Pieces/Finger";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { WinBuildCaveCageItem } from "@/Logics/Windows/Item/BuildCave/WinBuildCaveCageItem";
import { WinBuildCaveMonsterItem } from "@/Logics/Windows/Item/BuildCave/WinBuildCaveMonsterItem";

/**
 * Design units. The lock and price areas take only the width from here and have fixed heights of
 * 108 and 40.
 */
const SIZE = { width: 100, height: 148 };
/** Vertical position of the stone on which the monster and the cage stand, in design units. */
const GROUND = -30;

/**
 * The parameter is renamed to `component` because `cage` holds the parts inside. The parent's
 * reference receives the `WinBuildCaveCageItem`, which controls its pictures and labels through
 * those parts.
 */
function Cage({ cage: component }: { cage: WinBuildCaveCageItem }) {
	// Must be made for the same class as the component that receives it as `parts`.
	const cage = partsOf(WinBuildCaveCageItem);
	// Common look of the closed and the waiting cage. With different values the picture would jump
	// when one replaces the other.
	const bars = { scale: 0.66, anchorY: 0.0933 };
	// Both labels come after the pictures, so the bars can't cover the time or the state.
	return (
		<node name="cage">
			<WinBuildCaveCageItem ref={component} parts={cage} />
			<Image name="spDoCage" ref={cage.spDoCage} path="Cave/cage" {...bars} />
			<Image name="spWatiCage" ref={cage.spWatiCage} path="Cave/cage_waiting" {...bars} />
			<TitleLabel name="lbDoTime" label={cage.lbDoTime} size={30} y={32} />
			<BodyLabel name="lbState" label={cage.lbState} size={20} y={-32} />
		</node>
	);
}

/**
 * Monster seat in the cave window: locked, free, or with a batch of monsters that waits, is being caught, or is caught.
 */
export function MonsterSeat({ item, ...node }: NodeAttributes & { item: WinBuildCaveMonsterItem }) {
	// One set of references for each call, so several seats in a window don't share nodes.
	const seat = partsOf(WinBuildCaveMonsterItem);
	// The attributes follow `SIZE`, so a caller can override it, but the touch areas inside keep
	// the original size. The count and the repeat mark lie outside `nodeSeat` and don't move or
	// hide with it. The finger comes last and so stays in front of the touch areas.
	return (
		<node {...SIZE} {...node}>
			<WinBuildCaveMonsterItem ref={item} parts={seat} />
			<Image name="stone" path="Cave/seat" scale={0.74} y={GROUND} />
			<Image name="spShadow" ref={seat.spShadow} path="Guide/shadow" scale={0.8} y={GROUND + 6} />
			<node name="nodeSeat" ref={seat.nodeSeat} y={GROUND}>
				<node name="node_monster" ref={seat.nodeMonster} scale={0.75} />
				<node name="node_cage">
					<Cage cage={seat.nodeCageItem} />
				</node>
			</node>
			<TitleLabel name="lbCount" label={seat.lbCount} size={26} x={24} y={-20} />
			<Image name="nodeRepeat" ref={seat.nodeRepeat} path="Mark/repeat" scale={0.86} x={32} y={50} />
			<TapArea name="btnOp" ref={seat.nodeOp} button={seat.btnOp} {...SIZE} />
			<TapArea name="btnAdd" button={seat.btnAdd} {...SIZE}>
				<Image name="sign" path="Button/add" scale={1.05} y={4} />
			</TapArea>
			<TapArea name="btnLock" button={seat.btnLock} width={SIZE.width} height={108} y={20}>
				<Image name="sign" path="Mark/lock" scale={1.1} y={-16} />
			</TapArea>
			<TapArea name="btnUnlock" button={seat.btnUnlock} width={SIZE.width} height={40} y={-62}>
				<node name="cost">
					<Layout resizes spacingX={4} />
					<Image name="gold" path="Icon/coin" width={28} height={28} />
					<BodyLabel name="lbUnlockCost" label={seat.lbUnlockCost} size={22}>
						<NumberColor color1={0x5b3018} color_red={0xff3f68} />
					</BodyLabel>
				</node>
			</TapArea>
			<Finger ref={seat.ndFinger} />
		</node>
	);
}
