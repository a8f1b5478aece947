import { EnumWhereSpawn } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { MonsterBehavior } from "@/Logics/Games/MainScene/Role/Monster/MonsterBehavior";
import { Util_Random } from "@/Utils/Util_Random";

/** Walking speed of the monsters, in pixels per second. */
const SPEED = 40;
/** A monster has arrived when its target is this near on both axes, in pixels. */
const REACH = 5;
/**
 * Smallest distance between two monsters at the start, in pixels on at least one axis. After `MOST_DRAWS` random
 * positions, any position is accepted, because the ground may be too small.
 */
const [APART, MOST_DRAWS] = [50, 100];
const CAGE_DRAWS = 8;
const SCALE = 0.75;

interface Stroller {
	view: MonsterBehavior;
	monsterId: number;
	/** Position that the monster walks to. */
	aim: Point;
}

/**
 * Ground of a cave, where the cave's monsters walk around. The cages of the batches that are being caught also stand
 * here.
 */
export class CavePlatform {
	private readonly mPlatMonster: Stroller[] = [];
	private readonly cages: Node[] = [];
	/** Number of visible monsters in `mPlatMonster`. The monsters after them are hidden. */
	private count = 0;
	private showing = 0;

	/** Positions on the ground go from 0 to the node's width and height. */
	constructor(private readonly ground: Node) {}

	/** Replaces the monsters on the ground. The new monsters appear one after another, because each has to load. */
	async UpdatePlatMonster(monsterIds: readonly number[]): Promise<void> {
		const showing = ++this.showing;
		this.count = 0;
		for (const { view } of this.mPlatMonster) view.node.active = false;

		const places = this.GetPlatPosNoOverlap(monsterIds.length);
		for (const [index, monsterId] of monsterIds.entries()) {
			const stroller = await this.take(index, monsterId);
			if (showing !== this.showing) return; // A newer call is already showing the monsters of another cave.

			const { view } = stroller;
			view.node.active = true;
			view.node.setScale(SCALE);
			view.SetNodePosition(places[index]);
			view.PlayAni_Move();
			stroller.aim = this.GetRandomPlatformPos();
			this.count = index + 1;
		}
	}

	/** Moves the monsters. Called every frame, with the time since the last frame in seconds. */
	Update(dt: number): void {
		for (let i = 0; i < this.count; i++) this.stroll(this.mPlatMonster[i], dt);
	}

	/**
	 * Puts a cage on the ground. Tries several random positions, and takes the one that is farthest from other cages.
	 * Lower cages are drawn in front of higher cages.
	 */
	AddMonsterToPlatform(node: Node): void {
		const others = this.cages.filter((cage) => cage !== node && cage.active);
		const roomAt = ({ x, y }: Point) => Math.min(...others.map((other) => Math.hypot(other.x - x, other.y - y)));
		const places = Array.from({ length: CAGE_DRAWS }, () => this.GetRandomPlatformPos());
		const { x, y } = places.reduce((best, place) => (roomAt(place) > roomAt(best) ? place : best));
		node.setPosition(x, y);
		node.order = -y;
		node.setParent(this.ground);
		if (!this.cages.includes(node)) this.cages.push(node);
	}

	GetRandomPlatformPos(): Point {
		const { width, height } = this.ground;
		return { x: Util_Random.RangeInt(0, width, true), y: Util_Random.RangeInt(0, height, true) };
	}

	private GetPlatPosNoOverlap(count: number): Point[] {
		const places = [this.GetRandomPlatformPos()];
		for (let draw = 1; places.length < count; draw++) {
			const { x, y } = this.GetRandomPlatformPos();
			const isTaken = places.some((place) => Math.abs(place.x - x) <= APART && Math.abs(place.y - y) <= APART);
			if (!isTaken || draw > MOST_DRAWS) places.push({ x, y });
		}
		return places;
	}

	private async take(index: number, monsterId: number): Promise<Stroller> {
		const known = this.mPlatMonster[index];
		if (known) {
			if (known.monsterId !== monsterId) await known.view.ChangeAnimation(monsterId);
			known.monsterId = monsterId;
			return known;
		}
		const view = await CommonHelper.AllotMonsterBehavior(monsterId, EnumWhereSpawn.eMonsterInBuildCaveFree);
		view.SetParent(this.ground);
		view.node.active = false;
		const stroller = { view, monsterId, aim: { x: 0, y: 0 } };
		this.mPlatMonster.push(stroller);
		return stroller;
	}

	private stroll(stroller: Stroller, dt: number): void {
		const { view, aim } = stroller;
		const x = aim.x - view.node.x;
		const y = aim.y - view.node.y;
		if (Math.abs(x) <= REACH && Math.abs(y) <= REACH) {
			stroller.aim = this.GetRandomPlatformPos();
			return;
		}
		const distance = Math.hypot(x, y);
		const step = Math.min(distance, SPEED * dt);
		const direction = { x: x / distance, y: y / distance };
		view.AddOffsetPosition({ x: direction.x * step, y: direction.y * step }, direction);
		view.SetZIndex(Math.floor(-view.node.y));
	}
}
