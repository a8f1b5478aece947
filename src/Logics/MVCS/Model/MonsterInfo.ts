import { THeroTargetEvent, TItem, TMonster, type TMonsterRow, TQuality } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Level } from "@/Logics/Commons/Level";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import type { StorageData_Monster_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { killReward, monsterLevel } from "@/Logics/Managers/NetManager/ServerLogic/killReward";

/** One kind of monster in the list of the arena's window. */
export class MonsterInfo {
	readonly table: TMonsterRow;
	readonly Lv = new Level(1);
	/** Number of monsters of this kind in the arena. */
	InFieldCount = 0;
	/** Number of monsters of this kind that wait in the caves. */
	InFreeCount = 0;
	/**
	 * True if this kind of monster is marked for a novice task. The mark is visible only while monsters of this kind are
	 * in the arena.
	 */
	isPutOnLightTip = false;

	readonly RewardMonsterPropCount = 1;
	/** Item id of the monster's spoils. 0 if the monster has no spoils. */
	private readonly monsterPropId: number;

	constructor(readonly id: number) {
		this.table = TMonster.row(id);
		this.monsterPropId = THeroTargetEvent.getConfig(this.table.event_id_2)?.event_type_args ?? 0;
	}

	RefreshLv(): void {
		this.Lv.lv = monsterLevel(this.table);
	}

	/** Updates `InFieldCount` and `InFreeCount`. Both are 0 if there is no record. */
	RefreshCount(record: StorageData_Monster_Info | undefined): void {
		this.InFieldCount = record?.fieldCount ?? 0;
		this.InFreeCount = record?.freeCount ?? 0;
	}

	get Icon(): string {
		return this.table.icon;
	}

	get QualityImgUrl(): string {
		return TQuality.getConfig(this.table.quality)?.icon ?? "";
	}

	get Damage(): number {
		return this.table.attack;
	}

	get Hp(): number {
		return this.table.hp;
	}

	get Skill(): string {
		return this.table.skill_name;
	}

	get HasPutOnTip(): boolean {
		return this.isPutOnLightTip && this.InFieldCount > 0;
	}

	get RewardGoldCount(): number {
		return this.rewardOf(EnumItemType.eGold);
	}

	get RewardExpCount(): number {
		return this.rewardOf(EnumItemType.eExp);
	}

	get RewardMonsterPropIcon(): string {
		return TItem.getConfig(this.monsterPropId)?.icon ?? "";
	}

	/** Returns how many units of the item a killed monster brings. Returns 0 while no worker catches such monsters. */
	private rewardOf(itemId: number): number {
		const hasWorker = CommonHelper.GetItemPricesByHerolists([this.table.worker_id]) !== null;
		const reward = hasWorker ? killReward(this.id) : [];
		return reward.find(({ id }) => id === itemId)?.count ?? 0;
	}
}
