import { EnumConfig, TBuildingPath } from "@/Datas/TableConfig";
import type { Point } from "@/Engine/Scene/Geometry";
import { toWorld } from "@/Engine/Scene/Space";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Util_Random } from "@/Utils/Util_Random";
import { ABS_SubMgr } from "../ABS_SubMgr";
import type { GameMgr } from "../GameMgr";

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

	private FixedPathKey(startId: number, targetId: number): string {
		return `${startId}|${targetId}`;
	}
}
