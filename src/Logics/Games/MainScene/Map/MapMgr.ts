import { EnumConfig, TBuildingPath } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import { toWorld } from "@/Engine/Scene/Space";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Util_Random } from "@/Utils/Util_Random";
import { ABS_SubMgr } from "../ABS_SubMgr";
import type { GameMgr } from "../GameMgr";

/** Half the width and height of the arena's field, and of all the arena with its stands, in radii of the circle for fights. */
const FIELD = { width: 1.5, height: 1 };
const STANDS = { width: 1.95, height: 1.58 };
/** How near to the field's edge one strolls. */
const STROLL = 0.88;
/** Over so much of these sizes somebody comes out of their shade. */
const SHADE = 0.1;

/** The ways between the buildings and the arena's round field. All points are map positions: world positions from the moment in which the scene started. */
export class MapMgr extends ABS_SubMgr {
	private readonly mBuildingPathDic = new Map<string, Point[]>();
	private readonly mMonsterArenaPos: Point;
	private readonly mMonsterArenaRadius: number;

	constructor(gameMgr: GameMgr) {
		super(gameMgr);
		for (const { start_id, target_id, path_pos } of TBuildingPath.Select(() => true)) {
			const path = path_pos.map(([x, y]) => this.GetMapContainerPos({ x, y }));
			this.mBuildingPathDic.set(this.FixedPathKey(start_id, target_id), path);
		}
		const { MapMonsterArenaNode: arena, MapScale } = gameMgr;
		this.mMonsterArenaPos = toWorld(arena, { x: 0, y: 0 });
		this.mMonsterArenaRadius = Math.min(arena.width * MapScale.x, arena.height * MapScale.y) / 2;
	}

	/** The caller's own copy; empty when there is no such way. */
	GetBuildingPath(startId: number, targetId: number): Point[] {
		return [...(this.mBuildingPathDic.get(this.FixedPathKey(startId, targetId)) ?? [])];
	}

	/** The building's door, or where a cave's monsters appear. */
	GetBuildingPathPos(buildingId: number): Point {
		return this.GetBuildingPath(buildingId, buildingId)[0];
	}

	/** Points on the arena's field, at least `inset` away from its edge. */
	GetRandomMonsterArenaPath(count = 10, inset = 0): Point[] {
		const radius = this.mMonsterArenaRadius - inset;
		return Array.from({ length: count }, () => Util_Random.RangeCircleVector2(this.mMonsterArenaPos, radius));
	}

	/** A way for strolling. The field is wider than the circle for fights, and whoever strolls uses all of it. */
	GetStrollPath(count: number): Point[] {
		const { mMonsterArenaPos: centre, mMonsterArenaRadius: radius } = this;
		return this.GetRandomMonsterArenaPath(count).map(({ x, y }) => {
			const distance = Math.hypot(x - centre.x, y - centre.y);
			const spread = STROLL * Math.sqrt(radius / Math.max(distance, 1)); // or most would be in the middle
			return {
				x: centre.x + (x - centre.x) * FIELD.width * spread,
				y: centre.y + (y - centre.y) * FIELD.height * spread,
			};
		});
	}

	/** How much is to be seen of somebody who comes into the arena: 0 beneath the stands, 1 outside and on the field. */
	GetArenaPresence({ x, y }: Readonly<Point>): number {
		const fromField = this.distanceFrom(FIELD, { x, y });
		const fromStands = this.distanceFrom(STANDS, { x, y });
		return Math.min(1, Math.max(0, 1 + (1 - fromField) / SHADE, 1 + (fromStands - 1) / SHADE));
	}

	IsOnArenaField(pos: Readonly<Point>): boolean {
		return this.distanceFrom(FIELD, pos) < 1;
	}

	/** Where two fighters meet: the left one's place and the right one's, each as a way of one point. */
	GetBattlePathList(): [left: Point[], right: Point[]] {
		const distance = CommonHelper.GetTableConfig(EnumConfig.battle_pos_x);
		const [{ x, y }] = this.GetRandomMonsterArenaPath(1, distance);
		return [[{ x: x - distance, y }], [{ x: x + distance, y }]];
	}

	/** From the coordinates of the map's own layer, in which the tables count. */
	GetMapContainerPos(point: Point): Point {
		return toWorld(this.mGameMgr.MapContainerNode, point);
	}

	/** From the arena's middle; 1 is the edge. */
	private distanceFrom(edge: typeof FIELD, { x, y }: Readonly<Point>): number {
		const { mMonsterArenaPos: centre, mMonsterArenaRadius: radius } = this;
		return Math.hypot((x - centre.x) / edge.width, (y - centre.y) / edge.height) / radius;
	}

	private FixedPathKey(startId: number, targetId: number): string {
		return `${startId}|${targetId}`;
	}
}
