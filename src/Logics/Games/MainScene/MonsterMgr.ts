import { TMonsterType } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { ABS_SubMgr } from "./ABS_SubMgr";
import { EnumRoleFSMState } from "./Role/Base/FSM/EnumRoleFSMState";
import { Monster } from "./Role/Monster/Monster";

const ARENA_WALK_POINTS = 30;

/** Manages the monsters in the arena and on their way to the arena. */
export class MonsterMgr extends ABS_SubMgr {
	/** Uid of the newest monster. 0 if there was no monster yet. */
	static sId = 0;

	private readonly mMonsterDic = new Map<number, Monster>();
	/** Monsters that are still walking from their cave to the arena's field. */
	private readonly mArriving = new Set<Monster>();
	/** All monsters on the map, sorted by uid. */
	private mMonsterList: readonly Monster[] = [];
	/** Whether each living monster is reserved for a fight, by tid and then by uid. */
	private readonly mMonsterTidListDic = new Map<number, Map<number, boolean>>();

	override OnUpdate(dt: number): void {
		const { CanUpdateZIndexTime } = this.mGameMgr;
		for (const monster of this.mMonsterList) {
			if (CanUpdateZIndexTime) monster.UpdateZIndex();
			monster.Update(dt);
		}
		for (const monster of this.mArriving) this.updateVisibility(monster);
	}

	// ---- adding and removing monsters

	/** Adds monsters of one kind. They appear at their cave and walk to the arena. */
	async AddMonster(tid: number, count = 1): Promise<void> {
		for (let i = 0; i < count; i++) await this.addOne(tid);
		await Managers.TimerMgr.WaitOneFrame();
		this.mGameMgr.CheckWalkHero(tid);
	}

	/** Plays the death of a defeated monster and then removes the monster. */
	NoticeDie(monsterUid: number): void {
		const monster = this.monsterOf(monsterUid);
		this.mMonsterTidListDic.get(monster.Tid)?.delete(monsterUid);
		monster.DoDie(() => this.ReduceMonster(monsterUid));
	}

	ReduceMonster(monsterUid: number): void {
		this.mMonsterDic.get(monsterUid)?.Destroy();
		this.mMonsterDic.delete(monsterUid);
		this.updateMonsterList();
	}

	// ---- fights

	/** Sends a monster along `path` to a fight. On arrival, the monster turns in the direction `dir`. */
	NoticeGotoBattle(monsterUid: number, heroUid: number, dir: Point, path: Point[]): void {
		const monster = this.monsterOf(monsterUid);
		monster.DoGotoBattle(heroUid, path, () => monster.SetBehaviorDetailPos({ x: 0, y: 0 }, dir));
	}

	/** Starts a monster's attacks on its opponent. */
	PerformBattle(monsterUid: number): void {
		const monster = this.monsterOf(monsterUid);
		const heroUid = monster.AttackTargetUid();
		const damage = monster.Property.RunAttackDamage;
		monster.DoBattle(() => this.mGameMgr.AttackHero(monsterUid, heroUid, damage));
	}

	/** Takes health from a monster. Returns whether the monster is defeated. */
	Injured(_heroUid: number, monsterUid: number, damage: number): boolean {
		return this.monsterOf(monsterUid).DoInjured(damage);
	}

	/** Lets a monster walk about again after it has defeated a hero. Other heroes can then fight it. */
	StopBattle(monsterUid: number): void {
		const monster = this.monsterOf(monsterUid);
		monster.DoStopBattle(this.mGameMgr.GetStrollPath(ARENA_WALK_POINTS));
		this.mMonsterTidListDic.get(monster.Tid)?.set(monsterUid, false);
	}

	/** Reserves a free monster of this type. Returns the monster's uid, or -1 if no monster is free. */
	GetMonsterUid(monsterTypeId: number): number {
		for (const tid of TMonsterType.getConfig(monsterTypeId)?.monster_id ?? []) {
			const kind = this.mMonsterTidListDic.get(tid);
			if (!kind) continue;

			for (const [uid, isReserved] of kind) {
				if (isReserved || this.monsterOf(uid).State.CurState !== EnumRoleFSMState.eWalk) continue;
				kind.set(uid, true);
				return uid;
			}
		}
		return -1;
	}

	// ---- state of the monsters

	GetMonsterWorldPos(monsterUid: number): Readonly<Point> {
		return this.monsterOf(monsterUid).WorldPos;
	}

	GetMonsterTid(monsterUid: number): number {
		return this.monsterOf(monsterUid).Tid;
	}

	IsMonsterReadyBattle(monsterUid: number): boolean {
		return this.monsterOf(monsterUid).IsReadyBattle();
	}

	/** Returns whether the monster is dead and its death animation is over. */
	IsMonsterDie(monsterUid: number): boolean {
		return !this.mMonsterDic.has(monsterUid);
	}

	/** Returns the point where the monsters of a cave appear. */
	GetMonsterInitPos(buildingId: number): Point {
		return this.mGameMgr.GetBuildingPathPos(buildingId);
	}

	// ---- private helpers

	private async addOne(tid: number): Promise<void> {
		const monster = new Monster(++MonsterMgr.sId, tid, CommonHelper.GetMonsterLv(tid));
		await monster.Create();

		const { MonsterContainerNode, RoleParentContainerNode, OffsetPos } = this.mGameMgr;
		monster.SetBehaviorParent(MonsterContainerNode);
		monster.SetBehaviorPos(this.GetMonsterInitPos(monster.CreateBuildingId), OffsetPos);
		monster.SetPartNodeRunParentNode(RoleParentContainerNode);
		monster.UpdateZIndex();
		this.mMonsterDic.set(monster.Uid, monster);
		this.updateMonsterList();
		this.makeAvailable(monster);
		monster.DoEnterMonsterBuilding(this.mGameMgr.GetStrollPath(ARENA_WALK_POINTS));
		this.mArriving.add(monster);
	}

	/** Fades out a monster beneath the arena's stands. Otherwise, the monster would be drawn over the stands. */
	private updateVisibility(monster: Monster): void {
		const isOnField = this.mGameMgr.IsOnArenaField(monster.WorldPos);
		monster.Behavior?.SetVisibility(isOnField ? 1 : this.mGameMgr.GetArenaVisibility(monster.WorldPos));
		if (isOnField) this.mArriving.delete(monster);
	}

	/** Makes a monster available for fights. Keeps the monsters of each kind sorted by uid. */
	private makeAvailable({ Tid, Uid }: Monster): void {
		const kind = [...(this.mMonsterTidListDic.get(Tid) ?? []), [Uid, false] as const];
		this.mMonsterTidListDic.set(Tid, new Map(kind.sort(([a], [b]) => a - b)));
	}

	private monsterOf(uid: number): Monster {
		return this.mMonsterDic.get(uid) as Monster;
	}

	private updateMonsterList(): void {
		this.mMonsterList = [...this.mMonsterDic.values()].sort((a, b) => a.Uid - b.Uid);
	}
}
