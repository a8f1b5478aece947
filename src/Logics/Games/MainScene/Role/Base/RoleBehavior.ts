import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Animation } from "@/Engine/Animation/Animation";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { toLocal } from "@/Engine/Scene/Space";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { EnumDirection, Util_Direction } from "@/Utils/Util_Direction";
import { PartNode } from "./PartNode";
import { RoleAnimationEvent } from "./RoleAnimationEvent";

/** Prefab of a body and the names of its animations. */
export interface RoleLook {
	prefab: string;
	ani_idle: string;
	ani_move: string;
	ani_attack: string;
}

/** View of a hero or monster, with a body and a health bar. Views are reused for other heroes or monsters. */
export abstract class RoleBehavior extends Component {
	@stored Shadow!: Sprite;
	/** Parent node of the body. */
	@stored Body!: Node;
	@stored Hp!: ProgressBar;

	protected mTid = 0;
	private mBodyAni: Animation | null = null;
	private mAnimationEvent: RoleAnimationEvent | null = null;
	private mCurAnimation = "";
	/** Death animation. Created once and then reused. */
	private mDie: Animation | null = null;
	private mHpTween: Tween<ProgressBar> | null = null;
	/** Direction in which the pictures of all bodies look: to the left. */
	private readonly mInitDir: Readonly<Point> = { x: -1, y: 0 };
	/** Direction of the role when its body last turned to the other side. */
	private readonly mDir: Point = { x: 1, y: 0 };
	private readonly mPartNodeInfoMap = new Map<number, PartNode>();

	/**
	 * Prefab and animations of the body. Undefined before `InitRoleInfo`, or if the hero or monster is not in the tables.
	 */
	protected abstract readonly Look: RoleLook | undefined;

	/** Sets `Look` from the table row of `mTid`. */
	abstract InitRoleInfo(): void;

	/** Sets the size of the view for the place where it is shown (`EnumWhereSpawn`). */
	abstract InitScale(whereSpawn: number): void;

	async Init(tid: number, name?: string): Promise<void> {
		if (name) this.node.name = name;
		await this.loadBody(tid);
		await this.InitDieAnimation();
		this.PlayAni(this.mCurAnimation);
		this.HideHp();
	}

	/** Shows the body of another hero or monster. */
	async ChangeAnimation(tid: number): Promise<void> {
		this.DisposeAnimation();
		await this.loadBody(tid);
		this.PlayAni(this.mCurAnimation);
	}

	/** Loads the body for `mTid`. Adds it to the view only if `mTid` is still the same. */
	async InitAnimation(): Promise<void> {
		const { mTid, Look } = this;
		if (!Look) return;

		const body = await BFW.NodePoolMgr.Allot(Look.prefab, true);
		if (!body) return;
		if (mTid !== this.mTid) {
			BFW.NodePoolMgr.Recycle(body);
			return;
		}
		this.DisposeAnimation();
		body.setPosition(0, 0);
		body.setScale(1);
		body.setParent(this.Body);
		this.mBodyAni = body.getComponent(Animation);
		this.mAnimationEvent = body.addComponent(RoleAnimationEvent);
	}

	async InitDieAnimation(): Promise<void> {
		this.mDie ??= await this.createDieAnimation();
		if (!this.mDie) return;

		this.mDie.node.active = false;
		this.mDie.node.targetOff(this);
		this.mDie.stop();
	}

	DisposeAnimation(): void {
		if (!this.mBodyAni) return;

		this.mBodyAni.node.targetOff(this);
		BFW.NodePoolMgr.Recycle(this.mBodyAni.node);
		this.mBodyAni = null;
		this.mAnimationEvent = null;
	}

	Update(_dt: number): void {}

	/** Prepares the view for its node pool. Removes the body and moves all parts back into the view. */
	Dispose(): void {
		this.DisposeAnimation();
		for (const part of this.mPartNodeInfoMap.values()) part.Return();
		this.mPartNodeInfoMap.clear();
	}

	// ---- position and layers

	SetParent(node: Node): void {
		this.node.setParent(node);
	}

	/** Sets the drawing order of the view and of its parts in other layers. */
	SetZIndex(order: number): void {
		this.node.order = order;
		for (const part of this.mPartNodeInfoMap.values()) part.SetZIndex(order);
	}

	/** Moves the view to a world position. If `dir` is missing, the body looks to the left. */
	SetWorldPosition(worldPos: Point, dir?: Readonly<Point>): void {
		const { parent } = this.node;
		this.SetNodePosition(parent ? toLocal(parent, worldPos) : worldPos, dir);
	}

