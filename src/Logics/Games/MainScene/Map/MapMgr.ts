import { EnumConfig, TBuildingPath } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import { toWorld } from "@/Engine/Scene/Space";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Util_Random } from "@/Utils/Util_Random";
import { ABS_SubMgr } from "../ABS_SubMgr";
import type { GameMgr } from "../GameMgr";

/** Half the width and half the height of the arena's field, in units of `mMonsterArenaRadius`. */
const FIELD_SIZE = { width: 1.5, height: 1 };
/** Half the width and half the height of the arena with its stands, in units of `mMonsterArenaRadius`. */
const STANDS_SIZE = { width: 1.95, height: 1.58 };
/** Largest distance from the arena's middle at which monsters and heroes walk about. 1 is the edge of the field. */
const STROLL_LIMIT = 0.88;
/**
 * Distance over which a monster fades at an edge of the arena's stands. 1 is the distance from the arena's middle to
 * this edge.
 */
const FADE_LENGTH = 0.1;

/**
 * Knows the paths between the buildings and the shape of the arena. Points are map positions, which are the world
 * positions before the map is scrolled.
 */
export class MapMgr extends ABS_SubMgr {
	private readonly mBuildingPathDic = new Map<string, Point[]>();
	private readonly mMonsterArenaPos: Point;
	private readonly mMonsterArenaRadius: number;

	constructor(gameMgr: GameMgr) {
		super(gameMgr);
		for (const { start_id, target_id, path_pos } of TBuildingPath.rows()) {
			const path = path_pos.map(([x, y]) => this.GetMapContainerPos({ x, y }));
			this.mBuildingPathDic.set(this.FixedPathKey(start_id, target_id), path);
		}
		const { MapMonsterArenaNode: arena, MapScale } = gameMgr;
		this.mMonsterArenaPos = toWorld(arena, { x: 0, y: 0 });
		this.mMonsterArenaRadius = Math.min(arena.width * MapScale.x, arena.height * MapScale.y) / 2;
	}

	/** Returns a copy of the path between two buildings, or an empty path if there is no path. */
	GetBuildingPath(startId: number, targetId: number): Point[] {
		return [...(this.mBuildingPathDic.get(this.FixedPathKey(startId, targetId)) ?? [])];
	}

	/** Returns the point where a building's paths begin and end. */
	GetBuildingPathPos(buildingId: number): Point {
		return this.GetBuildingPath(buildingId, buildingId)[0];
	}

	/** Returns random points in the circle for fights, at least `inset` design units from its edge. */
	GetRandomMonsterArenaPath(count = 10, inset = 0): Point[] {
		const radius = this.mMonsterArenaRadius - inset;
		return Array.from({ length: count }, () => Util_Random.RangeCircleVector2(this.mMonsterArenaPos, radius));
	}

	/** Returns random points on the arena's field, where monsters and heroes walk about. */
	GetStrollPath(count: number): Point[] {
		const { mMonsterArenaPos: centre, mMonsterArenaRadius: radius } = this;
		return this.GetRandomMonsterArenaPath(count).map(({ x, y }) => {
			const distance = Math.hypot(x - centre.x, y - centre.y);
			// Moves the points outwards. Otherwise, too many points would be near the middle of the field.
			const stretch = STROLL_LIMIT * Math.sqrt(radius / Math.max(distance, 1));
			return {
				x: centre.x + (x - centre.x) * FIELD_SIZE.width * stretch,
				y: centre.y + (y - centre.y) * FIELD_SIZE.height * stretch,
			};
		});
	}

	/** Returns how visible a monster is at this point: 0 beneath the arena's stands, 1 on the field and outside. */
	GetArenaVisibility({ x, y }: Readonly<Point>): number {
		const fromField = this.distanceFrom(FIELD_SIZE, { x, y });
		const fromStands = this.distanceFrom(STANDS_SIZE, { x, y });
		return Math.min(1, Math.max(0, 1 + (1 - fromField) / FADE_LENGTH, 1 + (fromStands - 1) / FADE_LENGTH));
	}

	IsOnArenaField(pos: Readonly<Point>): boolean {
		return this.distanceFrom(FIELD_SIZE, pos) < 1;
	}

	/** Chooses a random place for a fight. Returns a path for the left fighter and a path for the right fighter. */
	GetBattlePathList(): [left: Point[], right: Point[]] {
		const distance = CommonHelper.GetTableConfig(EnumConfig.battle_pos_x);
		const [{ x, y }] = this.GetRandomMonsterArenaPath(1, distance);
		return [[{ x: x - distance, y }], [{ x: x + distance, y }]];
	}

	/** Converts a point from the tables to a map position. The result is only correct before the map is scrolled. */
	GetMapContainerPos(point: Point): Point {
		return toWorld(this.mGameMgr.MapContainerNode, point);
	}

	/** Returns how far a point is from the arena's middle: 0 is the middle, 1 is the given edge. */
	private distanceFrom(edge: typeof FIELD_SIZE, { x, y }: Readonly<Point>): number {
		const { mMonsterArenaPos: centre, mMonsterArenaRadius: radius } = this;
		return Math.hypot((x - centre.x) / edge.width, (y - centre.y) / edge.height) / radius;
	}

	private FixedPathKey(startId: number, targetId: number): string {
		return `${startId}|${targetId}`;
	}
}
