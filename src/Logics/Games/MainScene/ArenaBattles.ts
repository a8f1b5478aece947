import { EnumBuild, EnumHeroTargetType, EnumHttpUrl } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Util_Random } from "@/Utils/Util_Random";
import type { GameMgr } from "./GameMgr";
import type { HeroMgr } from "./HeroMgr";
import type { MonsterMgr } from "./MonsterMgr";

/** Number of random places from which `findPlace` chooses while there are other fights. */
const PLACE_TRIES = 5;

interface Pair {
	heroUid: number;
	monsterUid: number;
}

/** Controls the fights between heroes and monsters in the arena. */
export class ArenaBattles {
	/** Pairs whose fight has not begun, because the hero or the monster is still on the way. */
	private mReadyBattleRoleList: Pair[] = [];
	/** Position of the left fighter of each fight, by the hero's uid. */
	private readonly mPlaces = new Map<number, Point>();

	constructor(
		private readonly mGameMgr: GameMgr,
		private readonly mHeroManager: HeroMgr,
		private readonly mMonsterManager: MonsterMgr,
	) {}

	// ---- start of a fight

	/** Sends a hero to fight a free monster from the hero's wishes. Returns false if there is no such monster. */
	ReadyGoToBattle(heroUid: number): boolean {
		const monsterUid = this.GetMonsterUid(heroUid);
		if (monsterUid <= 0) return false;

		const [left, right] = this.findPlace(heroUid);
		const isHeroLeft = Util_Random.RangeBool(0.5);
		const toRight = { x: 1, y: 0 };
		const toLeft = { x: -1, y: 0 };
		const [heroPath, heroDir] = isHeroLeft ? [left, toRight] : [right, toLeft];
		const [monsterPath, monsterDir] = isHeroLeft ? [right, toLeft] : [left, toRight];
		this.mHeroManager.NoticeGotoBattle(heroUid, monsterUid, heroDir, heroPath);
		this.mMonsterManager.NoticeGotoBattle(monsterUid, heroUid, monsterDir, monsterPath);
		this.mReadyBattleRoleList.push({ heroUid, monsterUid });
		return true;
	}

	/**
	 * Reserves a free monster for one of the hero's wishes. Returns the monster's uid, or -1 if there is no such monster.
	 */
	GetMonsterUid(heroUid: number): number {
		if (this.mGameMgr.MonsterCount === 0) return -1;

		for (const { isFinish, targetEvent } of this.mHeroManager.GetHeroCurTargetEventList(heroUid)) {
			if (isFinish || targetEvent.event_type !== EnumHeroTargetType.eBattleMonster) continue;

			const monsterUid = this.mMonsterManager.GetMonsterUid(targetEvent.event_type_args);
			if (monsterUid > 0) return monsterUid;
		}
		return -1;
	}

	/** Starts the fight of each pair that has arrived at its place. */
	CheckReadyBattleRole(): void {
		if (this.mReadyBattleRoleList.length === 0) return;

		this.mReadyBattleRoleList = this.mReadyBattleRoleList.filter(({ heroUid, monsterUid }) => {
			const isReady =
				this.mHeroManager.IsHeroReadyBattle(heroUid) && this.mMonsterManager.IsMonsterReadyBattle(monsterUid);
			if (isReady) this.PerformBattle(heroUid, monsterUid);
			return !isReady;
		});
	}

	PerformBattle(heroUid: number, monsterUid: number): void {
		this.mHeroManager.NoticePerformBattle(heroUid);
		this.mMonsterManager.PerformBattle(monsterUid);
	}

	// ---- hits

	async AttackMonster(heroUid: number, monsterUid: number, damage: number): Promise<void> {
		if (!this.mHeroManager.IsHeroFighting(heroUid, monsterUid)) return; // The hero was defeated during this attack.
		if (this.mMonsterManager.IsMonsterDie(monsterUid)) {
			this.mHeroManager.NoticeEnterBuilding(NetData.StorageData.hero.heroDic[heroUid]);
			return;
		}
		this.mGameMgr.PlayAttackEffect(damage, this.mMonsterManager.GetMonsterWorldPos(monsterUid));
		if (this.mMonsterManager.Injured(heroUid, monsterUid, damage)) await this.killMonster(heroUid, monsterUid);
	}

	AttackHero(monsterUid: number, heroUid: number, damage: number): void {
		if (!this.mHeroManager.IsHeroFighting(heroUid, monsterUid)) return; // The hero has just defeated this monster.

		this.mGameMgr.PlayAttackEffect(damage, this.mHeroManager.GetHeroWorldPos(heroUid));
		if (!this.mHeroManager.NoticeInjured(monsterUid, heroUid, damage)) return;

		this.mPlaces.delete(heroUid);
		this.mMonsterManager.StopBattle(monsterUid);
		this.mGameMgr.SkipMonsterBuilding(heroUid); // A defeated hero gives up all remaining fights.
	}

	// ---- private helpers

	/**
	 * Chooses a random place for a fight, far from other fights if possible. Returns a path for the left fighter and a
	 * path for the right fighter.
	 */
	private findPlace(heroUid: number): [left: Point[], right: Point[]] {
		const others = [...this.mPlaces.values()];
		const distanceToOthers = ([[{ x, y }]]: Point[][]) =>
			Math.min(...others.map((other) => Math.hypot(other.x - x, other.y - y)));
		const places = Array.from({ length: others.length > 0 ? PLACE_TRIES : 1 }, () => this.mGameMgr.GetBattlePathList());
		const place = places.reduce((best, next) => (distanceToOthers(next) > distanceToOthers(best) ? next : best));
		this.mPlaces.set(heroUid, place[0][0]);
		return place;
	}

	/**
	 * Removes a defeated monster and gives the player the reward. Sends the hero to the next wish, or out of the town if
	 * no wish is left.
	 */
	private async killMonster(heroUid: number, monsterUid: number): Promise<void> {
		const monsterTid = this.mMonsterManager.GetMonsterTid(monsterUid);
		const pos = this.mMonsterManager.GetMonsterWorldPos(monsterUid);
		this.mGameMgr.PlaySound("beaten", pos);
		this.mPlaces.delete(heroUid);
		this.mHeroManager.NoticeStopBattle(heroUid);
		this.mHeroManager.NoticeRestore(heroUid);
		this.mMonsterManager.NoticeDie(monsterUid);

		const request = { heroUid, monsterTid };
		const { CurHero, RewardList = [] } = await Managers.NetMgr.RequestPaid(EnumHttpUrl.eHeroKillMonster, request);
		if (CurHero) {
			Managers.TaskMgr.HeroKillMonster(CurHero.tid, monsterTid);
			this.mGameMgr.PlayRewardEffect(
				RewardList.map(({ id }) => id),
				pos,
			);
			this.mGameMgr.FinishHeroTarget(CurHero, EnumBuild.eDouShouChang);
		}
		this.mGameMgr.SendReduceMonster(monsterTid);
		this.mGameMgr.SendNotEnoughMonster();
	}
}
