import { EnumConfig, EnumWhereSpawn, TMonster, type TMonsterRow } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { type Callback, Role } from "../Base/Role";
import { MonsterFSM } from "./FSM/MonsterFSM";
import type { MonsterBehavior } from "./MonsterBehavior";
import { MonsterBlack } from "./MonsterBlack";
import { MonsterProperty } from "./MonsterProperty";

/** Monster in the arena. Most of its commands (`Do…`) take effect at the next `Update`. */
export class Monster extends Role<MonsterBlack, MonsterBehavior, MonsterProperty> {
	private readonly mTMonster: TMonsterRow = TMonster.row(this.Tid);

	override get Name(): string {
		return `monster_${this.Uid}`;
	}

	/** Id of the cave from which the monster comes. */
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

	/** Moves the health bar into another layer. Otherwise heroes and other monsters could cover it. */
	SetPartNodeRunParentNode(layer: Node): void {
		this.mBehavior?.SetPartNodeRunParentNode((view) => view.HpMove, layer);
	}

	override Destroy(): void {
		CommonHelper.RecycleMonsterBehavior(this.mBehavior);
		super.Destroy();
	}

	/** Lets the monster walk along the path in the arena again and again. */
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

	/** Lets the monster walk about again after it has defeated a hero. Its health does not change. */
	DoStopBattle(path: readonly Point[]): void {
		this.DoEnterMonsterBuilding(path);
		this.stopFighting();
	}
}
