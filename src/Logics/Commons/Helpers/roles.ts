/*
 * Lends role views from the node pool and takes them back. Allotting gets a node by its prefab
 * key, finds the `RoleBehavior` on it, prepares it and returns it. The hero and monster variants
 * only fix the key and the view type. A view goes back through the matching recycle function,
 * which disposes it first.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { EnumWhereSpawn } from "@/Datas/TableConfig";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { RoleBehavior } from "@/Logics/Games/MainScene/Role/Base/RoleBehavior";
import type { HeroBehavior } from "@/Logics/Games/MainScene/Role/Hero/HeroBehavior";
import type { MonsterBehavior } from "@/Logics/Games/MainScene/Role/Monster/MonsterBehavior";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";

/** Takes a hero's view from the node pool. The caller must give the view a parent node and a position. */
export function AllotHeroBehavior(tid: number, whereSpawn: EnumWhereSpawn, name?: string): Promise<HeroBehavior> {
	return AllotRoleBehavior(EnumPrefabUrl.eHeroContainer, tid, whereSpawn, name);
}

export function AllotMonsterBehavior(tid: number, whereSpawn: EnumWhereSpawn, name?: string): Promise<MonsterBehavior> {
	return AllotRoleBehavior(EnumPrefabUrl.eMonsterContainer, tid, whereSpawn, name);
}

/**
 * `View` is not checked at run time, so `poolKey` must name a prefab whose root carries that kind
 * of view.
 */
export async function AllotRoleBehavior<View extends RoleBehavior>(
	poolKey: string,
	tid: number,
	whereSpawn: EnumWhereSpawn,
	name?: string,
): Promise<View> {
	const node = await BFW.NodePoolMgr.Allot(poolKey, true);
	const view = node?.getComponent(RoleBehavior) as View | null | undefined;
	// Fails with an error instead of returning null, so callers always receive a usable view.
	if (!view) throw new Error(`The prefab "${poolKey}" cannot be loaded, or its root has no RoleBehavior.`);

	// Scaling waits until `Init` has finished with the role's `tid`.
	await view.Init(tid, name);
	view.InitScale(whereSpawn);
	return view;
}

export function RecycleHeroBehavior(view: HeroBehavior | null): void {
	RecycleRoleBehavior(view);
}

export function RecycleMonsterBehavior(view: MonsterBehavior | null): void {
	RecycleRoleBehavior(view);
}

export function RecycleRoleBehavior(view: RoleBehavior | null): void {
	// Null is accepted, so callers can recycle a view they may not have.
	if (!view) return;

	// Must come before `Recycle`, because the pool may hand the node out again afterwards.
	view.Dispose();
	BFW.NodePoolMgr.Recycle(view.node);
}

/** Returns the factor for the walking speed of heroes: 1.25 with a bonus of 25 %. */
export function HeroMoveSpeedMultiple(): number {
	return Get(M_Skill).HeroSpeed;
}
