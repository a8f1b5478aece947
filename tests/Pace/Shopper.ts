import { EnumTaskType as Kind, type TaskGoal } from "@/Datas/TableConfig";
import { GOLD } from "../ids";
import type { Town } from "../Town";
import { type Offer, offersIn } from "./offersIn";
import { openTasks } from "./tasks";

/** Whoever saves for something spends so much of the gold on other things. */
const SPARE = 0.15;
/** He wants these at any time. */
const ALWAYS: readonly (Kind | undefined)[] = [Kind.eUnlockBuild, Kind.eAddStaffToSlot, Kind.eUnlockStaffSlot];
/** The `item_type` of tasks that name buildings. */
const BUILDINGS = 3;

/** Saves for the cheapest thing that is asked for or lets the town grow, and buys small things on the way. */
export class Shopper {
	constructor(private readonly town: Town) {}

	async buy(): Promise<boolean> {
		const { gold } = this;
		const tasks = openTasks();
		const offers = offersIn(this.town).sort((a, b) => a.price - b.price);
		const goal = offers.find(
			(offer) => ALWAYS.includes(offer.kind) || tasks.some((task) => asksFor(task, offer, offers)),
		);
		const choice = goal && goal.price <= gold ? goal : offers.find(({ price }) => price <= gold * (goal ? SPARE : 1));
		if (!choice) return false;

		await choice.buy();
		return choice.price === 0 || this.gold < gold;
	}

	private get gold(): number {
		return this.town.save.global.itemDict[GOLD];
	}
}

/** What is asked for may need a higher level of its building first, which rises by all that is bought in it. */
function asksFor(
	{ target_type, item_type, item_type_args }: TaskGoal,
	offer: Offer,
	offers: readonly Offer[],
): boolean {
	const isMeant = ({ building }: Offer) => item_type_args.length === 0 || item_type_args.includes(building);
	const isIt = (one: Offer) => one.kind === target_type && isMeant(one);
	const needsLevel = item_type === BUILDINGS && !offers.some(isIt);
	return isIt(offer) || (needsLevel && offer.isPart && isMeant(offer));
}
