import type { EditBox } from "@/Engine/Controls/EditBox";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { convert, toLocal } from "@/Engine/Scene/Space";
import type { Shapes } from "@/Engine/Shapes/Shapes";
import type { Label } from "@/Engine/Text/Label";
import { Util_Perspective } from "@/Utils/Graphics/Util_Perspective";
import * as Util_AStar from "@/Utils/TileMap/Util_AStar";
import * as Util_Map from "@/Utils/TileMap/Util_Map";
import { boxOfSize } from "./boxOfSize";
import { BLUE, drawOutline, RED } from "./drawOutline";
import { followFinger } from "./followFinger";
import { limitTileSize, parseSize } from "./mapSizes";
import { PerspectiveAStarTileComponent } from "./PerspectiveAStarTileComponent";

const { EnumGridState } = Util_AStar;
const NO_TILE = 0;

/**
 * Shows a map in perspective. The player can mark a start, an end and obstacles, and then watch the search for a path.
 */
export class Demo_Util_AStar extends Component {
	/** Loads after the other components, because they could still move the handles. */
	static executionOrder = 1;

	@stored Graphics!: Shapes;
	@stored EditBox_TileMaxSize!: EditBox;
	@stored Node_Perspective_LeftUp!: Node;
	@stored Node_Perspective_RightUp!: Node;
	@stored Node_Perspective_LeftDown!: Node;
	@stored Node_Perspective_RightDown!: Node;
	/** Label for error messages, because players do not see the console. */
	@stored Label_Message: Label | null = null;

	private mMap!: Util_Map.RectMap.Map;
	private mAStar!: Util_AStar.ABS_Finder;
	private mPerspective!: Util_Perspective;
	private mDefaultMapSizeArray: number[] = [];
	private mDefaultTileSizeArray: number[] = [];
	private mMapSize!: Point;
	private mTileSize!: Point;
	private mBeginTileId = NO_TILE;
	private mEndTileId = NO_TILE;
	/** Marks on the map, by tile id. */
	private readonly mTileIdGridStateDic = new Map<number, Util_AStar.EnumGridState>();
	/** Mark that the next tap sets. */
	private mGridState = EnumGridState.Begin;

	override onLoad(): void {
		this.Init();
		this.EditorMap();
		this.node.on("touch-end", this.OnClick, this);
		for (const handle of this.handles) {
			handle.on("touch-move", this.OnMove, this);
			handle.on("touch-end", this.OnMoveEnd, this);
			handle.on("touch-cancel", this.OnMoveEnd, this);
		}
	}

	Init(): void {
		const { width, height } = engine.scene.canvas;
		this.mDefaultMapSizeArray = [Math.floor(width), Math.floor(height)];
		this.mDefaultTileSizeArray = [100, 100];
		this.EditBox_TileMaxSize.text = this.mDefaultTileSizeArray.join("|");
	}

	/** Creates a new map with the tile size from the edit box. The new map has no marks. */
	EditorMap(): void {
		this.CreateMap();
		this.ResetPerspective();
		this.ResetTileComponent(false);
		this.DrawMap();
	}

	CreateMap(): void {
		const [x, y] = this.mDefaultMapSizeArray;
		this.mMapSize = { x, y };
		this.mTileSize = limitTileSize(parseSize(this.EditBox_TileMaxSize), this.mMapSize);
		this.mMap = new Util_Map.RectMap.Map(x, y, this.mTileSize.x, this.mTileSize.y);
		this.mAStar = new Util_AStar.RectFinder.Finder(this.mMap);
		this.mAStar.IsGraphics = true;
	}

	ResetPerspective(): void {
		const corners = this.handles.map((handle) => convert({ x: 0, y: 0 }, handle, this.Graphics.node));
		this.mPerspective = new Util_Perspective(boxOfSize(this.mMap.MapWidth, this.mMap.MapHigh), corners);
	}

