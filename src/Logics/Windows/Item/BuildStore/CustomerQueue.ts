import { EnumWhereSpawn } from "@/Datas/TableConfig";
import { clone } from "@/Engine/Prefab/clone";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import type { StoreHeroSlot } from "@/Logics/Games/Build/StoreHeroSlot";
import { Customer } from "./Customer";

const { eWaitHero, eHeroLineUp, eBuying } = EnumStoreHeroSlotState;
/** Space between the counter and the first seat, and between two seats, in design units. */
const [EDGE, GAP] = [10, 2];

interface Ground {
	/** Parent of the customers. Its origin is at the counter, and the seats are to the left. */
	heroes: Node;
	footprints: Node;
	/** Template of the picture on a free seat. */
	footprint: Node;
	/** Width of a customer seat, in design units. */
	width: number;
}

/** Queue of customers in front of one worker. */
export class CustomerQueue {
	private readonly inSeat = new Map<StoreHeroSlot, Customer>();
	/** Views that no customer in the queue uses at the moment. */
	private readonly freeViews: Customer[] = [];
	private readonly mNdFootPrints: Node[] = [];
	private seats: readonly StoreHeroSlot[] = [];
	private loadingCount = 0;
	private isShown = false;

	constructor(private readonly ground: Ground) {}

	/** Shows the customers in their seats. Changes are animated if `isLive` is true. */
	Show(seats: readonly StoreHeroSlot[], isLive = false): void {
		this.seats = seats;
		this.isShown = true;
		const customers = seats.filter(({ state }) => state === eHeroLineUp || state === eBuying);
		for (const [seat, customer] of this.inSeat) {
			if (customers.includes(seat)) continue;
			this.inSeat.delete(seat);
			this.freeViews.push(customer);
			if (isLive) customer.Leave();
			else customer.Hide();
		}
		for (const seat of customers) {
			const customer = this.inSeat.get(seat) ?? this.takeFree(seat);
			if (customer) customer.LineUpHero(seat, this.CalcHeroPosX(seat.index), isLive);
			else this.loadView(seat, customers.length - this.inSeat.size);
		}
		this.showFootprints();
	}

	/** Returns the horizontal position of a seat's centre, relative to the counter. Always negative. */
	CalcHeroPosX(index: number): number {
		const { width } = this.ground;
		return -(EDGE + (GAP + width) * index + width / 2);
	}

	/** Customer in the first seat. Undefined if the seat is free or the customer is still loading. */
	get mBuyingHero(): Customer | undefined {
		return this.inSeat.get(this.seats[0]);
	}

	/** Updates the customers. `dt` is the time since the last frame, in seconds. */
	Update(dt: number): void {
		for (const customer of this.inSeat.values()) customer.Update(dt);
	}

	/** Stops the animations of the customers in the queue. Called when the row is hidden. */
	Stop(): void {
		this.isShown = false;
		for (const customer of this.inSeat.values()) customer.Stop();
	}

	/** Gives the seat a free view, preferably a view of the same hero. Returns undefined if no view is free. */
	private takeFree(seat: StoreHeroSlot): Customer | undefined {
		const sameLook = this.freeViews.findIndex(({ heroId }) => heroId === seat.id);
		const [customer] = this.freeViews.splice(Math.max(0, sameLook), 1);
		if (customer) this.inSeat.set(seat, customer);
		return customer;
	}

	/** Loads a view for a new customer. Does nothing if enough views are already loading. */
	private async loadView({ id }: StoreHeroSlot, missing: number): Promise<void> {
		if (this.loadingCount >= missing) return;

		this.loadingCount++;
		const view = await CommonHelper.AllotHeroBehavior(id, EnumWhereSpawn.eHeroInBuildStoreLine);
		this.loadingCount--;
		view.SetParent(this.ground.heroes);
		const customer = new Customer(view, id);
		customer.Hide();
		this.freeViews.push(customer);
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
