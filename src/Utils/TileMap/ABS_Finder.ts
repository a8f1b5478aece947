import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { ABS_Map } from "./ABS_Map";
import type { ABS_Tile } from "./ABS_Tile";
import { AStarGrid } from "./AStarGrid";
import { EnumGridState } from "./EnumGridState";

/** Tiles of a search, with their costs, by tile id. */
type GridDic = Map<number, AStarGrid>;

/** Finds paths over a map. Each tile of the map needs an `ABS_AStarTileComponent`. */
export abstract class ABS_Finder {
	/** If true, `DrawFind` paints each step of the search. */
	IsGraphics = false;

	constructor(protected readonly mMap: ABS_Map | null) {}

	abstract CalculateG(parent: AStarGrid, grid: AStarGrid): number;
	abstract CalculateH(grid: AStarGrid, end: AStarGrid): number;
	/** Returns the neighbouring tiles to which a path can continue from this tile. */
	abstract GetCanPassTileArray(tile: ABS_Tile): ABS_Tile[];

	/**
	 * Returns the centres of the tiles on the path, without the start tile. The path can end before it reaches `endPos`.
	 */
	Find(beginPos: Readonly<Point>, endPos: Readonly<Point>): Point[] {
		if (!this.CheckCanFind(beginPos, endPos)) return [];

		const [openDic, closeDic]: GridDic[] = [new Map(), new Map()];
		const [start, end] = this.createStartAndEnd(beginPos, endPos);
		let current = start;
		let count = 0;
		while (current.Tile !== end.Tile && !this.FindOver(count)) {
			count += this.AddGridArrayToOpenDic(this.GetAroundGrid(current, end), openDic, closeDic);
			const nearest = this.FindNearestGrid(openDic);
			if (!nearest) break;

			current = nearest;
			this.AddGridToCloseDic(current, openDic, closeDic);
		}
		return this.GetLocalPosArray(current, start);
	}

	/** Does the same search as `Find`. If `IsGraphics` is true, paints the search step by step. */
	async DrawFind(beginPos: Readonly<Point>, endPos: Readonly<Point>): Promise<Point[]> {
		if (!this.CheckCanFind(beginPos, endPos)) return [];

		const [openDic, closeDic]: GridDic[] = [new Map(), new Map()];
		const [start, end] = this.createStartAndEnd(beginPos, endPos);
		this.drawStartAndEnd(start, end);
		let current = start;
		let count = 0;
		while (current.Tile !== end.Tile && !this.FindOver(count)) {
			count += await this.DrawAddGridArrayToOpenDic(this.GetAroundGrid(current, end), openDic, closeDic);
			const nearest = this.FindNearestGrid(openDic);
			if (!nearest) break;

			current = nearest;
			await this.DrawAddGridToCloseDic(current, openDic, closeDic);
		}
		this.drawStartAndEnd(start, end);
		const path = this.GetLocalPosArray(current, start);
		this.DrawPath(path, closeDic);
		return path;
	}

	CheckCanFind(beginPos: Readonly<Point>, endPos: Readonly<Point>): boolean {
		const problem = this.findProblem(beginPos, endPos);
		if (problem) engine.platform.console.warn(problem);
		return !problem;
	}

	GetAroundGrid(current: AStarGrid, end: AStarGrid): AStarGrid[] {
		return this.GetCanPassTileArray(current.Tile).map((tile) => {
			const grid = new AStarGrid(tile, current);
			grid.G = this.CalculateG(current, grid);
			grid.H = this.CalculateH(grid, end);
			return grid;
		});
	}

	/** Adds tiles to the open tiles. Returns the number of newly opened tiles. */
	AddGridArrayToOpenDic(grids: readonly AStarGrid[], openDic: GridDic, closeDic: GridDic): number {
		return grids.reduce((count, grid) => count + this.AddGridToOpenDic(grid, openDic, closeDic), 0);
	}

