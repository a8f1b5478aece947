/*
 * Draws the rows inside a store: a staffed one with seller, waiting customers and seats for goods,
 * or one where nobody works yet. `StaffRow` hands its whole `Staff` record down to the queue and
 * to each seat, since a seat takes its picture, quality, level and price from the seller and only
 * its state and numbers from its own `Cargo`. Data flows downwards only; the pieces keep no state,
 * so a change is shown by drawing with new records.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { BUTTON_EDGES } from "@/Components/Pieces/colours";
import { Figure } from "@/Components/Pieces/Figure";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout } from "@/Engine/Layout/Layout";

export interface Cargo {
	/**
	 * "wait" and "produce" look the same here, shaded with a countdown; "sale" shows the price
	 * instead. "lock" and "empty" show no goods.
	 */
	state: "lock" | "empty" | "wait" | "produce" | "sale";
	/** Units left; for a locked seat its price. */
	count?: number;
	/**
	 * Needed for "wait" and "produce", which print it as the countdown; the other states ignore
	 * it.
	 */
	seconds?: number;
	isAuto?: boolean;
	/**
	 * Puts the pointing hand on the seat, last in the tree so that it lies over the other parts.
	 */
	hasFinger?: boolean;
}

export interface Staff {
	/**
	 * Added to 3000 for the portrait, so worker 9 uses item icon 3009.
	 */
	worker: number;
	name: string;
	quality: number;
	canUp?: boolean;
	/** What he sells: the picture of the goods, of the customers' wish, level and price. */
	good: number;
	wish: number;
	level: number;
	price: number;
	/** The customers from the counter on: a hero, or 0 for a free place. */
	heroes: number[];
	/**
	 * Shown over the customer at the counter only. It is left out when undefined, while 0 is still
	 * printed.
	 */
	seconds?: number;
	/** What the next customer's place costs. */
	heroCost?: string;
	/**
	 * From left to right. The row is centred for five seats, and fewer leave the right side bare.
	 */
	cargos: Cargo[];
}

/**
 * Side of the square cell. The seat around it is 116 by 140, which leaves room for the price or
 * the unlock cost below.
 */
const SEAT = 100;
/** Customers stand on the mat, the first one at the counter. */
const QUEUE = { x: 146, y: -8, scale: 0.76, pitch: 76 };

/** A place for a batch of goods; below it hangs the price. */
function CargoSeat({ cargo, staff, ...node }: NodeAttributes & { cargo: Cargo; staff: Staff }) {
	const { state, count, seconds, isAuto = false, hasFinger = false } = cargo;
	// Goods still in the making get the shade and the countdown, and for both states `hasGoods`
	// below holds too.
	const isMade = state === "wait" || state === "produce";
	const hasGoods = isMade || state === "sale";
	// Only used without goods; otherwise the cell takes the quality of the seller.
	const look = state === "lock" ? "shut" : "empty";
	// Each state adds its own parts over the same cell. The shade comes before the labels so that
	// level, count and countdown stay bright on it. Seats with goods get a plain button, while
	// empty and locked ones get a tap area that also holds the add sign or the lock and cost.
	return (
		<node width={SEAT + 16} height={SEAT + 40} {...node}>
			<ItemCell
				name="ndBg"
				quality={hasGoods ? staff.quality : look}
				size={SEAT}
				icon={hasGoods ? { path: `Images/CommonIcon/Good/good_icon_${staff.good}`, name: "spCargo" } : {}}
				y={14}
			>
				{isMade && (
					<Image name="nodeBlock" path="Window/shade" sliced width={SEAT - 14} height={SEAT - 14} opacity={165} y={2} />
				)}
				{hasGoods && (
					<TitleLabel name="lbLv" text={`Lv.${staff.level}`} size={20} anchorX={0} x={8 - SEAT / 2} y={SEAT / 2 - 14} />
				)}
				{hasGoods && <TitleLabel name="lbCount" text={`X${count}`} size={26} anchorX={1} x={SEAT / 2 - 5} y={-30} />}
				{isMade && <TitleLabel name="lbCountDown" text={`${seconds}`} size={40} y={5} />}
				{isAuto && <Image name="nodeRepeat" path="Mark/repeat" scale={0.94} x={SEAT / 2 - 7} y={SEAT / 2 - 7} />}
			</ItemCell>
			{hasGoods && (
				<node name="btnOp" width={SEAT} height={SEAT} y={14}>
					<Button scale={PRESS} />
				</node>
			)}
			{state === "empty" && (
				<TapArea name="btnAdd" width={SEAT} height={SEAT} y={15}>
					<Image name="sign" path="Button/add" scale={1.15} />
				</TapArea>
			)}
			{state === "sale" && (
				<Image name="ndSalePrice" path="Store/price" sliced width={86} height={38} y={-44}>
					<node name="price" y={2}>
						<Layout resizes spacingX={4} />
						<Image name="coin" path="Icon/coin" width={26} height={26} />
						<BodyLabel name="lbSalePrice" text={`${staff.price}`} size={23} />
					</node>
				</Image>
			)}
			{state === "lock" && (
				<TapArea name="btnLock" width={SEAT} height={SEAT + 34}>
					<Image name="ssf_lock" path="Mark/lock" scale={1.05} y={22} />
					<Price name="ndUnlockCost" icon="unlock_icon" label="lbUnlockCost" text={`${count}`} width={SEAT} y={-40} />
				</TapArea>
			)}
			{hasFinger && <Image name="ndfinger" path="Guide/hand" x={38} y={-34} />}
		</node>
	);
}

