/*
 * Lays out a cave row and connects it to a `WinBuildCaveItem` through one shared set of
 * references. The left end holds two cells in nearly the same place, one for the worker and one
 * for a shut or empty seat. To their right come a tip, an unlock button with its price, an
 * inactive `MonsterCage` and an empty node. The row exposes no reference of its own; callers pass
 * only node attributes.
 */
import { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { TapArea } from "@/Components/Pieces/TapArea";
import { partsOf } from "@/Engine/Prefab/references";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { WinBuildCaveItem } from "@/Logics/Windows/Item/BuildCave/WinBuildCaveItem";
import { MonsterCage } from "./MonsterCage";
import { qualityFrames } from "./qualityFrames";

/**
 * Also the size of the touch area, which sits in the cell at x -266. With anchorX 0.1, 66 units
 * lie to the left and 594 to the right, so it spans -332 to 328, close to the row's -330 to 330.
 * If the width or the cell's position changes, the anchor must change too.
 */
const ROW = { width: 660, height: 160 };
/** Size and position of the worker's picture, in design units. */
const PORTRAIT = { size: 104, x: -266, y: 20 };
/** Touch area of the plus sign. Covers the whole row, so that the player can also tap the text. */
const ADD_TOUCH_AREA = { ...ROW, anchorX: 0.1, anchorY: 0.52 };

/** Row of the cave window: one staff seat and its cages. */
export function CaveRow(node: NodeAttributes) {
	// A node that gets no reference from here stays unknown to the component, so each new part
	// needs both a field and a `ref`.
	const row = partsOf(WinBuildCaveItem);
	// In the `spBlock` cell, `y` stands after the `PORTRAIT` spread and so replaces 20 with 4.
	return (
		<Panel {...ROW} {...node}>
			<WinBuildCaveItem parts={row} />
			<ItemCell name="btnSpStaff" quality={1} icon={{ sprite: row.spStaff }} {...PORTRAIT}>
				<StateSpriteFrame ref={row.ssfGrade} {...qualityFrames((quality) => `Cell/quality_${quality}`)} />
				<Button ref={row.btnSpStaff} scale={PRESS} />
			</ItemCell>
			<node name="nodeCanCatch" ref={row.nodeCanCatch} x={-266} y={-54}>
				<BodyLabel name="lbStaffCanCatch" text="可捕捉：" size={20} x={-16} />
				<Image name="spStaffCanCatch" sprite={row.spStaffCanCatch} width={44} height={44} x={34} y={2} />
			</node>
			<ItemCell name="spBlock" quality="shut" {...PORTRAIT} y={4}>
				<StateSpriteFrame
					ref={row.spBlock}
					arr_name={["shut", "empty"]}
					arr_frame={[picture("Cell/shut"), picture("Cell/empty")]}
				/>
				<Image name="lock" ref={row.nodeLock} path="Mark/lock" scale={1.3} />
				<TapArea name="btnAdd" button={row.btnAdd} {...ADD_TOUCH_AREA}>
					<Image name="sign" path="Button/add" scale={1.2} />
				</TapArea>
			</ItemCell>
			<node name="nodeTip" ref={row.nodeTip} x={-60} y={4}>
				<BodyLabel name="lbTip" label={row.lbTip} size={24} width={260} fit="wrap" align="left" />
			</node>
			<PriceButton
				name="btnUnlock"
				button={row.btnUnlock}
				price={{ label: row.lbStaffUnlockCost, size: 30, children: <NumberColor color_red={0xffa08c} /> }}
				width={184}
				height={80}
				x={216}
				y={4}
			/>
			<MonsterCage name="nodeMonsterItem" item={row.nodeMonsterItem} active={false} />
			<node name="nodeMonster" ref={row.nodeMonster} x={-146} y={2} />
		</Panel>
	);
}
