import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { EnumRoleFSMState } from "./FSM/EnumRoleFSMState";
import type { RoleFSM } from "./FSM/RoleFSM";
import type { RoleBehavior } from "./RoleBehavior";
import type { RoleBlack } from "./RoleBlack";
import type { RoleProperty } from "./RoleProperty";

export type Callback = () => void;

/**
 * Hero or monster on the map. Most `Do…` methods write a command into `Black`, the data that the state machine
 * (`State`) reads. The state machine then carries out the command.
 */
export abstract class Role<
	Black extends RoleBlack = RoleBlack,
	Behavior extends RoleBehavior = RoleBehavior,
	Property extends RoleProperty = RoleProperty,
> {
	private mParentNode: Node | null = null;
	private readonly mWorldPos: Point = { x: 0, y: 0 };
	/** This field and the next three are null before `Create` and after `Destroy`. */
	protected mBlack: Black | null = null;
	protected mState: RoleFSM | null = null;
	protected mBehavior: Behavior | null = null;
	protected mProperty: Property | null = null;

	constructor(
		private readonly mUid: number,
		private readonly mTid: number,
		private readonly mLv: number,
	) {}

	get Uid(): number {
		return this.mUid;
	}

	get Tid(): number {
		return this.mTid;
	}

	get Lv(): number {
		return this.mLv;
	}

	get Name(): string {
		return String(this.mUid);
	}

	get ParentNode(): Node | null {
		return this.mParentNode;
	}

	/** Position on the map. Does not change when the map is scrolled. */
	get WorldPos(): Readonly<Point> {
		return this.mWorldPos;
	}

	get Black(): Black {
		return this.mBlack as Black;
	}

	get State(): RoleFSM {
		return this.mState as RoleFSM;
	}

	get Behavior(): Behavior | null {
		return this.mBehavior;
	}

	get Property(): Property {
		return this.mProperty as Property;
	}

	Update(dt: number): void {
		this.mBehavior?.Update(dt);
		this.mState?.Update(dt);
	}

	async Create(): Promise<this> {
		return this;
	}

	Destroy(): void {
		this.mBehavior = null;
		this.mBlack = null;
		this.mState = null;
		this.mProperty = null;
	}

	/** Lets the state machine react to a command immediately, and not only at the next `Update`. */
	CheckState(): void {
		this.mState?.Check();
	}

	IsReadyBattle(): boolean {
		return this.State.CurState === EnumRoleFSMState.eReadyBattle;
	}

	AttackTargetUid(): number {
		return this.Black.attack.attackTargetUid;
	}

	/** Updates the drawing order. Roles lower on the map are drawn in front of roles higher up. */
	UpdateZIndex(): void {
		this.SetBehaviorZIndex(Math.floor(-this.mWorldPos.y));
	}

	SetBehaviorZIndex(order: number): void {
		this.mBehavior?.SetZIndex(order);
	}

	SetBehaviorParent(node: Node): void {
		this.mParentNode = node;
		this.mBehavior?.SetParent(node);
	}

	/** Moves the role to a map position. `offset` is the distance by which the map has been scrolled. */
	SetBehaviorPos({ x, y }: Point, offset: Point): void {
		this.mWorldPos.x = x;
		this.mWorldPos.y = y;
		this.mBehavior?.SetWorldPosition({ x: x + offset.x, y: y + offset.y });
	}

	/** Moves the role by `delta` and turns it towards `direction`. */
	SetBehaviorDetailPos(delta: Point, direction: Point): void {
		this.mWorldPos.x += delta.x;
		this.mWorldPos.y += delta.y;
		this.mBehavior?.AddOffsetPosition(delta, direction);
	}

	// ---- commands for both heroes and monsters

	DoBattle(attackCb: Callback): void {
		const { attack, move } = this.Black;
		this.Property.ResetAttackTimer();
		move.isCycle = false;
		move.reachCb = null;
		attack.isAttacking = true;
		attack.attackCb = attackCb;
		this.mBehavior?.ShowHp(this.Property.CurHpProgress);
	}

	/** Takes health from the role. Returns whether the role is defeated. */
	DoInjured(damage: number): boolean {
		this.Property.CurHp -= damage;
		this.mBehavior?.RefreshHp(this.Property.CurHpProgress);
		return this.Property.CurHp <= 0;
	}

	// ---- shared by several commands

	protected approach(enemyUid: number, path: readonly Point[], reachCb: Callback): void {
		const { attack } = this.Black;
		this.walk(path, reachCb);
		attack.attackTargetUid = enemyUid;
		attack.isAttacking = false;
	}

	protected stopFighting(): void {
		const { attack } = this.Black;
		attack.attackTargetUid = 0;
		attack.isAttacking = false;
		attack.attackCb = null;
	}

	protected walk(path: readonly Point[], reachCb: Callback | null): void {
		const { move } = this.Black;
		move.PathPosArray = path;
		move.isCycle = false;
		move.reachCb = reachCb;
	}
}
