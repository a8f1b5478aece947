import { EnumConfig, EnumWhereSpawn, TMonster, type TMonsterRow } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { type Callback, Role } from "../Base/Role";
import { MonsterFSM } from "./FSM/MonsterFSM";
import type { MonsterBehavior } from "./MonsterBehavior";
import { MonsterBlack } from "./MonsterBlack";
import { MonsterProperty } from "./MonsterProperty";

/** A monster in the arena. Its manager tells it what to do with the `Do` commands; they take effect in its next frame. */
export class Monster extends Role<MonsterBlack, MonsterBehavior, MonsterProperty> {
	private readonly mTMonster: TMonsterRow = TMonster.row(this.Tid);

	override get Name(): string {
		return `monster_${this.Uid}`;
	}

	/** The cave that has bred it. */
	get CreateBuildingId(): number {
		return this.mTMonster.building_id;
	}

	override async Create(): Promise<this> {
		await super.Create();
		this.mBehavior = await CommonHelper.AllotMonsterBehavior(this.Tid, EnumWhereSpawn.eMonsterInResort, this.Name);
		const { node } = this.mBehavior;
		node.setScale(node.scaleX * CommonHelper.GetTableConfig(EnumConfig.map_scale));
		this.mBlack = new MonsterBlack();
		this.mState = new MonsterFSM(this);
		this.mProperty = new MonsterProperty(this.Tid, this.Lv);
		return this;
	}

	/** Its health lies above all bodies. */
	SetPartNodeRunParentNode(layer: Node): void {
		this.mBehavior?.SetPartNodeRunParentNode((view) => view.HpMove, layer);
	}

	override Destroy(): void {
		CommonHelper.RecycleMonsterBehavior(this.mBehavior);
		super.Destroy();
	}

	/** It strolls along the path, round and round. */
	DoEnterMonsterBuilding(path: readonly Point[]): void {
		this.walk(path, null);
		this.Black.move.isCycle = true;
	}

	DoGotoBattle(heroUid: number, path: readonly Point[], reachCb: Callback): void {
		this.approach(heroUid, path, reachCb);
	}

	DoDie(dieCb: Callback): void {
		const { die } = this.Black;
		this.walk([], null);
		this.stopFighting();
		die.isDie = true;
		die.dieCb = dieCb;
		this.Behavior?.HideHp();
	}

	/** Its hero has had enough: it strolls on, with what health it has left. */
	DoStopBattle(path: readonly Point[]): void {
		this.DoEnterMonsterBuilding(path);
		this.stopFighting();
	}
}
