import { TMonsterType } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { ABS_SubMgr } from "./ABS_SubMgr";
import { EnumRoleFSMState } from "./Role/Base/FSM/EnumRoleFSMState";
import { Monster } from "./Role/Monster/Monster";

const ARENA_WALK_POINTS = 30;

/** The monsters on the arena's field. They stroll about until a hero claims one of them for a fight. */
export class MonsterMgr extends ABS_SubMgr {
	/** The last uid that was given. */
	static sId = 0;

	private readonly mMonsterDic = new Map<number, Monster>();
	/** Still on their way from the cave. */
	private readonly mArriving = new Set<Monster>();
	/** The same monsters in the order of their uids. */
	private mMonsterList: readonly Monster[] = [];
	/** By kind the uids of those that live, each with whether a hero has claimed it. */
	private readonly mMonsterTidListDic = new Map<number, Map<number, boolean>>();

	override OnUpdate(dt: number): void {
		const { CanUpdateZIndexTime } = this.mGameMgr;
		for (const monster of this.mMonsterList) {
			if (CanUpdateZIndexTime) monster.UpdateZIndex();
			monster.Update(dt);
		}
		for (const monster of this.mArriving) this.comeIn(monster);
	}

	// ---- coming and going

	/** They come out of their cave one after another. */
	async AddMonster(tid: number, count = 1): Promise<void> {
		for (let i = 0; i < count; i++) await this.addOne(tid);
		await Managers.TimerMgr.WaitOneFrame();
		this.mGameMgr.CheckWalkHero(tid);
	}

	/** It is beaten: nobody can claim it any more. It stays until that has been shown. */
	NoticeDie(monsterUid: number): void {
		const monster = this.monsterOf(monsterUid);
		this.mMonsterTidListDic.get(monster.Tid)?.delete(monsterUid);
		monster.DoDie(() => this.ReduceMonster(monsterUid));
	}

	ReduceMonster(monsterUid: number): void {
		this.mMonsterDic.get(monsterUid)?.Destroy();
		this.mMonsterDic.delete(monsterUid);
		this.listMonsters();
	}

	// ---- fights

	/** It turns to its hero when it has got there. */
	NoticeGotoBattle(monsterUid: number, heroUid: number, dir: Point, path: Point[]): void {
		const monster = this.monsterOf(monsterUid);
		monster.DoGotoBattle(heroUid, path, () => monster.SetBehaviorDetailPos({ x: 0, y: 0 }, dir));
	}

	/** How hard it strikes is settled now, for the whole fight. */
	PerformBattle(monsterUid: number): void {
		const monster = this.monsterOf(monsterUid);
		const heroUid = monster.AttackTargetUid();
		const damage = monster.Property.RunAttackDamage;
		monster.DoBattle(() => this.mGameMgr.AttackHero(monsterUid, heroUid, damage));
	}

	/** Whether this was too much for it. */
	Injured(_heroUid: number, monsterUid: number, damage: number): boolean {
		return this.monsterOf(monsterUid).DoInjured(damage);
	}

	/** Its hero is beaten: it strolls on, and another may claim it. */
	StopBattle(monsterUid: number): void {
		const monster = this.monsterOf(monsterUid);
		monster.DoStopBattle(this.mGameMgr.GetStrollPath(ARENA_WALK_POINTS));
		this.mMonsterTidListDic.get(monster.Tid)?.set(monsterUid, false);
	}

	/** Claims a free monster of the type; -1: there is none. */
	GetMonsterUid(monsterTypeId: number): number {
		for (const tid of TMonsterType.getConfig(monsterTypeId)?.monster_id ?? []) {
			const kind = this.mMonsterTidListDic.get(tid);
			if (!kind) continue;

			for (const [uid, isClaimed] of kind) {
				if (isClaimed || this.monsterOf(uid).State.CurState !== EnumRoleFSMState.eWalk) continue;
				kind.set(uid, true);
				return uid;
			}
		}
		return -1;
	}

	// ---- questions

	GetMonsterWorldPos(monsterUid: number): Readonly<Point> {
		return this.monsterOf(monsterUid).WorldPos;
	}

	GetMonsterTid(monsterUid: number): number {
		return this.monsterOf(monsterUid).Tid;
	}

	IsMonsterReadyBattle(monsterUid: number): boolean {
		return this.monsterOf(monsterUid).IsReadyBattle();
	}

	/** And has been shown to be. */
	IsMonsterDie(monsterUid: number): boolean {
		return !this.mMonsterDic.has(monsterUid);
	}

	/** Where the monsters of a cave appear. */
	GetMonsterInitPos(buildingId: number): Point {
		return this.mGameMgr.GetBuildingPathPos(buildingId);
	}

	private async addOne(tid: number): Promise<void> {
		const monster = new Monster(++MonsterMgr.sId, tid, CommonHelper.GetMonsterLv(tid));
		await monster.Create();

		const { MonsterContainerNode, RoleParentContainerNode, OffsetPos } = this.mGameMgr;
		monster.SetBehaviorParent(MonsterContainerNode);
		monster.SetBehaviorPos(this.GetMonsterInitPos(monster.CreateBuildingId), OffsetPos);
		monster.SetPartNodeRunParentNode(RoleParentContainerNode);
		monster.UpdateZIndex();
		this.mMonsterDic.set(monster.Uid, monster);
		this.listMonsters();
		this.offer(monster);
		monster.DoEnterMonsterBuilding(this.mGameMgr.GetStrollPath(ARENA_WALK_POINTS));
		this.mArriving.add(monster);
	}

	/** Its way leads beneath the stands, not over the spectators' heads. */
	private comeIn(monster: Monster): void {
		const isThere = this.mGameMgr.IsOnArenaField(monster.WorldPos);
		monster.Behavior?.SetPresence(isThere ? 1 : this.mGameMgr.GetArenaPresence(monster.WorldPos));
		if (isThere) this.mArriving.delete(monster);
	}

	/** Heroes may claim it. Of a kind the first to come is the first to fight. */
	private offer({ Tid, Uid }: Monster): void {
		const kind = [...(this.mMonsterTidListDic.get(Tid) ?? []), [Uid, false] as const];
		this.mMonsterTidListDic.set(Tid, new Map(kind.sort(([a], [b]) => a - b)));
	}

	private monsterOf(uid: number): Monster {
		return this.mMonsterDic.get(uid) as Monster;
	}

	private listMonsters(): void {
		this.mMonsterList = [...this.mMonsterDic.values()].sort((a, b) => a.Uid - b.Uid);
	}
}
