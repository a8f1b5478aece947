import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_UI } from "@/Core/BaseFrameWork/UI/BFW_UI";
import { EnumWindowType, TBuilding } from "@/Datas/TableConfig";
import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { Widget } from "@/Engine/Layout/Widget";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { boxContains, type Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld, toLocal, toWorld } from "@/Engine/Scene/Space";
import type { Shapes } from "@/Engine/Shapes/Shapes";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { GUIDE_WINDOWS, HUD_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { GameMgr } from "../GameMgr";

const ORIGIN: Readonly<Point> = { x: 0, y: 0 };
/** Windows that do not cover the town. */
const NON_COVERING_WINDOWS = [...HUD_WINDOWS, ...GUIDE_WINDOWS];

/** Scrollable map of the town, with its layers. Created only once. Updates `GameMgr` in each frame. */
export default class GameContainer extends Component {
	private static sContainer: GameContainer | null = null;
	private static mOriginScrollViewContainerPos = ORIGIN;
	private static readonly mMapScale: Readonly<Point> = { x: 1, y: 1 };

	/** Node that moves when the player scrolls the map. */
	@stored ScrollViewContainer!: Node;
	@stored MonsterCount!: Label;
	@stored MonsterCountButton!: Button;
	/** Invisible button over the arena. */
	@stored ArenaButton!: Button;

	// Layers of the map, from the lowest to the highest.
	@stored MapNode!: Node;
	@stored BuildingBottomEffectNode!: Node;
	@stored BuildingNode!: Node;
	@stored NpcNode!: Node;
	/** Layer of the heroes and monsters, and of the scenery behind which they can stand. */
	@stored RoleNode!: Node;
	@stored BuildingMaskNode!: Node;
	@stored BuildingTopEffectNode!: Node;
	@stored BuildingNameNode!: Node;
	@stored RolePartNode!: Node;
	/** Layer of the effects. Coordinates in this layer are map positions (see `MapMgr`). */
	@stored EffectNode!: Node;

	/** Node in the middle of the arena, as large as the circle for fights. */
	@stored MapMonsterArenaNode!: Node;
	/** True to draw all paths between the buildings on the map. Only for developers. */
	@stored IsDrawPath = false;
	@stored Graphics!: Shapes;

	private mGameLeftCycleControl: GameMgr | null = null;
	private mLastHeight = 0;

	static async Create(control: GameMgr): Promise<GameContainer | null> {
		GameContainer.sContainer ??= await GameContainer.make();
		const container = GameContainer.sContainer;
		if (!container) return null;

		container.node.active = true;
		container.mGameLeftCycleControl = control;
		return container;
	}

	static Dispose(): void {
		const container = GameContainer.sContainer;
		if (!container) return;

		container.node.active = false;
		container.mGameLeftCycleControl = null;
	}

	/** Shows the part of the map that begins `x` from the map's left edge and `y` from its top edge. */
	static ScrollTo(x: number, y: number): void {
		GameContainer.sContainer?.ScrollView?.scrollToOffset(x, y);
	}

	private static async make(): Promise<GameContainer | null> {
		const { canvas } = engine.scene;
		const root = canvas.find("[Game]");
		if (!root) {
			engine.platform.console.error("未找到主场景根节点");
			return null;
		}
		const path = EnumPrefabUrl.eGameContainer;
		const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(path, Prefab);
		if (!prefab) throw new Error(`the town cannot open, because the prefab "${path}" is missing`);

		const node = prefab.instantiate();
		node.setParent(root);
		BFW_UI.AddWidgetComponent(node, canvas);
		const container = node.getComponent(GameContainer) ?? node.addComponent(GameContainer);
		container.moveToStart();
		return container;
	}

	get ScrollView(): ScrollArea | null {
		return this.node.getComponent(ScrollArea);
	}

	get ScrollOffset(): Point {
		const { x, y } = toWorld(this.ScrollViewContainer, ORIGIN);
		const origin = GameContainer.mOriginScrollViewContainerPos;
		return { x: x - origin.x, y: y - origin.y };
	}

	get MapScale(): Readonly<Point> {
		return GameContainer.mMapScale;
	}

	private get arenaButtons(): readonly Button[] {
		return [this.MonsterCountButton, this.ArenaButton];
	}

	/** Returns whether this map position is on the screen, the HUD is open, and no window covers the town. */
	IsSeen({ x, y }: Readonly<Point>): boolean {
		const { ScrollOffset } = this;
		if (!boxContains(boxInWorld(this.node), { x: x + ScrollOffset.x, y: y + ScrollOffset.y })) return false;

		const windows = BFW.UIMgr.GetOpeningWindowKeyList();
		return windows.includes(EnumWindowType.eHud) && windows.every((key) => NON_COVERING_WINDOWS.includes(key));
	}

	override onLoad(): void {
		for (const button of this.arenaButtons) button.on("click", CommonHelper.OpenWinMonsterList, this);
		BFW.EventMgr.On(EnumGlobalEvent.eRefreshWinMonsterList, this.RefreshMonsterCount, this);
	}

	override onEnable(): void {
		this.RefreshMonsterCount();
	}

	override update(dt: number): void {
		this.mGameLeftCycleControl?.UpdateGame(dt);
	}

	/**
	 * Moves the map after a change of the screen height. Otherwise, a taller screen could show empty space below the map.
	 */
	override arrange(): void {
		const { height } = this.node;
		if (height === this.mLastHeight) return;

		this.mLastHeight = height;
		const { ScrollView } = this;
		if (ScrollView) ScrollView.scrollToOffset(-ScrollView.offset.x, ScrollView.offset.y);
	}

	override onDestroy(): void {
		for (const button of this.arenaButtons) button.targetOff(this);
		BFW.EventMgr.OffTarget(this);
	}

	RefreshMonsterCount(): void {
		const count = this.mGameLeftCycleControl?.MonsterCount ?? 0;
		this.MonsterCount.text = `${count}/${NetData.StorageData.monster.monsterLimitCount}`;
	}

	DrawMap(pathOf: (startId: number, targetId: number) => readonly Point[]): void {
		if (!this.IsDrawPath) return;

		const { Graphics } = this;
		const buildings = TBuilding.rows();
		for (const start of buildings) {
			for (const target of buildings) {
				for (const [index, point] of pathOf(start.id, target.id).entries()) {
					const { x, y } = toLocal(Graphics.node, point);
					if (index === 0) Graphics.moveTo(x, y);
					else Graphics.lineTo(x, y);
				}
			}
		}
		Graphics.stroke();
	}

	/**
	 * Moves the map to its start position and prepares the layers. At the start position, map positions equal world
	 * positions.
	 */
	private moveToStart(): void {
		const { ScrollViewContainer, EffectNode, MapNode, RoleNode } = this;
		ScrollViewContainer.setScale(GameContainer.mMapScale.x, GameContainer.mMapScale.y);
		ScrollViewContainer.getComponent(Widget)?.alignNow();
		GameContainer.mOriginScrollViewContainerPos = toWorld(ScrollViewContainer, ORIGIN);

		const effects = toLocal(EffectNode.parent as Node, ORIGIN);
		EffectNode.setPosition(effects.x, effects.y);
		// Counts the drawing order of the scenery from the same point as the order of the heroes. Otherwise, scenery could
		// cover heroes who stand in front of it.
		const mapOriginY = Math.round(toWorld(MapNode, ORIGIN).y);
		for (const scenery of RoleNode.children) scenery.order -= mapOriginY;
	}
}
