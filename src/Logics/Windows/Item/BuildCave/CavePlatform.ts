import { EnumWhereSpawn } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { MonsterBehavior } from "@/Logics/Games/MainScene/Role/Monster/MonsterBehavior";
import { Util_Random } from "@/Utils/Util_Random";

/** Walking speed of the monsters, in design units per second. */
const SPEED = 40;
/** Distance from the target at which a monster counts as arrived, in design units. */
const ARRIVAL_DISTANCE = 5;
/**
 * Smallest distance between two new monsters, in design units. After `MAX_TRIES` random positions in total, monsters
 * may also be closer.
 */
const [MIN_DISTANCE, MAX_TRIES] = [50, 100];
const CAGE_TRIES = 8;
const SCALE = 0.75;

interface WalkingMonster {
	view: MonsterBehavior;
	monsterId: number;
	target: Point;
}

/** Ground of a cave, with walking monsters and with the cages of batches that are not caught yet. */
export class CavePlatform {
	private readonly mPlatMonster: WalkingMonster[] = [];
	private readonly cages: Node[] = [];
	/** Number of visible monsters. The visible monsters come first in `mPlatMonster`. */
	private visibleCount = 0;
	private latestCall = 0;

	/** `ground` must have its origin at the lower left corner. */
	constructor(private readonly ground: Node) {}

	/** Replaces the monsters on the ground. The new monsters appear one after another while they load. */
	async UpdatePlatMonster(monsterIds: readonly number[]): Promise<void> {
		const call = ++this.latestCall;
		this.visibleCount = 0;
		for (const { view } of this.mPlatMonster) view.node.active = false;

		const places = this.GetPlatPosNoOverlap(monsterIds.length);
		for (const [index, monsterId] of monsterIds.entries()) {
			const monster = await this.loadMonster(index, monsterId);
			if (call !== this.latestCall) return; // A newer call is already placing its own monsters.

			const { view } = monster;
			view.node.active = true;
			view.node.setScale(SCALE);
			view.SetNodePosition(places[index]);
			view.PlayAni_Move();
			monster.target = this.GetRandomPlatformPos();
			this.visibleCount = index + 1;
		}
	}

	/** Moves the monsters. `dt` is the time since the last frame, in seconds. */
	Update(dt: number): void {
		for (let i = 0; i < this.visibleCount; i++) this.walk(this.mPlatMonster[i], dt);
	}

	/** Places a cage at a random position on the ground, away from other cages if possible. */
	AddMonsterToPlatform(node: Node): void {
		const others = this.cages.filter((cage) => cage !== node && cage.active);
		const roomAt = ({ x, y }: Point) => Math.min(...others.map((other) => Math.hypot(other.x - x, other.y - y)));
		const places = Array.from({ length: CAGE_TRIES }, () => this.GetRandomPlatformPos());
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
		for (let tries = 1; places.length < count; tries++) {
			const { x, y } = this.GetRandomPlatformPos();
			const isTaken = places.some(
				(place) => Math.abs(place.x - x) <= MIN_DISTANCE && Math.abs(place.y - y) <= MIN_DISTANCE,
			);
			if (!isTaken || tries > MAX_TRIES) places.push({ x, y });
		}
		return places;
	}

	private async loadMonster(index: number, monsterId: number): Promise<WalkingMonster> {
		const known = this.mPlatMonster[index];
		if (known) {
			if (known.monsterId !== monsterId) await known.view.ChangeAnimation(monsterId);
			known.monsterId = monsterId;
			return known;
		}
		const view = await CommonHelper.AllotMonsterBehavior(monsterId, EnumWhereSpawn.eMonsterInBuildCaveFree);
		view.SetParent(this.ground);
		view.node.active = false;
		const monster = { view, monsterId, target: { x: 0, y: 0 } };
		this.mPlatMonster.push(monster);
		return monster;
	}

	private walk(monster: WalkingMonster, dt: number): void {
		const { view, target } = monster;
		const x = target.x - view.node.x;
		const y = target.y - view.node.y;
		if (Math.abs(x) <= ARRIVAL_DISTANCE && Math.abs(y) <= ARRIVAL_DISTANCE) {
			monster.target = this.GetRandomPlatformPos();
			return;
		}
		const distance = Math.hypot(x, y);
		const step = Math.min(distance, SPEED * dt);
		const direction = { x: x / distance, y: y / distance };
		view.AddOffsetPosition({ x: direction.x * step, y: direction.y * step }, direction);
		view.SetZIndex(Math.floor(-view.node.y));
	}
}
