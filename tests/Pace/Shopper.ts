import { EnumTaskType as Kind, type TaskGoal } from "@/Datas/TableConfig";
import { GOLD } from "../ids";
import type { Town } from "../Town";
import { type Offer, offersIn } from "./offersIn";
import { openTasks } from "./tasks";

/** Largest part of the gold that a small purchase may cost while the player saves for a larger purchase. */
const SMALL_PURCHASE_SHARE = 0.15;
/** Types of purchases for which the player saves gold even if no task asks for them. */
const ALWAYS_WANTED: readonly (Kind | undefined)[] = [Kind.eUnlockBuild, Kind.eAddStaffToSlot, Kind.eUnlockStaffSlot];
/** Value of `item_type` in tasks that name buildings. */
const BUILDINGS = 3;

/**
 * Buys things for a simulated player. Saves gold for purchases that a task asks for or that make the town grow. Buys
 * small things meanwhile.
 */
export class Shopper {
	constructor(private readonly town: Town) {}

	async buy(): Promise<boolean> {
		const { gold } = this;
		const tasks = openTasks();
		const offers = offersIn(this.town).sort((a, b) => a.price - b.price);
		const goal = offers.find(
			(offer) => ALWAYS_WANTED.includes(offer.kind) || tasks.some((task) => asksFor(task, offer, offers)),
		);
		const choice =
			goal && goal.price <= gold ? goal : offers.find(({ price }) => price <= gold * (goal ? SMALL_PURCHASE_SHARE : 1));
		if (!choice) return false;

		await choice.buy();
		return choice.price === 0 || this.gold < gold;
	}

	private get gold(): number {
		return this.town.save.global.itemDict[GOLD];
	}
}

/**
 * Returns whether a purchase helps with a task. If the building does not offer what the task asks for, its level may be
 * too low. Purchases that give the building experience then help too.
 */
function asksFor(
	{ target_type, item_type, item_type_args }: TaskGoal,
	offer: Offer,
	offers: readonly Offer[],
): boolean {
	const isForBuilding = ({ building }: Offer) => item_type_args.length === 0 || item_type_args.includes(building);
	const isWanted = (one: Offer) => one.kind === target_type && isForBuilding(one);
	const needsLevel = item_type === BUILDINGS && !offers.some(isWanted);
	return isWanted(offer) || (needsLevel && offer.givesExperience && isForBuilding(offer));
}
