/*
 * Builds the staff seat of a store row in two layers around a `Counter`: the shade and the
 * portrait are its children, while the name, marks, buttons and tip go in through `inFront`. Both
 * layers fill the same set of `StaffSeat` parts, and the component gets that set. The caller gets
 * the component itself through the reference `seat`.
 */
import { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Counter } from "@/Components/Pieces/Counter";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { TapArea } from "@/Components/Pieces/TapArea";
import { partsOf } from "@/Engine/Prefab/references";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { StaffSeat } from "@/Logics/Windows/Item/BuildStore/StaffSeat";
import { qualityFrames } from "./qualityFrames";

/**
 * Size of the counter and of the staff button. The unlock button uses the same width.
 */
const PLACE = { width: 172, height: 186 };
/**
 * Shared by the shade and the staff picture. The shade, centred at y 42, has its lower edge at 42
 * - 58 = -16, which is where the picture stands with `anchorY` 0.
 */
const PORTRAIT = { width: 116, height: 116 };
/** Touch area of the plus sign. Covers the whole row, so that the player can also tap the text. */
const ADD_TOUCH_AREA = { width: 650, height: 330, anchorX: 0.86, anchorY: 0.72 };

/** Counter in a row of the store window, with the staff seat behind it. */
export function StoreCounter({ seat: component, ...node }: NodeAttributes & { seat: StaffSeat }) {
	const seat = partsOf(StaffSeat);
	// The frame number is one more than the quality, so the states "1" to "4" use `qualityname2`
	// to `qualityname5`. The touch area of the plus sign reaches 0.86 * 650 = 559 units to the
	// left and 91 to the right, which is why its anchor is far from the middle.
	const inFront = (
		<>
			<Image name="nodeStaffGrade" ref={seat.nodeStaffGrade} sliced width={150} height={42} y={-58}>
				<StateSpriteFrame
					ref={seat.ssfGrade}
					{...qualityFrames((quality) => `Images/WorkerQuality/qualityname${quality + 1}`)}
				/>
				<TitleLabel name="lbName" label={seat.lbName} size={26} y={3} />
			</Image>
			<Image name="dark" ref={seat.ndDark} path="Store/lights_off" x={-236} y={11} />
			<node name="btnSpStaff" {...PLACE}>
				<Button ref={seat.btnSpStaff} scale={PRESS} />
			</node>
			<Image name="spStaffSettled" ref={seat.spStaffSettled} path="Mark/settled" opacity={0} y={30} />
			<Image name="spStaffCanUp" ref={seat.spStaffCanUp} path="Mark/up" x={64} y={44} />
			<TapArea name="btnAddStaff" button={seat.btnAddStaff} {...ADD_TOUCH_AREA} y={14}>
				<Image name="sign" path="Button/add" scale={1.4} />
			</TapArea>
			<Image name="spNew" ref={seat.spNew} path="Mark/new" x={58} y={58} />
			<Image name="btnLockStaff" ref={seat.btnLockStaff} path="Mark/lock" scale={1.4} y={2} />
			<PriceButton
				name="btnUnlockStaff"
				button={seat.btnUnlockStaff}
				price={{ label: seat.lbStaffUnlockCost, size: 32, children: <NumberColor color_red={0xffa08c} /> }}
				width={PLACE.width}
				height={80}
				y={-42}
			/>
			<node name="nodeTip" ref={seat.nodeTip} x={-286} y={-156}>
				<BodyLabel name="lbTip" label={seat.lbTip} size={26} />
			</node>
			<PointingHand ref={seat.ndStaffFinger} y={14} />
		</>
	);
	return (
		<Counter inFront={inFront} {...PLACE} {...node}>
			<StaffSeat ref={component} parts={seat} />
			<Image name="shade" ref={seat.nodeStaffShadow} path="Cell/worker_missing" color={0x8a5a48} {...PORTRAIT} y={42} />
			<Image name="spStaff" sprite={seat.spStaff} {...PORTRAIT} anchorY={0} y={-16} />
		</Counter>
	);
}
