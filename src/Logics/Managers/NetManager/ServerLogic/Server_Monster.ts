import { EnumHttpUrl, TMonsterArena } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { knownMonstersOf } from "../knownMonstersOf";
import { NetData } from "../NetData";
import { StorageData_Monster_Info } from "../NetDataStructure";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { killReward } from "./killReward";
import { Server_Global } from "./Server_Global";

/** Server logic for the player's monsters. Free monsters wait in a cave. All other monsters are in the arena. */
export class Server_Monster extends ABS_ServerLogic {
	static AddFreeMonster(monsterId: number | null, count: number): void {
		if (!monsterId) {
			engine.platform.console.log("增加空闲的怪物id为null, 需要查看");
			return;
		}
		const { monsterDic } = NetData.StorageData.monster;
		monsterDic[monsterId] ??= Object.assign(new StorageData_Monster_Info(), { tid: monsterId });
		monsterDic[monsterId].freeCount += count;
	}

	/** Moves a monster from its cave to the arena. Returns false if no such monster is free or the arena is full. */
	static PutInMonster(monsterId: number | null): boolean {
		if (!monsterId) {
			engine.platform.console.log("投放怪物id为null, 需要查看");
			return false;
		}
		const { monsterDic, monsterLimitCount } = NetData.StorageData.monster;
		if (NetData.RunData.curMonsterCount >= monsterLimitCount) {
			engine.platform.console.log("投放怪物超出限制");
			return false;
		}
		const kind = recordOf(monsterId);
		if (!kind?.freeCount) {
			engine.platform.console.log(`怪物<${monsterId}>不足以投放`);
			return false;
		}
		monsterDic[monsterId].fieldCount++;
		monsterDic[monsterId].freeCount--;
		NetData.RunData.curMonsterCount++;
		return true;
	}

	static DeleteFreeMonster(monsterId: number | null, count: number): void {
		const kind = recordOf(monsterId);
		if (!kind) return;

		kind.freeCount = Math.max(0, kind.freeCount - count);
		deleteIfNoneLeft(kind);
	}

	/**
	 * Removes a killed monster from the arena, and gives the player the reward. Returns an empty list if the arena has no
	 * such monster.
	 */
	static KillMonster(monsterTid: number): Item[] {
		const kind = recordOf(monsterTid);
		if (!kind?.fieldCount) return [];

		kind.fieldCount--;
		NetData.RunData.curMonsterCount--;
		deleteIfNoneLeft(kind);
		return Server_Monster.AddMonsterReward(monsterTid);
	}

	static AddMonsterReward(monsterId: number): Item[] {
		const rewards = killReward(monsterId);
		Server_Global.AddItem(rewards);
		return rewards;
	}

	/** Counts the monsters that are in the arena when the game starts. */
	override OnSyncOver(): void {
		for (const { fieldCount } of knownMonstersOf(this.Storage.monster)) this.RunData.curMonsterCount += fieldCount;
	}

	/** Adds room for one more monster on the arena's field. Does not check whether the player can pay. */
	@OnUrl(EnumHttpUrl.eExtendMonsterCount)
	ExtendMonsterCount(isAd: boolean): ABS_Res {
		const { monster } = this.Storage;
		const [price] = TMonsterArena.getConfig(monster.monsterLimitCount)?.cost ?? [];
		if (!price) return { IsSuccess: false };

		if (isAd) {
			Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		} else {
			const [item, count] = price;
			if (item === EnumItemType.eGold) Server_Global.AddItem(EnumItemType.eExp, count);
			Server_Global.ReduceItem(item, count);
		}
		monster.monsterLimitCount++;
		return { IsSuccess: true };
	}
}

function recordOf(monsterId: number | null): StorageData_Monster_Info | undefined {
	return NetData.StorageData.monster.monsterDic[monsterId ?? 0];
}

function deleteIfNoneLeft({ tid, fieldCount, freeCount }: StorageData_Monster_Info): void {
	if (fieldCount + freeCount === 0) delete NetData.StorageData.monster.monsterDic[tid];
}
