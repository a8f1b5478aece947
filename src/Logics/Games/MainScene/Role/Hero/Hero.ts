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
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { type Callback, Role } from "../Base/Role";
import { HeroFSM } from "./FSM/HeroFSM";
import type { HeroBehavior } from "./HeroBehavior";
import { HeroBlack } from "./HeroBlack";
import { HeroBubble } from "./HeroBubble";
import { HeroProperty } from "./HeroProperty";
import type { HeroTargetEvent } from "./HeroTargetEvent";
import { HeroTargets } from "./HeroTargets";

/** Distance from the gate at which a leaving hero begins to fade, in design units. */
const FADE_DISTANCE = 30;

/** Hero on the map. `HeroMgr` gives the hero commands through the `Do…` methods. */
export class Hero extends Role<HeroBlack, HeroBehavior, HeroProperty> {
	private readonly mTargets = new HeroTargets();
	private readonly mBubble = new HeroBubble(this);

	override get Name(): string {
		return `hero_${this.Uid}`;
	}

	/** Wishes that the hero had at the previous building. */
	get LastTargetEventList(): readonly HeroTargetEvent[] {
		return this.mTargets.mLastTargetEventList;
	}

	/** Wishes of the hero at the building where the hero is or is going. */
	get CurTargetEventList(): readonly HeroTargetEvent[] {
		return this.mTargets.mCurTargetEventList;
	}

	/** New wish that the last `RefreshData` has found. Undefined if there was no new wish. */
	get NewTargetEvent(): THeroTargetEventRow | undefined {
		return this.mTargets.mNewTargetEvent;
	}

	/** Id of the building where the hero's path to `CurTargetBuildingId` starts. */
	get LastTargetBuildingId(): number {
		return this.mTargets.mLastTargetBuildingId;
	}

	/** Id of the building where the hero is or is going. 0 is the gate, where heroes leave the town. */
	get CurTargetBuildingId(): number {
		return this.mTargets.mCurTargetBuildingId;
	}

	/** Id of the building in which the hero is. 0 if the hero is outside. */
	get CurInBuildingId(): number {
		return this.mTargets.mCurInBuildingId;
	}

	get IsInBuilding(): boolean {
		return this.CurInBuildingId > 0;
	}

	get HasTarget(): boolean {
		return this.CurTargetEventList.length > 0;
	}

	/** True if the hero has no wish left and must leave the town. */
	get NeedLeaveRestore(): boolean {
		return this.CurTargetBuildingId === EnumBuild.eCunKou;
	}

	// ---- creation and updates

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

	/** Moves the bubble and the health bar into a layer in front of all heroes and monsters. */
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

	/** Lets the hero wait outside the market. Calls `timeOutCb` after this time. */
	DoWaitSale(seconds: number, timeOutCb: Callback): void {
		this.HideBubble();
		const [wish] = this.CurTargetEventList;
		if (wish) this.ShowTargetBubble(wish);
		this.waitOutside(seconds, timeOutCb);
	}

	/** Sends the hero out of the town. */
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

	/** Lets the hero walk about the arena. Calls `timeOutCb` if the hero finds no monster within `seconds`. */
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

	/** Ends the fight of a defeated hero. Heroes do not die: the hero gets the full health back. */
	DoDie(): void {
		engine.platform.console.log("尴尬，把英雄打死了，怎么办...........");
		this.DoStopBattle();
		this.DoRestore();
	}

	// ---- bubble, waiting time and fading

	/** Starts the bubbles that appear while the hero walks (see `HeroBubble`). */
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

	/** Makes a leaving hero fade on the last steps before the gate. */
	private FadeOut(): void {
		const gate = this.Black.move.PathPosArray.at(-1);
		if (!gate || !this.Behavior) return;

		const { x, y } = this.WorldPos;
		this.Behavior.Opacity = Math.min(255, (255 * Math.hypot(gate.x - x, gate.y - y)) / FADE_DISTANCE);
	}

	// ---- shared by several commands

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
