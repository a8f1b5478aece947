import { BFW } from "@/Core/BaseFrameWork/BFW";
import { THeroTargetEvent } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import type GameContainer from "./Container/GameContainer";

/** Part of `GameMgr` for the layers of the town scene, the numbers of heroes and monsters, and their events. */
export abstract class SceneState {
	protected mContainer: GameContainer | null = null;
	private mHeroCount = 0;
	private mMonsterCount = 0;

	/** Number of heroes in the town. Includes new heroes who are not on the map yet. */
	get HeroCount(): number {
		return this.mHeroCount;
	}

	/** Number of monsters in the arena. Includes monsters that are still on their way from their cave. */
	get MonsterCount(): number {
		return this.mMonsterCount;
	}

	// ---- layers

	/** Container of the scene's layers. Exists only between `StartGame` and `FinishGame`. */
	protected get Container(): GameContainer {
		return this.mContainer as GameContainer;
	}

	/** Distance by which the map has been scrolled, in design units. */
	get OffsetPos(): Point {
		return this.Container.ScrollOffset;
	}

	get MapScale(): Readonly<Point> {
		return this.Container.MapScale;
	}

	get MapContainerNode(): Node {
		return this.Container.MapNode;
	}

	get MapMonsterArenaNode(): Node {
		return this.Container.MapMonsterArenaNode;
	}

	/** Layer of the heroes and monsters. They share a layer, so that they can stand in front of each other. */
	get HeroContainerNode(): Node {
		return this.Container.RoleNode;
	}

	get MonsterContainerNode(): Node {
		return this.Container.RoleNode;
	}

	get RoleParentContainerNode(): Node {
		return this.Container.RolePartNode;
	}

	get NpcContainerNode(): Node {
		return this.Container.NpcNode;
	}

	get BuildingContainerNode(): Node {
		return this.Container.BuildingNode;
	}

	get BuildingBottomEffectNode(): Node {
		return this.Container.BuildingBottomEffectNode;
	}

	get BuildingMaskNode(): Node {
		return this.Container.BuildingMaskNode;
	}

	get BuildingTopEffectNode(): Node {
		return this.Container.BuildingTopEffectNode;
	}

	get BuildingNameNode(): Node {
		return this.Container.BuildingNameNode;
	}

	// ---- counts and events

	SendAddHero(heroList: readonly StorageData_Hero_Info[]): void {
		this.mHeroCount += heroList.length;
		BFW.EventMgr.Emit(EnumGlobalEvent.eGameAddHero, heroList);
	}

	SendUpdateHero(hero: StorageData_Hero_Info): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eGameRefreshHero, hero);
	}

	SendReduceHero(heroUid: number): void {
		this.mHeroCount--;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eGameReduceHero, heroUid);
	}

	/** Adds monsters to `MonsterCount` and sends an event. `isInit` is true for monsters from the save data. */
	SendAddMonster(tidList: readonly number[], isInit: boolean): void {
		this.mMonsterCount += tidList.length;
		if (!isInit) engine.platform.console.log("当前增加怪物列表：", tidList);
		BFW.EventMgr.Emit(isInit ? EnumGlobalEvent.eGameInitMonster : EnumGlobalEvent.eGameAddMonster, tidList);
	}

	SendReduceMonster(tid: number): void {
		this.mMonsterCount--;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eGameReduceMonster, tid);
	}

	/** Reports that no customer seat is free for the goods of these wishes (ids of `THeroTargetEvent`). */
	SendBuildSaleItemCrowded(targetEventIdList: readonly number[]): void {
		if (targetEventIdList.length === 0) return;

		const goods = targetEventIdList.map((id) => THeroTargetEvent.getConfig(id)?.event_type_args);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eUpdateBuildingCrowedState, goods);
	}
}
