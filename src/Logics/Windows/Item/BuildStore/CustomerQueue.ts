import { EnumWhereSpawn } from "@/Datas/TableConfig";
import { clone } from "@/Engine/Prefab/clone";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import type { StoreHeroSlot } from "@/Logics/Games/Build/StoreHeroSlot";
import { Customer } from "./Customer";

const { eWaitHero, eHeroLineUp, eBuying } = EnumStoreHeroSlotState;
/** Between the counter and the first seat, and between two seats. */
const [EDGE, GAP] = [10, 2];

interface Ground {
	/** Where the customers stand; x runs from the counter to the left. */
	heroes: Node;
	footprints: Node;
	/** What a free seat shows. */
	footprint: Node;
	/** The width of a seat. */
	width: number;
}

/** Who queues in front of one of the staff. A customer keeps his view until he leaves, whichever seat he moves up to. */
export class CustomerQueue {
	private readonly inSeat = new Map<StoreHeroSlot, Customer>();
	/** Nobody stands for them now. */
	private readonly free: Customer[] = [];
	private readonly mNdFootPrints: Node[] = [];
	private seats: readonly StoreHeroSlot[] = [];
	/** So many views are on their way. */
	private awaited = 0;
	private isShown = false;

	constructor(private readonly ground: Ground) {}

	/** Shows who stands where. With `isLive` customers come, move up and leave before the player's eyes. */
	Show(seats: readonly StoreHeroSlot[], isLive = false): void {
		this.seats = seats;
		this.isShown = true;
		const customers = seats.filter(({ state }) => state === eHeroLineUp || state === eBuying);
		for (const [seat, customer] of this.inSeat) {
			if (customers.includes(seat)) continue;
			this.inSeat.delete(seat);
			this.free.push(customer);
			if (isLive) customer.Leave();
			else customer.Hide();
		}
		for (const seat of customers) {
			const customer = this.inSeat.get(seat) ?? this.takeFree(seat);
			if (customer) customer.LineUpHero(seat, this.CalcHeroPosX(seat.index), isLive);
			else this.want(seat, customers.length - this.inSeat.size);
		}
		this.showFootprints();
	}

	/** From the counter to the middle of the seat. */
	CalcHeroPosX(index: number): number {
		const { width } = this.ground;
		return -(EDGE + (GAP + width) * index + width / 2);
	}

	/** Who buys now, or is the next to do so. */
	get mBuyingHero(): Customer | undefined {
		return this.inSeat.get(this.seats[0]);
	}

	/** Each frame, in seconds. */
	Update(dt: number): void {
		for (const customer of this.inSeat.values()) customer.Update(dt);
	}

	/** Nobody is looking any more. */
	Stop(): void {
		this.isShown = false;
		for (const customer of this.inSeat.values()) customer.Stop();
	}

	/** Best one who looks the same already. */
	private takeFree(seat: StoreHeroSlot): Customer | undefined {
		const twin = this.free.findIndex(({ heroId }) => heroId === seat.id);
		const [customer] = this.free.splice(Math.max(0, twin), 1);
		if (customer) this.inSeat.set(seat, customer);
		return customer;
	}

	/** Views come out of a pool, and the queue may have changed by then: so it is drawn anew. */
	private async want({ id }: StoreHeroSlot, missing: number): Promise<void> {
		if (this.awaited >= missing) return;

		this.awaited++;
		const view = await CommonHelper.AllotHeroBehavior(id, EnumWhereSpawn.eHeroInBuildStoreLine);
		this.awaited--;
		view.SetParent(this.ground.heroes);
		const customer = new Customer(view, id);
		customer.Hide();
		this.free.push(customer);
		if (this.isShown) this.Show(this.seats, true);
	}

	private showFootprints(): void {
		const { footprint, footprints } = this.ground;
		this.seats.forEach(({ state }, index) => {
			if (state !== eWaitHero || this.mNdFootPrints[index]) return;
			const node = clone(footprint);
			node.x = this.CalcHeroPosX(index);
			node.setParent(footprints);
			this.mNdFootPrints[index] = node;
		});
		this.mNdFootPrints.forEach((node, index) => {
			node.active = this.seats[index]?.state === eWaitHero;
		});
	}
}
