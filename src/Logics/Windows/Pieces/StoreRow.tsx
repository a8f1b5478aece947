/*
 * Builds one row of the store window and connects it to `WinBuildStoreItem`. One set of parts is
 * filled by the whole tree: background, customer queue, goods, flying cargo and coin burst. The
 * staff seat is a component within that set: `row.staffSeat` goes to `StoreCounter`, which fills
 * it with a `StaffSeat` that has parts of its own. The footprint, the customer shadow, the cargo
 * slot and the flying cargo start inactive, and the coins do not play on load.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { Image, picture } from "@/Components/Pieces/Image";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { PriceTag } from "@/Components/Pieces/PriceTag";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Particles } from "@/Engine/Animation/Particles";
import { partsOf } from "@/Engine/Prefab/references";
import { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { WinBuildStoreFlyCargo } from "@/Logics/Windows/Item/BuildStore/WinBuildStoreFlyCargo";
import { WinBuildStoreItem } from "@/Logics/Windows/Item/BuildStore/WinBuildStoreItem";
import { CargoSlot } from "./CargoSlot";
import { StoreCounter } from "./StoreCounter";

/** Position and scale of the queue of customers. */
const MAT = { x: 145, y: -8, scale: 0.76 };
/** Width of a customer seat, in design units. */
const SEAT_WIDTH = 98;

/** Row of the store window: one staff seat, the queue of its customers, and its goods. */
export function StoreRow(node: NodeAttributes) {
	// The elements below must fill these references, because `WinBuildStoreItem` gets its nodes
	// through this set.
	const row = partsOf(WinBuildStoreItem);
	// `arr_name` and `arr_frame` are parallel lists, so "big" means `Store/hall` and "small" means
	// `Store/chamber`; keep their order the same. `nodeHeroFoot` and `nodeHero` both use `MAT`, so
	// a footprint and a customer with the same local position land on the same spot. Change them
	// together.
	return (
		<Image path="Store/chamber" {...node}>
			<StateSpriteFrame
				ref={row.nodeBg}
				arr_name={["big", "small"]}
				arr_frame={[picture("Store/hall"), picture("Store/chamber")]}
			/>
			<WinBuildStoreItem parts={row} />

			<StoreCounter name="nodeStaff" seat={row.staffSeat} x={236} y={62} />
			<node name="nodeHeroFoot" ref={row.nodeHeroFoot} {...MAT}>
				<Image
					name="sp_footprint"
					ref={row.sp_footprint}
					path="Icon/customer"
					scale={0.74}
					opacity={150}
					angle={-78}
					y={4}
					active={false}
				/>
			</node>
			<node name="nodeHeroShadow" ref={row.nodeHeroShadow} width={SEAT_WIDTH} y={56} active={false}>
				<Image name="shade" path="Cell/hero_missing" color={0x8a5a48} scaleX={-0.58} scaleY={0.58} y={8} />
				<TapArea name="btnUnlockHero" button={row.btnUnlockHero} width={92} height={150}>
					<ADStateComponent ref={row.adcpt} btn_ad={row.btnUnlockHero} nd_gold={row.nodeHeroPrice} />
					<PriceTag
						name="price"
						ref={row.nodeHeroPrice}
						price={row.lbHeroUnlockCost}
						number={<NumberColor color_red={0xffa08c} />}
						x={6}
						y={-42}
					/>
				</TapArea>
				<PointingHand ref={row.ndHeroFinger} x={22} y={8} />
			</node>
			<node name="nodeHero" ref={row.nodeHero} {...MAT} />

			<CargoSlot name="nodeCargoItem" item={row.nodeCargoItem} active={false} />
			<node name="nodeCargo" ref={row.nodeCargo} x={-252} y={-99} />

			<node name="ndFlyAim" ref={row.ndFlyAim} x={112} y={28} />
			<Image name="ndFlyCargo" width={64} height={64} active={false}>
				<WinBuildStoreFlyCargo ref={row.ndFlyCargo} />
			</Image>
			<node name="ndOutputCoin" x={112} y={50}>
				<Particles
					ref={row.ndOutputCoin}
					picture={picture("Icon/coin")}
					playsOnLoad={false}
					isBurst
					totalCount={8}
					lifetime={0.55}
					direction={58}
					spread={28}
					speed={300}
					gravity={-900}
					startScale={0.5}
				/>
			</node>
		</Image>
	);
}
