/*
 * Translates events in the town into progress of the player's tasks. Each reporting method passes
 * an amount and a task type to `M_Task.UpdateTaskValue`, with the ids of the thing and the hero
 * concerned where there are any. The class itself stores no progress.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumTaskType } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";

/** Reports events in the town to the player's tasks. */
export class TaskManager {
	OnDispose(): void {
		BFW.EventMgr.OffTarget(this);
	}

	/**
	 * Passes `this` as the target, by which `OnDispose` removes the listener again.
	 */
	RegisterEvent(): void {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.PlayerLevelChange, this);
	}

	/** Does nothing, because `M_LevelTask` itself starts the tasks of a new level. */
	PlayerLevelChange(): void {}

	HeroKillMonster(heroId: number, monsterId: number): void {
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.eKillMonster, monsterId, heroId);
	}

	HeroLeave(heroId: number): void {
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.eEntertainHero, null, heroId);
	}

	DealWithMen(): void {
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.eDealWithMen);
	}

	DealWithPostStation(): void {
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.eDealWithPostStation);
	}

	/**
	 * The amount is the gold itself: a purchase for 250 adds 250, while the other methods add 1.
	 */
	HeroBuyCargo(heroId: number, gold: number): void {
		this.mM_Task.UpdateTaskValue(gold, EnumTaskType.eCollectGold, EnumItemType.eGold, heroId);
	}

	/**
	 * Counts each hero separately. An empty list changes nothing, and an id that occurs twice
	 * counts twice.
	 */
	FindHero(heroIds: readonly number[]): void {
		for (const heroId of heroIds) this.mM_Task.UpdateTaskValue(1, EnumTaskType.eRecruitHero, null, heroId);
	}

	SetAutoProduct(buildingId: number): void {
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.eSetAutoProduct, buildingId);
	}

	SellToMarket(): void {
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.eSellToMarket);
	}

	private get mM_Task(): M_Task {
		return Get(M_Task);
	}
}
