/*
 * Checks whether the player holds enough of an item and shows toasts for missing or spent amounts.
 * Items are counted in the saved data, spoils in the separate run data. `amountOf` brings both
 * call forms, an `Item` or an id with a count, into one shape. Nothing is deducted here.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumSystem, EnumWindowType, TItem } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Item } from "../Item";
import { SystemISLock } from "./unlocks";

type ItemOrIdAndCount = [item: Item] | [itemId: number, count: number];

/**
 * Returns whether the player has enough of an item. With `offersAd`, can also offer an ad for missing gold or diamonds.
 */
export function CheckIsEnoughItem(itemId: number, count: number, offersAd?: boolean): boolean;
export function CheckIsEnoughItem(item: Item, offersAd?: boolean): boolean;
export function CheckIsEnoughItem(...args: [...ItemOrIdAndCount, offersAd?: boolean]): boolean {
	// The flag comes last in both call forms. Comparing with `true` keeps a trailing count from
	// being taken for it.
	const offersAd = args.at(-1) === true;
	const { id, count } = amountOf(args as ItemOrIdAndCount);
	// An item without an entry counts as 0. Holding 200 of 500 gives 300.
	const missing = count - (NetData.StorageData.global.itemDict[id] ?? 0);
	if (missing <= 0) return true;

	if (offersAd && id === EnumItemType.eGold) {
		// `SystemISLock` returns true when the system is open, so this branch is for players who
		// have reached the level.
		if (SystemISLock(EnumSystem.eGoldAd)) BFW.UIMgr.Open(EnumWindowType.eAdGold, missing);
		else ShowNotEnoughItemTip(id);
	}
	if (offersAd && id === EnumItemType.eDiamond) BFW.UIMgr.Open(EnumWindowType.eCoinAd, EnumItemType.eDiamond);
	return false;
}

export function CheckIsEnoughItemList(items: readonly Item[]): boolean {
	// Passes no flag, so no ad is offered. An empty list counts as enough.
	return items.every((item) => CheckIsEnoughItem(item));
}

export function ShowNotEnoughItemTip(item: Item | number): void {
	const id = item instanceof Item ? item.id : item;
	Managers.FlutterMsgMgr.ShowOneInCenter(`${TItem.getConfig(id)?.name}不足`);
}

/** Shows how much of an item was spent, in a toast at the node. */
export function ShowReduceItemTip(node: Node, ...spent: ItemOrIdAndCount): void {
	const { id, count } = amountOf(spent);
	if (count <= 0) return;

	// Rich text uses the bare picture name: "Images/CommonIcon/Item/item_icon_2" becomes
	// "item_icon_2".
	const icon = TItem.getConfig(id)?.icon.split("/").pop();
	const place = toWorld(node, { x: 0, y: 0 });
	Managers.FlutterMsgMgr.ShowOneInCustom(`<img src="${icon}"/> - ${count}`, place, EnumPrefabUrl.eReduceTip);
}

/** Returns how many spoils of this kind are stored in the market. */
export function GetSpoilsCount(itemId: number): number {
	return NetData.RunData.spoilsDic[itemId] ?? 0;
}

export function IsEnoughSpoils(itemId: number, count: number): boolean {
	return GetSpoilsCount(itemId) >= count;
}

function amountOf([item, count]: ItemOrIdAndCount): { id: number; count: number } {
	// Returns the caller's own `Item`, not a copy, so the result must only be read.
	return item instanceof Item ? item : { id: item, count: count ?? 0 };
}
