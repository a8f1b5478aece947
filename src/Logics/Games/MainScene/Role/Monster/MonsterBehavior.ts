import { TMonster, type TMonsterRow, TRoleScale } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { RoleBehavior, type RoleLook } from "../Base/RoleBehavior";

/** A monster to look at. */
export class MonsterBehavior extends RoleBehavior {
	/** The health lies below it. */
	@stored HpMove!: Node;
	private tMonster: TMonsterRow | undefined;

	protected override get Look(): RoleLook | undefined {
		return this.tMonster && { ...this.tMonster, prefab: this.tMonster.monster_prefab };
	}

	override InitRoleInfo(): void {
		this.tMonster = TMonster.getConfig(this.mTid);
		if (!this.tMonster) engine.platform.console.error(`找不到怪物Tid:<${this.mTid}>的表数据`);
	}

	override InitScale(whereSpawn: number): void {
		const row = TRoleScale.getConfig(whereSpawn);
		if (!row) return;

		this.node.setScale(row.scale);
		this.Body.setScale(row.role_scale);
	}
}