	/**
	 * Adds the tile to the open tiles. A tile that is already open keeps the lower cost. Ignores closed tiles. Returns 1
	 * if the tile is newly open, otherwise 0.
	 */
	AddGridToOpenDic(grid: AStarGrid, openDic: GridDic, closeDic: GridDic): 0 | 1 {
		const { Id } = grid.Tile;
		const known = openDic.get(Id);
		if (closeDic.has(Id) || (known && known.F < grid.F)) return 0;

		openDic.set(Id, grid);
		return known ? 0 : 1;
	}

	AddGridToCloseDic(grid: AStarGrid, openDic: GridDic, closeDic: GridDic): void {
		openDic.delete(grid.Tile.Id);
		closeDic.set(grid.Tile.Id, grid);
	}

	async DrawAddGridArrayToOpenDic(grids: readonly AStarGrid[], openDic: GridDic, closeDic: GridDic): Promise<number> {
		let count = 0;
		for (const grid of grids) count += await this.DrawAddGridToOpenDic(grid, openDic, closeDic);
		return count;
	}

	/** Adds a tile to the open tiles. If `IsGraphics` is true, also paints the tile. */
	async DrawAddGridToOpenDic(grid: AStarGrid, openDic: GridDic, closeDic: GridDic): Promise<0 | 1> {
		const count = this.AddGridToOpenDic(grid, openDic, closeDic);
		await this.DrawGrid(grid, EnumGridState.Open);
		return count;
	}

	async DrawAddGridToCloseDic(grid: AStarGrid, openDic: GridDic, closeDic: GridDic): Promise<void> {
		this.AddGridToCloseDic(grid, openDic, closeDic);
		await this.DrawGrid(grid, EnumGridState.Close);
	}

	async DrawPath(path: readonly Point[], closeDic: GridDic): Promise<void> {
		for (const pos of path) {
			const grid = closeDic.get(this.mMap?.GetTileByLocalPos(pos)?.Id ?? 0);
			if (grid) await this.DrawGrid(grid, EnumGridState.Path);
		}
	}

	async DrawGrid(grid: AStarGrid, state: EnumGridState): Promise<void> {
		if (this.IsGraphics) await grid.TileComponent.Draw(state);
	}

	/** Returns the open tile with the lowest cost. If costs are equal, the tile with the lower id wins. */
	FindNearestGrid(openDic: GridDic): AStarGrid | undefined {
		const grids = [...openDic.values()].sort((a, b) => a.F - b.F || a.Tile.Id - b.Tile.Id);
		return grids[0];
	}

	/** Returns whether the search has opened as many tiles as the map has. */
	FindOver(count: number): boolean {
		return count === this.mMap?.TileArray.length;
	}

	GetLocalPosArray(last: AStarGrid, start: AStarGrid): Point[] {
		const path: Point[] = [];
		for (let grid = last; grid.ParentGrid && grid !== start; grid = grid.ParentGrid) {
			path.unshift(grid.Tile.LocalCenterPos);
		}
		return path;
	}

	private createStartAndEnd(beginPos: Readonly<Point>, endPos: Readonly<Point>): [start: AStarGrid, end: AStarGrid] {
		const [start, end] = [beginPos, endPos].map((pos) => new AStarGrid(this.mMap?.GetTileByLocalPos(pos) as ABS_Tile));
		start.H = this.CalculateH(start, end);
		return [start, end];
	}

	/** Paints the start and end tiles. The search does not wait for the painting. */
	private drawStartAndEnd(start: AStarGrid, end: AStarGrid): void {
		this.DrawGrid(start, EnumGridState.Open);
		this.DrawGrid(end, EnumGridState.Close);
	}

	private findProblem(beginPos: Readonly<Point>, endPos: Readonly<Point>): string | null {
		const { mMap } = this;
		if (!mMap) return "未设置地图";
		if (mMap.TileArray.length === 0) return "地图没有数据";
		if (!mMap.GetTileByLocalPos(beginPos)) return `地图不存在起始坐标(${beginPos.x},${beginPos.y})`;
		if (!mMap.GetTileByLocalPos(endPos)) return `地图不存在终点坐标(${endPos.x},${endPos.y})`;
		return null;
	}
}
