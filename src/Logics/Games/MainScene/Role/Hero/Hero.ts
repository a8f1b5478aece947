import {
	EnumBuild,
	EnumConfig,
	EnumHeroTargetType,
	EnumWhereSpawn,
	type THeroTargetEventRow,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/Storage/StorageData_Hero";
import { type Callback, Role } from "../Base/Role";
import { HeroFSM } from "./FSM/HeroFSM";
import type { HeroBehavior } from "./HeroBehavior";
import { HeroBlack } from "./HeroBlack";
import { HeroBubble } from "./HeroBubble";
import { HeroProperty } from "./HeroProperty";
import type { HeroTargetEvent } from "./HeroTargetEvent";
import { HeroTargets } from "./HeroTargets";

/** Who leaves fades on so much of his way. */
const GATE_DEPTH = 30;

/**
 * A guest of the town: the living copy of his record in the save data.
 * His manager tells him what to do with the `Do` commands; most take effect at once.
 */
export class Hero extends Role<HeroBlack, HeroBehavior, HeroProperty> {
	private readonly mTargets = new HeroTargets();
	private readonly mBubble = new HeroBubble(this);

	override get Name(): string {
		return `hero_${this.Uid}`;
	}

	/** His wishes at the building that he left. */
	get LastTargetEventList(): readonly HeroTargetEvent[] {
		return this.mTargets.mLastTargetEventList;
	}

	/** His wishes at the building that he is heading for. */
	get CurTargetEventList(): readonly HeroTargetEvent[] {
		return this.mTargets.mCurTargetEventList;
	}

	/** A wish that he has only just got. */
	get NewTargetEvent(): THeroTargetEventRow | undefined {
		return this.mTargets.mNewTargetEvent;
	}

	/** Where his next way begins. */
	get LastTargetBuildingId(): number {
		return this.mTargets.mLastTargetBuildingId;
	}

	/** 0, the village gate: he leaves. */
	get CurTargetBuildingId(): number {
		return this.mTargets.mCurTargetBuildingId;
	}

	/** 0: outside. */
	get CurInBuildingId(): number {
		return this.mTargets.mCurInBuildingId;
	}

	get IsInBuilding(): boolean {
		return this.CurInBuildingId > 0;
	}

	get HasTarget(): boolean {
		return this.CurTargetEventList.length > 0;
	}

	get NeedLeaveRestore(): boolean {
		return this.CurTargetBuildingId === EnumBuild.eCunKou;
	}

	// ---- life

	override async Create(): Promise<this> {
		await super.Create();
		this.mBehavior = await CommonHelper.AllotHeroBehavior(this.Tid, EnumWhereSpawn.eHeroInResort, this.Name);
		const { node } = this.mBehavior;
		node.setScale(node.scaleX * CommonHelper.GetTableConfig(EnumConfig.map_scale));
		this.mBlack = new HeroBlack();
		this.mState = new HeroFSM(this);
		this.mProperty = new HeroProperty(this.Tid, this.Lv);
		return this;
	}

	/** Bubble and health lie above all bodies. */
	SetPartNodeRunParentNode(layer: Node): void {
		this.mBehavior?.SetPartNodeRunParentNode((view) => view.BubbleMove, layer);
		this.mBehavior?.SetPartNodeRunParentNode((view) => view.HpMove, layer);
	}

	override Destroy(): void {
		CommonHelper.RecycleHeroBehavior(this.mBehavior);
		super.Destroy();
	}

	override Update(dt: number): void {
		super.Update(dt);
		this.mBubble.UpdateBubble(dt);
		if (this.Black.target.LeaveRestore) this.FadeOut();
	}

	RefreshData(record: StorageData_Hero_Info): void {
		this.mTargets.Refresh(record);
	}

	// ---- commands: buildings

	DoTravelToBuilding(path: readonly Point[], buildingId: number, reachCb: Callback): void {
		const { building, target, attack } = this.Black;
		target.hasTarget = true;
		this.walk(path, reachCb);
		building.buildingId = buildingId;
		building.canLeaveBuilding = true;
		building.isInBuilding = false;
		building.isLineUp = false;
		building.isMonsterBuilding = CommonHelper.IsMonsterArenaBuildingId(buildingId);
		attack.attackCb = null;
		this.ShowTravelBubble();
		this.HideCD();
		this.CheckState();
	}

	DoEnterNormalBuilding(buildingId: number): void {
		const { building, target, move, time } = this.Black;
		target.hasTarget = true;
		move.reachCb = null;
		time.timeOutCb = null;
		building.buildingId = buildingId;
		building.canLeaveBuilding = false;
		building.isInBuilding = true;
		building.isMonsterBuilding = false;
		building.isLineUp = false;
		this.HideBubble();
		this.HideCD();
		this.CheckState();
	}

	DoLineUp(seconds: number, timeOutCb: Callback): void {
		this.HideBubble();
		this.ShowExpression(true);
		this.waitOutside(seconds, timeOutCb);
	}

	/** At the market. */
	DoWaitSale(seconds: number, timeOutCb: Callback): void {
		this.HideBubble();
		const [wish] = this.CurTargetEventList;
		if (wish) this.ShowTargetBubble(wish);
		this.waitOutside(seconds, timeOutCb);
	}

	/** The town has nothing more for him. */
	DoLeaveRestore(path: readonly Point[], reachCb: Callback): void {
		const { building, target, attack } = this.Black;
		this.walk(path, reachCb);
		attack.attackCb = null;
		building.canLeaveBuilding = true;
		target.hasTarget = false;
		this.ShowTravelBubble();
		this.HideCD();
		this.CheckState();
	}

	// ---- commands: the arena

	/** He strolls along the path, round and round. */
	DoEnterMonsterBuilding(path: readonly Point[], seconds: number, timeOutCb: Callback): void {
		const { building, target, move } = this.Black;
		target.hasTarget = true;
		this.startWait(seconds, timeOutCb);
		this.walk(path, null);
		move.isCycle = true;
		building.buildingId = EnumBuild.eDouShouChang;
		building.canLeaveBuilding = false;
		building.isInBuilding = true;
		building.isMonsterBuilding = true;
		this.HideBubble();
		const wish = this.CurTargetEventList.find(({ isFinish }) => !isFinish);
		if (wish) this.ShowTargetBubble(wish);
		this.ShowCD(seconds);
		this.CheckState();
	}

	DoGotoBattle(monsterUid: number, path: readonly Point[], reachCb: Callback): void {
		this.approach(monsterUid, path, reachCb);
		this.HideBubble();
		this.HideCD();
		this.CheckState();
	}

	DoRestore(): void {
		this.Property.CurHp = this.Property.RunTotalHp;
	}

	DoStopBattle(): void {
		this.stopFighting();
		this.Black.building.canLeaveBuilding = true;
		this.Behavior?.HideHp();
	}

	/** Nobody dies in this town: a beaten hero lets the monster be, recovers and waits to be told where to go. */
	DoDie(): void {
		engine.platform.console.log("尴尬，把英雄打死了，怎么办...........");
		this.DoStopBattle();
		this.DoRestore();
	}

	// ---- the bubble and the seconds over his head

	/** From now on he tells what he wishes, again and again. */
	ShowTravelBubble(): void {
		this.mBubble.Restart();
	}

	HideBubble(): void {
		this.mBubble.Stop();
		this.Behavior?.HideBubble();
	}

	ShowExpression(isAngry: boolean): void {
		if (isAngry) this.Behavior?.ShowAngerBubble();
		else this.Behavior?.ShowHappyBubble();
	}

	ShowTargetBubble({ targetEvent }: HeroTargetEvent, notEnough = false): void {
		const { event_type, event_type_args } = targetEvent;
		if (event_type === EnumHeroTargetType.eBattleMonster) this.Behavior?.ShowMonsterBubble(event_type_args, notEnough);
		else this.Behavior?.ShowItemBubble(event_type_args, notEnough);
	}

	ShowExtraTargetBubble({ id }: THeroTargetEventRow): void {
		this.Behavior?.ShowTriggerEventBubble(id);
	}

	ShowCD(seconds: number): void {
		this.Behavior?.ShowCD(seconds);
	}

	HideCD(): void {
		this.Behavior?.HideCD();
	}

	/** On his last steps the gate's shade takes him. */
	private FadeOut(): void {
		const gate = this.Black.move.PathPosArray.at(-1);
		if (!gate || !this.Behavior) return;

		const { x, y } = this.WorldPos;
		this.Behavior.Presence = Math.min(255, (255 * Math.hypot(gate.x - x, gate.y - y)) / GATE_DEPTH);
	}

	// ---- what several commands write

	private startWait(seconds: number, timeOutCb: Callback): void {
		const { time } = this.Black;
		time.Timer = seconds;
		time.timeOutCb = timeOutCb;
	}

	private waitOutside(seconds: number, timeOutCb: Callback): void {
		const { building, move } = this.Black;
		move.reachCb = null;
		building.isInBuilding = false;
		building.isLineUp = true;
		this.startWait(seconds, timeOutCb);
		this.ShowCD(seconds);
		this.CheckState();
	}
}
