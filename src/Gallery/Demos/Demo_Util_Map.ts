import type { EditBox } from "@/Engine/Controls/EditBox";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { toLocal } from "@/Engine/Scene/Space";
import type { Shapes } from "@/Engine/Shapes/Shapes";
import type { Label } from "@/Engine/Text/Label";
import * as Util_Map from "@/Utils/TileMap/Util_Map";
import { boxOfSize } from "./boxOfSize";
import { drawOutline } from "./drawOutline";
import { limitTileSize, parseSize } from "./mapSizes";

const CHECK_STEP = 10;

/** Draws the outline of a tile. */
export class TileInfo extends Util_Map.TileComponent {
	Graphics: Shapes | null = null;

	Draw(): void {
		if (this.Graphics && this.Tile) drawOutline(this.Graphics, this.Tile.LocalVerticesPosList);
	}
}

/** Shows a map of diamond-shaped tiles, and the column and row of the tile that the player taps. */
export class Demo_Util_Map extends Component {
	@stored Graphics!: Shapes;
	@stored EditBox_MapMaxSize!: EditBox;
	@stored EditBox_TileMaxSize!: EditBox;
	/** Label for the column and row of the latest tile. */
	@stored Label_Message: Label | null = null;

	private mMap!: Util_Map.DiamondMap.Map;
	private mDefaultMapSizeArray: number[] = [];
	private mDefaultTileSizeArray: number[] = [];
	private mMapSize!: Point;
	private mTileSize!: Point;

	override onLoad(): void {
		this.Init();
		this.EditorMap();
		this.node.on("touch-end", this.OnClick, this);
	}

	Init(): void {
		const { width, height } = engine.scene.canvas;
		this.mDefaultMapSizeArray = [Math.floor(width), Math.floor(height)];
		this.mDefaultTileSizeArray = [100, 100];
		this.EditBox_MapMaxSize.text = this.mDefaultMapSizeArray.join("|");
		this.EditBox_TileMaxSize.text = this.mDefaultTileSizeArray.join("|");
	}

	EditorMap(): void {
		this.CreateMap();
		this.DrawMap();
	}

	CreateMap(): void {
		this.mMapSize = parseSize(this.EditBox_MapMaxSize);
		this.mTileSize = limitTileSize(parseSize(this.EditBox_TileMaxSize), this.mMapSize);
		const { mMapSize, mTileSize } = this;
		this.mMap = new Util_Map.DiamondMap.Map(mMapSize.x, mMapSize.y, mTileSize.x, mTileSize.y);
		for (const tile of this.mMap.TileArray) {
			tile.Component = Object.assign(new TileInfo(), { Graphics: this.Graphics });
		}
	}

	DrawMap(): void {
		this.Graphics.clear();
		if (this.mMap.TileArray.length === 0) return;

		drawOutline(this.Graphics, boxOfSize(this.mMap.MapWidth, this.mMap.MapHigh));
		for (const tile of this.mMap.TileArray) (tile.Component as TileInfo).Draw();
	}

	OnClick({ location }: NodeEvent): void {
		this.showTile(toLocal(this.Graphics.node, location));
	}

	/** Writes the tiles at many points of the map to the console. */
	OnCheck(): void {
		const { console } = engine.platform;
		console.error("start");
		for (let y = 0; y < this.mMapSize.y; y += CHECK_STEP) {
			for (let x = 0; x < this.mMapSize.x; x += CHECK_STEP) this.showTile({ x, y });
		}
		console.error("end");
	}

	/** Shows the column and row of the tile at a point. Does nothing for a point outside the map. */
	private showTile(point: Point): void {
		const tile = this.mMap.GetTileByLocalPos(point);
		if (!tile) return;

		engine.platform.console.warn(textOf(point));
		engine.platform.console.log(textOf(tile.TilePos));
		if (this.Label_Message) this.Label_Message.text = `${textOf(point)}：格子${textOf(tile.TilePos)}`;
	}
}

function textOf({ x, y }: Readonly<Point>): string {
	return `(${x},${y})`;
}
