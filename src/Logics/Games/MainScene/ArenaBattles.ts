import { EnumBuild, EnumHeroTargetType, EnumHttpUrl } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Util_Random } from "@/Utils/Util_Random";
import type { GameMgr } from "./GameMgr";
import type { HeroMgr } from "./HeroMgr";
import type { MonsterMgr } from "./MonsterMgr";

/** Of so many places a pair takes the one where it has most room. */
const PLACE_DRAWS = 5;

interface Pair {
	heroUid: number;
	monsterUid: number;
}

/** Fights in the arena: a hero claims a monster that he wishes to fight, they meet, and strike until one has had enough. */
export class ArenaBattles {
	/** On their way to where they will fight, or waiting there for the other. */
	private mReadyBattleRoleList: Pair[] = [];
	/** By hero where he fights, or soon will. */
	private readonly mPlaces = new Map<number, Point>();

	constructor(
		private readonly mGameMgr: GameMgr,
		private readonly mHeroManager: HeroMgr,
		private readonly mMonsterManager: MonsterMgr,
	) {}

	// ---- before

	/** Whether the hero has found a monster and goes to meet it. */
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

	/** Claims a monster for the first of his wishes that can be served; -1: there is none. */
	GetMonsterUid(heroUid: number): number {
		if (this.mGameMgr.MonsterCount === 0) return -1;

		for (const { isFinish, targetEvent } of this.mHeroManager.GetHeroCurTargetEventList(heroUid)) {
			if (isFinish || targetEvent.event_type !== EnumHeroTargetType.eBattleMonster) continue;

			const monsterUid = this.mMonsterManager.GetMonsterUid(targetEvent.event_type_args);
			if (monsterUid > 0) return monsterUid;
		}
		return -1;
	}

	/** Each frame: those who face each other begin. */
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

	// ---- strikes, at the moment in which they land

	async AttackMonster(heroUid: number, monsterUid: number, damage: number): Promise<void> {
		if (!this.mHeroManager.IsHeroFighting(heroUid, monsterUid)) return; // he was beaten while he struck
		if (this.mMonsterManager.IsMonsterDie(monsterUid)) {
			this.mHeroManager.NoticeEnterBuilding(NetData.StorageData.hero.heroDic[heroUid]);
			return;
		}
		this.mGameMgr.PlayAttackEffect(damage, this.mMonsterManager.GetMonsterWorldPos(monsterUid));
		if (this.mMonsterManager.Injured(heroUid, monsterUid, damage)) await this.killMonster(heroUid, monsterUid);
	}

	AttackHero(monsterUid: number, heroUid: number, damage: number): void {
		if (!this.mHeroManager.IsHeroFighting(heroUid, monsterUid)) return; // he has just beaten it

		this.mGameMgr.PlayAttackEffect(damage, this.mHeroManager.GetHeroWorldPos(heroUid));
		if (!this.mHeroManager.NoticeInjured(monsterUid, heroUid, damage)) return;

		this.mPlaces.delete(heroUid);
		this.mMonsterManager.StopBattle(monsterUid);
		this.mGameMgr.SkipMonsterBuilding(heroUid); // he has had enough for today
	}

	/** Where the left one will stand, and the right one. */
	private findPlace(heroUid: number): [left: Point[], right: Point[]] {
		const others = [...this.mPlaces.values()];
		const roomAt = ([[{ x, y }]]: Point[][]) =>
			Math.min(...others.map((other) => Math.hypot(other.x - x, other.y - y)));
		const places = Array.from({ length: others.length > 0 ? PLACE_DRAWS : 1 }, () => this.mGameMgr.GetBattlePathList());
		const place = places.reduce((best, next) => (roomAt(next) > roomAt(best) ? next : best));
		this.mPlaces.set(heroUid, place[0][0]);
		return place;
	}

	/** The player gets the reward, and the hero looks for his next fight or walks on. */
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