	AddOffsetPosition(delta: Point, dir?: Readonly<Point>): void {
		this.moveTo(this.node.x + delta.x, this.node.y + delta.y, dir);
	}

	SetNodePosition(pos: Point, dir?: Readonly<Point>): void {
		this.moveTo(pos.x, pos.y, dir);
	}

	/** Moves a part of the view into another layer. From then on, the part follows the view. */
	SetPartNodeRunParentNode(selector: (view: this) => Node | null, layer: Node): void {
		const node = selector(this);
		if (!node || this.mPartNodeInfoMap.has(node.uuid)) return;

		const part = new PartNode(node);
		part.MoveTo(layer, this.node);
		this.mPartNodeInfoMap.set(node.uuid, part);
	}

	// ---- animations

	/** Plays an animation of the body. `speed` is a multiple of the normal speed. */
	PlayAni(name: string, speed = 1): void {
		this.mCurAnimation = name;
		if (!this.mBodyAni) return;

		this.mBodyAni.node.active = true;
		this.mBodyAni.speed = speed;
		this.mBodyAni.play(name);
	}

	PlayAni_Idle(): void {
		this.replaceAnimation(this.Look?.ani_idle);
	}

	PlayAni_Move(speed = 1): void {
		this.replaceAnimation(this.Look?.ani_move, speed);
	}

	/** Plays the attack animation. Calls `hitCb` at the moment when the attack hits. */
	PlayAni_Attack(hitCb: (() => void) | null): void {
		this.mAnimationEvent?.SetAttackCb(hitCb);
		this.replaceAnimation(this.Look?.ani_attack);
		this.mBodyAni?.node.once("clip-finished", this.PlayAni_Idle, this);
	}

	/** Hides the body and plays the death animation. Calls `dieCb` afterwards. */
	PlayAni_Die(dieCb: (() => void) | null): void {
		const { mDie, mBodyAni } = this;
		if (mBodyAni) {
			mBodyAni.node.active = false;
			mBodyAni.stop();
		}
		engine.platform.console.log("角色死亡");
		if (!mDie) {
			dieCb?.();
			return;
		}
		engine.platform.console.log("播放死亡动画");
		mDie.node.targetOff(this);
		mDie.stop();
		mDie.node.active = true;
		mDie.play();
		if (dieCb) mDie.node.once("clip-finished", dieCb, this);
	}

	// ---- health

	ShowHp(progress: number): void {
		this.Hp.fill = progress;
		this.Hp.node.active = true;
	}

	RefreshHp(progress: number): void {
		this.mHpTween?.stop();
		this.mHpTween = tween(this.Hp).to(0.2, { fill: progress });
		this.mHpTween.start();
	}

	HideHp(): void {
		this.mHpTween?.stop();
		this.Hp.node.active = false;
	}

	// ---- private helpers

	private async loadBody(tid: number): Promise<void> {
		this.mTid = tid;
		this.InitRoleInfo();
		this.mCurAnimation = this.Look?.ani_idle ?? "";
		await this.InitAnimation();
	}

	private async createDieAnimation(): Promise<Animation | null> {
		const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(EnumPrefabUrl.eDieEffect, Prefab);
		const node = prefab?.instantiate();
		node?.setParent(this.node);
		return node?.getComponent(Animation) ?? null;
	}

	/** Plays an animation and removes the listeners of the previous animation. */
	private replaceAnimation(name: string | undefined, speed = 1): void {
		this.mBodyAni?.node.targetOff(this);
		if (name) this.PlayAni(name, speed);
	}

	private moveTo(x: number, y: number, dir = this.mInitDir): void {
		const { node, mPartNodeInfoMap } = this;
		for (const part of mPartNodeInfoMap.values()) part.MoveBy(x - node.x, y - node.y);
		node.setPosition(x, y);
		this.face(dir);
	}

	/** Turns the body to the left or right. The pictures look to the left and are mirrored for the right. */
	private face(dir: Readonly<Point>): void {
		if (!this.mBodyAni) return;

		const side = Util_Direction.GetDirection_Horizontal2(this.mInitDir, dir, this.mDir);
		// `eDirection_Left` means the opposite of `mInitDir`, so the body must look to the right.
		const scaleX = side === EnumDirection.eDirection_Left ? -1 : 1;
		const body = this.mBodyAni.node;
		if (body.scaleX === scaleX) return;

		body.setScale(scaleX, 1);
		this.mDir.x = dir.x;
		this.mDir.y = dir.y;
	}
}
