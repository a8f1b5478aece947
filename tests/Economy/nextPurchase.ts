import { GOLD } from "@tests/ids";
import { EnumTaskType, type TaskGoal } from "@/Datas/TableConfig";
import { minuteOf } from "./minuteOf";
import { canPay, type Offer, offersOf } from "./offersOf";
import { countOf, firstWorker, newSeat, type PaperTown } from "./PaperTown";
import { passes } from "./TaskList";

/**
 * A sensible player saves for the cheapest thing that is wanted, or else for the cheapest thing there is, and buys on
 * the way what pays for itself before then.
 */
export function nextPurchase(
	town: PaperTown,
	tasks: TaskGoal[],
	heroes: number,
	isBeingBuilt: (offer: Offer) => boolean,
): Offer | undefined {
	const offers = offersOf(town).filter((offer) => !isBeingBuilt(offer));
	const wanted = wantedOf(offers, tasks);
	const goal = (wanted.length ? wanted : offers)
		.filter(goldOf)
		.sort((a, b) => goldOf(a) - goldOf(b))
		.at(0);
	const affordable = offers.filter((offer) => canPay(town, offer));
	if (goal && affordable.includes(goal)) return goal;

	const income = incomeOf(town, heroes);
	const gainOf = (offer: Offer) => Math.max(1e-3, incomeOf(after(town, offer), heroes) - income);
	const patience = goal ? (goldOf(goal) - countOf(town, GOLD)) / Math.max(1, income) : 0;
	return affordable
		.map((offer) => ({ offer, gain: gainOf(offer) }))
		.map(({ offer, gain }) => ({ offer, gain, minutes: goldOf(offer) / gain }))
		.sort((a, b) => a.minutes - b.minutes || b.gain - a.gain)
		.find(({ minutes }) => minutes <= Math.max(1, patience))?.offer;
}

export const goldOf = ({ cost: [item, count] }: Offer) => (item === GOLD ? count : 0);

/** New buildings, somebody for every empty seat, and what the tasks ask for. */
function wantedOf(offers: Offer[], tasks: TaskGoal[]): Offer[] {
	const asked = tasks.flatMap((task) => {
		const direct = offers.filter(({ events }) =>
			events.some(([type, id]) => type === task.target_type && passes(task, id)),
		);
		if (direct.length || task.item_type !== 3) return direct;
		// A building rises by all that is bought in it, and with its level come further seats.
		return offers.filter(({ house }) => house !== undefined && passes(task, house));
	});
	const always = [EnumTaskType.eUnlockBuild, EnumTaskType.eAddStaffToSlot];
	return [...asked, ...offers.filter(({ events }) => events.some(([type]) => always.includes(type)))];
}

function incomeOf(town: PaperTown, heroes: number): number {
	const { storeGold, fightGold } = minuteOf(town, heroes);
	return storeGold + fightGold;
}

/** An empty seat is worth what its first worker will bring. */
function after(town: PaperTown, offer: Offer): PaperTown {
	const later = structuredClone(town);
	offer.buy(later);
	for (const [id, { seats }] of Object.entries(later.houses)) {
		seats.forEach((seat, i) => {
			if (!seat.worker) seats[i] = newSeat(Number(id), i, firstWorker(Number(id), i));
		});
	}
	return later;
}