	/** Calculates the perspective corners of all tiles. If `keep` is false, also removes all obstacles. */
	ResetTileComponent(keep: boolean): void {
		for (const tile of this.mMap.TileArray) {
			if (!keep) tile.Component = Object.assign(new PerspectiveAStarTileComponent(), { Graphics: this.Graphics });
			componentOf(tile).perspectiveVerticesPosList = this.project(tile.LocalVerticesPosList);
		}
	}

	OnClean(): void {
		this.mBeginTileId = NO_TILE;
		this.mEndTileId = NO_TILE;
		this.mTileIdGridStateDic.clear();
		for (const tile of this.mMap.TileArray) componentOf(tile).isObstacles = false;
		this.DrawMap();
	}

	OnSelect(_toggle: unknown, customEventData: string): void {
		this.mGridState = Number.parseInt(customEventData, 10);
	}

	/**
	 * Puts the selected mark on the tapped tile. A new start replaces the old start, and a new end replaces the old end.
	 */
	OnClick({ location }: NodeEvent): void {
		const { mGridState, mTileIdGridStateDic } = this;
		const place = this.mPerspective.GetSrcPosByDstPos(toLocal(this.Graphics.node, location));
		const tile = this.mMap.GetTileByLocalPos(place);
		if (!tile) return;

		if (mGridState === EnumGridState.Begin) {
			if (tile.Id === this.mBeginTileId) return;
			this.removeMark(this.mBeginTileId);
			this.mBeginTileId = tile.Id;
		} else if (mGridState === EnumGridState.End) {
			if (tile.Id === this.mEndTileId) return;
			this.removeMark(this.mEndTileId);
			this.mEndTileId = tile.Id;
		} else if (mTileIdGridStateDic.get(tile.Id) === mGridState) {
			return;
		}
		mTileIdGridStateDic.set(tile.Id, mGridState);
		componentOf(tile).isObstacles = mGridState === EnumGridState.Obstacles;
		this.DrawMap();
	}

	OnMove(event: NodeEvent): void {
		followFinger(event);
	}

	OnMoveEnd(): void {
		this.ResetPerspective();
		this.ResetTileComponent(true);
		this.DrawMap();
	}

	OnFind(): void {
		const begin = this.mMap.GetTileByTileId(this.mBeginTileId);
		const end = this.mMap.GetTileByTileId(this.mEndTileId);
		const error = (!begin && "起始点错误") || (!end && "结束点错误") || "";
		if (this.Label_Message) this.Label_Message.text = error;
		if (error) engine.platform.console.error(error);
		if (begin && end) this.mAStar.DrawFind(begin.LocalCenterPos, end.LocalCenterPos);
	}

	/** Draws the whole map in one frame. */
	DrawMap(): void {
		this.Graphics.clear();
		for (const tile of this.mMap.TileArray) {
			componentOf(tile).Draw(this.mTileIdGridStateDic.get(tile.Id) ?? EnumGridState.Null);
		}
		const { SrcPosArray } = this.mPerspective;
		this.DrawQuad(SrcPosArray, BLUE);
		this.DrawQuad(this.project(SrcPosArray), RED);
	}

	DrawQuad(corners: readonly Readonly<Point>[], colour: number): void {
		drawOutline(this.Graphics, corners, colour);
	}

	/** Handles in the order of the corners that `boxOfSize` returns. */
	private get handles(): Node[] {
		return [
			this.Node_Perspective_LeftDown,
			this.Node_Perspective_RightDown,
			this.Node_Perspective_RightUp,
			this.Node_Perspective_LeftUp,
		];
	}

	private project(points: readonly Readonly<Point>[]): Point[] {
		return points.map((point) => this.mPerspective.GetDstPosBySrcPos(point));
	}

	/** Removes the mark from a tile. */
	private removeMark(id: number): void {
		const tile = this.mMap.GetTileByTileId(id);
		if (!tile) return;

		this.mTileIdGridStateDic.set(id, EnumGridState.Null);
		componentOf(tile).isObstacles = false;
	}
}

function componentOf(tile: Util_Map.ABS_Tile): PerspectiveAStarTileComponent {
	return tile.Component as PerspectiveAStarTileComponent;
}
