import { BFW } from "@/Core/BaseFrameWork/BFW";
import { THeroTargetEvent } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/Storage/StorageData_Hero";
import type GameContainer from "./Container/GameContainer";

/** The scene's layers and how many are in it. Whoever comes or goes is counted here, and the rest of the game is told. */
export abstract class SceneState {
	protected mContainer: GameContainer | null = null;
	private mHeroCount = 0;
	private mMonsterCount = 0;

	/** In the town, from the moment in which they were let in. */
	get HeroCount(): number {
		return this.mHeroCount;
	}

	/** On the arena's field. */
	get MonsterCount(): number {
		return this.mMonsterCount;
	}

	// ---- layers

	/** There from the start of the scene on. */
	protected get Container(): GameContainer {
		return this.mContainer as GameContainer;
	}

	/** How far the map has been scrolled since the scene started. */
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

	/** Heroes and monsters share a layer, so that they can hide each other. */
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

	// ---- news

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

	/** `isInit`: they were there when the game was left. */
	SendAddMonster(tidList: readonly number[], isInit: boolean): void {
		this.mMonsterCount += tidList.length;
		if (!isInit) engine.platform.console.log("当前增加怪物列表：", tidList);
		BFW.EventMgr.Emit(isInit ? EnumGlobalEvent.eGameInitMonster : EnumGlobalEvent.eGameAddMonster, tidList);
	}

	SendReduceMonster(tid: number): void {
		this.mMonsterCount--;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eGameReduceMonster, tid);
	}

	/** Wishes for goods that are sold in places without a free seat. */
	SendBuildSaleItemCrowded(targetEventIdList: readonly number[]): void {
		if (targetEventIdList.length === 0) return;

		const goods = targetEventIdList.map((id) => THeroTargetEvent.getConfig(id)?.event_type_args);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eUpdateBuildingCrowedState, goods);
	}
}
