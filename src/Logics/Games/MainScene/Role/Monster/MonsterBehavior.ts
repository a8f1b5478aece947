import { TMonster, TRoleScale } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { RoleBehavior, type RoleLook } from "../Base/RoleBehavior";

/** View of a monster: its body and its health bar. */
export class MonsterBehavior extends RoleBehavior {
	/** Parent node of the health bar. */
	@stored HpMove!: Node;
	protected override Look: RoleLook | undefined;

	override InitRoleInfo(): void {
		const row = TMonster.getConfig(this.mTid);
		this.Look = row && { ...row, prefab: row.monster_prefab };
		if (!row) engine.platform.console.error(`找不到怪物Tid:<${this.mTid}>的表数据`);
	}

	override InitScale(whereSpawn: number): void {
		const row = TRoleScale.getConfig(whereSpawn);
		if (!row) return;

		this.node.setScale(row.scale);
		this.Body.setScale(row.role_scale);
	}

	override Dispose(): void {
		this.SetVisibility(1);
		super.Dispose();
	}

	/** Sets the opacity of the monster, from 0 to 1. */
	SetVisibility(share: number): void {
		this.node.opacity = 255 * share;
	}
}