interface PriceAttributes extends NodeAttributes {
	text: string;
	/**
	 * Names the picture node only; the picture itself is the same coin for each caller.
	 */
	icon: string;
	label: string;
}

/** What a place costs, as part of a larger button. `icon` and `label` are the names of its parts. */
function Price({ text, icon, label, width = 92, ...node }: PriceAttributes) {
	// `node` carries the name and place from the caller, and the width is taken out of it first
	// because the 92 has to stand in when none is given.
	return (
		<Image path="Button/gold" sliced width={width} height={52} {...node}>
			<node name="cost" y={3}>
				<Layout resizes spacingX={4} />
				<Image name={icon} path="Icon/coin_on_gold" width={28} height={28} />
				<TitleLabel name={label} text={text} size={22} edge={BUTTON_EDGES.gold} />
			</node>
		</Image>
	);
}

/** One who waits, with his wish; the first one's seconds run. */
function Customer({ hero, wish, seconds, ...node }: NodeAttributes & { hero: number; wish: number; seconds?: number }) {
	// The figure is mirrored by itself, so the bubble and the numbers beside it stay readable.
	return (
		<node name="hero_build" {...node}>
			<Image name="Shadow" path="Guide/shadow" width={72} height={24} />
			<Figure name="Body" clips={[`Games/Role/Hero/hero_${hero}_idle`]} scaleX={-1} />
			<Image name="Bubble" path="Tip/bubble" anchorY={0} y={150}>
				<Image name="Sprite_Target" path={`Images/CommonIcon/Item/item_icon_${wish}`} width={46} height={46} y={44} />
			</Image>
			{seconds !== undefined && (
				<Image name="CD" path="Mark/level_disc_red" x={26} y={210} scale={0.9}>
					<TitleLabel name="Label_CDTime" text={`${seconds}`} size={27} />
				</Image>
			)}
		</node>
	);
}

function Queue({ staff }: { staff: Staff }) {
	const { heroes, wish, seconds, heroCost } = staff;
	// Places run to the left from the counter, each measured to its middle: 0 gives -76 * 0.5 - 8
	// = -46, 1 gives -122, 2 gives -198.
	const at = (place: number) => -QUEUE.pitch * (place + 0.5) - 8;
	// A 0 in `heroes` still takes up its place and shows a footprint, so those behind it don't
	// move up. The place for sale comes right after the last entry, at `heroes.length`. Without
	// `heroCost` no further place is offered.
	return (
		<node name="nodeHero" x={QUEUE.x} y={QUEUE.y}>
			{heroes.map((hero, place) =>
				hero ? (
					<Customer hero={hero} wish={wish} seconds={place ? undefined : seconds} x={at(place)} scale={QUEUE.scale} />
				) : (
					<Image name="sp_footprint" path="Icon/customer" scale={0.56} opacity={150} angle={-78} x={at(place)} y={4} />
				),
			)}
			{heroCost !== undefined && (
				<TapArea name="nodeHeroShadow" width={92} height={150} x={at(heroes.length)} y={56}>
					<Image name="shade" path="Cell/hero_missing" color={0x8a5a48} scaleX={-0.58} scaleY={0.58} y={8} />
					<Price name="btnUnlockHero" icon="sp_unlockheroIcon" label="lbHeroUnlockCost" text={heroCost} y={-42} />
				</TapArea>
			)}
		</node>
	);
}

