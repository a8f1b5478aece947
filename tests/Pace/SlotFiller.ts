import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumTaskType, type TaskGoal, THeroTargetEvent } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { BatchSlot } from "@/Logics/Games/Build/BatchSlot";
import type { StaffedBuilding } from "@/Logics/Games/Build/StaffedBuilding";
import { TaskBase } from "@/Logics/Games/Task/TaskBase";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import type { MonsterInfo } from "@/Logics/MVCS/Model/MonsterInfo";
import type { Town } from "../Town";
import type { Trade } from "./Trade";
import { openTasks } from "./tasks";

/** Keeps the cargo slots, the cages and the arena filled. Each call of `fill` does only one action. */
export class SlotFiller {
	constructor(
		private readonly town: Town,
		private readonly trade: Trade,
	) {}

	async fill(): Promise<boolean> {
		return (await this.fillStores()) || (await this.fillCaves()) || (await this.fillArena());
	}

	private async fillStores(): Promise<boolean> {
		const { stores, save } = this.town;
		for (const id of Object.keys(save.buildStore.stores).map(Number)) {
			const store = stores.GetStore(id);
			for (const seat of employedIn(store)) {
				if (await stores.AddCargo(id, seat, false)) return true;
				const index = stores.CanSetAuto(id) ? handOrdered(store.cargos[seat]) : -1;
				if (index >= 0 && (await stores.ChangeAutoSign(id, seat, index, false))) return true;
			}
		}
		return false;
	}

	private async fillCaves(): Promise<boolean> {
		const { caves, save } = this.town;
		for (const id of Object.keys(save.buildCave.caves).map(Number)) {
			const cave = caves.GetCave(id);
			for (const seat of employedIn(cave)) {
				if ((await caves.AddMonster(id, seat, false)) !== undefined) return true;
				const cage = caves.CanSetAuto(id) ? handOrdered(cave.monsters[seat]) : -1;
				if (cage >= 0 && (await caves.ChangeAutoSign(id, seat, cage, false))) return true;
			}
		}
		return false;
	}

	/**
	 * Sends a monster to the arena. Prefers monsters that a task asks for or whose spoils are needed. If there are none,
	 * chooses the kind with the fewest monsters in the arena.
	 */
	private async fillArena(): Promise<boolean> {
		const game = Get(M_Game);
		if (!CommonHelper.IsUnlockBuilding(EnumBuild.eDouShouChang) || !game.CanAddMonster) return false;

		const missing = this.trade.wantedSpoils.filter(({ itemId, count }) => !CommonHelper.IsEnoughSpoils(itemId, count));
		const wanted = new Set(missing.map(({ itemId }) => itemId));
		const tasks = openTasks();
		const isWanted = (monster: MonsterInfo) =>
			wanted.has(spoilsOf(monster)) || tasks.some((task) => isWantedByTask(monster, task));
		const rank = (monster: MonsterInfo) => monster.InFieldCount - (isWanted(monster) ? 100 : 0);
		const [next] = game.CurMonsterList.filter(({ InFreeCount }) => InFreeCount > 0).sort((a, b) => rank(a) - rank(b));
		if (!next) return false;

		await this.town.gameControl.PutInMonster(next.id);
		return true;
	}
}

function employedIn({ staffs }: StaffedBuilding): number[] {
	return staffs.filter(({ state }) => state === EnumStoreStaffSlotState.eEmployed).map(({ index }) => index);
}

/** Returns the index of the first batch that is not ordered again automatically. Returns -1 if there is none. */
function handOrdered(slots: readonly BatchSlot[]): number {
	return slots.findIndex(({ isAuto, leftCount }) => !isAuto && leftCount > 0);
}

function spoilsOf({ table }: MonsterInfo): number {
	return THeroTargetEvent.getConfig(table.event_id_2)?.event_type_args ?? 0;
}

function isWantedByTask({ id }: MonsterInfo, { target_type, item_type, item_type_args }: TaskGoal): boolean {
	const isHunt = target_type === EnumTaskType.eKillMonster || target_type === EnumTaskType.eCatchMonster;
	return isHunt && TaskBase.CheckItemLimitPass(item_type, item_type_args, id);
}
