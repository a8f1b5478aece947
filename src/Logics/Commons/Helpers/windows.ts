import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import {
	EnumBuild,
	EnumWindowType,
	TBuilding,
	TBuildingItem,
	type TBuildingItemRow,
	TItem,
	type TItemRow,
	TMonster,
	type TMonsterRow,
} from "@/Datas/TableConfig";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import GameContainer from "@/Logics/Games/MainScene/Container/GameContainer";
import { Managers } from "@/Logics/Managers/Managers";
import { GetWindowOpenParam } from "./openParams";
import { IsUnlockBuilding } from "./unlocks";

const CLOSABLE_LAYERS = [
	EnumWindowLayerType.eFirstUI,
	EnumWindowLayerType.eSecondUI,
	EnumWindowLayerType.eThirdUI,
	EnumWindowLayerType.eThirdFixedUI,
	EnumWindowLayerType.ePopup,
];

/**
 * Opens a window with a parameter text from the tables. For the HUD, closes the windows that cover the town instead.
 */
export function OpenWindow(key: string, param: string): Promise<void> {
	const data = GetWindowOpenParam(param);
	if (key !== EnumWindowType.eHud) return BFW.UIMgr.Open(key, data);

	OpenOnlyGameCity();
	return Promise.resolve();
}

/** Closes the windows that cover the town. Scrolls the town to the position, if there is one. */
export function OpenOnlyGameCity(x?: number, y?: number): void {
	CloseAllWindow();
	if (x !== undefined || y !== undefined) GameContainer.ScrollTo(x ?? 0, y ?? 0);
}

/** Closes all windows on `CLOSABLE_LAYERS`, except the windows in `spared`. The HUD stays open. */
export function CloseAllWindow(spared: readonly string[] = []): void {
	for (const layer of CLOSABLE_LAYERS) BFW.UIMgr.CloseWindowLayer(layer, spared);
}

/** Returns whether `CloseAllWindow` would close a window. */
export function HasOpenWindow(spared: readonly string[]): boolean {
	const isClosable = (key: string) => CLOSABLE_LAYERS.some((layer) => layer === BFW.UIMgr.GetWindow(key)?.LayerType);
	return BFW.UIMgr.GetOpeningWindowKeyList().some((key) => !spared.includes(key) && isClosable(key));
}

export function OpenWinMonsterList(): void {
	const arena = EnumBuild.eDouShouChang;
	if (IsUnlockBuilding(arena)) BFW.UIMgr.Open(EnumWindowType.eEnemyList);
	else Managers.FlutterMsgMgr.ShowOneInCenter(`${TBuilding.getConfig(arena)?.unlock_level}级开放斗兽场`);
}

/**
 * Shows a floating panel about an item. `isBuildingItem` decides whether `id` is a key of `TBuildingItem` or of
 * `TItem`.
 */
export function ShowFloating_ItemInfo(id: number, isBuildingItem: boolean): void {
	showInfo(isBuildingItem ? TBuildingItem.getConfig(id) : TItem.getConfig(id));
}

export function ShowFloating_MonsterInfo(id: number): void {
	showInfo(TMonster.getConfig(id));
}

function showInfo(row: TBuildingItemRow | TItemRow | TMonsterRow | undefined): void {
	Managers.FloatingMgr.Show(EnumPrefabUrl.eFloatingPropInfo, row);
}