/** One of the staff behind the counter, his customers on the mat, and what he has made for them. */
export function StaffRow({ staff, isFirst = false, ...node }: NodeAttributes & { staff: Staff; isFirst?: boolean }) {
	// Qualities count from 0 but the name plates from 1, hence the `+ 1`. Seats are 126 apart
	// around the third one, so five of them stand at -252, -126, 0, 126 and 252, with gaps of 10
	// between seats 116 wide.
	return (
		<Image name="staff" path={isFirst ? "Store/hall" : "Store/chamber"} {...node}>
			<node name="nodeStaff" x={236} y={62}>
				<Image name="cloth" path="Store/valance" y={70} />
				<Image
					name="spStaff"
					path={`Images/CommonIcon/Item/item_icon_${3000 + staff.worker}`}
					width={116}
					height={116}
					y={42}
				/>
				<Image name="counter" path="Store/counter" y={-50} />
				<Image
					name="nodeStaffGrade"
					path={`Images/WorkerQuality/qualityname${staff.quality + 1}`}
					sliced
					width={150}
					height={42}
					y={-58}
				>
					<TitleLabel name="lbName" text={staff.name} size={26} y={3} />
				</Image>
				<node name="btnSpStaff" width={172} height={186}>
					<Button scale={PRESS} />
				</node>
				{staff.canUp && <Image name="spStaffCanUp" path="Mark/up" x={64} y={44} />}
			</node>
			<Queue staff={staff} />
			<node name="nodeCargo" y={-99}>
				{staff.cargos.map((cargo, place) => (
					<CargoSeat name={`cargo_${place}`} cargo={cargo} staff={staff} x={(place - 2) * 126} />
				))}
			</node>
		</Image>
	);
}

interface FreeRowAttributes extends NodeAttributes {
	/**
	 * "unlock" is free to fill and shows the add sign, "wait" can be bought and shows the price,
	 * "level" is shut and shows a lock.
	 */
	state: "unlock" | "wait" | "level";
	tip: string;
	/**
	 * Read only in the state "wait".
	 */
	cost?: string;
}

/** Nobody works here yet: the place is free, for sale, or shut. Until it is bought the lights are off. */
export function FreeRow({ state, tip, cost = "", ...node }: FreeRowAttributes) {
	// The darkness sits inside the seller's node, so its x of -236 undoes that node's 236 and
	// brings it back to the middle of the row. It comes before the lock and the price button,
	// which therefore stay bright.
	return (
		<Image name="staff" path="Store/chamber" {...node}>
			<node name="nodeStaff" x={236} y={62}>
				<Image name="cloth" path="Store/valance" y={70} />
				<Image name="nodeStaffShadow" path="Cell/worker_missing" color={0x8a5a48} width={116} height={116} y={42} />
				<Image name="counter" path="Store/counter" y={-50} />
				{state !== "unlock" && <Image name="dark" path="Store/lights_off" x={-236} y={11} />}
				{state === "unlock" && <Image name="spNew" path="Mark/new" x={58} y={58} />}
				{state === "unlock" && (
					<TapArea name="btnAddStaff" width={172} height={186} y={14}>
						<Image name="sign" path="Button/add" scale={1.4} />
					</TapArea>
				)}
				{state === "level" && <Image name="btnLockStaff" path="Mark/lock" scale={1.4} y={2} />}
				{state === "wait" && (
					<PriceButton name="btnUnlockStaff" price={{ text: cost, size: 32 }} width={172} height={80} y={-42} />
				)}
			</node>
			<node name="nodeTip" x={-50} y={-94}>
				<BodyLabel name="lbTip" text={tip} size={26} />
			</node>
		</Image>
	);
}
