/*
 * Turns global events of the town into calls of the notice manager. Each listener works out the
 * kind of notice and, where needed, the store and item it is about. Most additions go through one
 * check for duplicates, and removals find their notice by the same kind and parameters. The class
 * keeps no list of its own: what is waiting or shown is known only to the manager.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumNotice, TBuilding, TBuildingItem, TItem } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { NoticeParam } from "@/Logics/Games/Notice/NoticeData";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import type { NoticeManger } from "./NoticeManger";

/** Adds notices about events in the town, and removes some notices when they are no longer true. */
export class TownNotices {
	constructor(private readonly mNoticeMgr: NoticeManger) {}

	/**
	 * `this` is passed as the target of each listener, for two reasons: the methods use it, and
	 * the manager's `OnDispose` removes the listeners by this target. A listener added without it
	 * would stay behind.
	 */
	listen(): void {
		const { EventMgr } = BFW;
		EventMgr.On(EnumGlobalEvent.eHeroCantBuyItemList, this.AddLackItemNotice, this);
		EventMgr.On(EnumGlobalEvent.eeBuildAddItemUpdate, this.CheckItemNotice, this);
		EventMgr.On(EnumGlobalEvent.eUpdateBuildingCrowedState, this.AddBuildStoreFullNotice, this);
		EventMgr.On(EnumGlobalEvent.eBuildSeatUpdate, this.CheckBuildStoreFull, this);
		EventMgr.On(EnumGlobalEvent.eNotEnoughMonsterCount, this.AddNotEnoughMonsterNotice, this);
		EventMgr.On(EnumGlobalEvent.eNotEnoughHeroCount, this.AddNotEnoughHeroNotice, this);
		EventMgr.On(EnumGlobalEvent.eUpdateMarketFullState, this.AddMarketFullNotice, this);
		EventMgr.On(EnumGlobalEvent.eUpdateBusiness, this.AddShowRecyclingNotice, this);
		EventMgr.On(EnumGlobalEvent.eUpdatePost, this.AddPostBackNotice, this);
		EventMgr.On(EnumGlobalEvent.eUpdateSponsors, this.AddShowSponsorshipNotice, this);
		EventMgr.On(EnumGlobalEvent.eBuildStoreFinish, this.AddBuildStoreFinishNotice, this);
	}

	/**
	 * Skips items that no store makes, and items whose store has enough again.
	 * `CheckStoreStillLackCargo` returns true when there are enough goods, despite its name.
	 */
	private AddLackItemNotice(itemIds: readonly number[]): void {
		const stores = Get(M_BuildStore);
		for (const itemId of itemIds) {
			const storeId = storeOf(itemId);
			if (storeId === undefined || stores.CheckStoreStillLackCargo(storeId, itemId)) continue;
			this.add(EnumNotice.eLackItem, { storeId, itemId, isNoStaff: stores.FindStaffInStore(storeId, itemId) });
		}
	}

	/**
	 * Checks all notices about missing goods, not only the item of the event, so one event can
	 * remove several. True from the callback means that the notice is over.
	 */
	private CheckItemNotice(): void {
		engine.platform.console.log("=========检测物品消息==========");
		this.mNoticeMgr.SearchRemoveNoticeList(({ noticeId, param }) => {
			if (noticeId !== EnumNotice.eLackItem || param?.itemId === undefined) return false;
			return Get(M_BuildStore).CheckStoreStillLackCargo(param.storeId, param.itemId);
		});
	}

	private AddBuildStoreFullNotice(itemIds: readonly (number | undefined)[]): void {
		for (const itemId of itemIds) {
			// An undefined or 0 id stays falsy here and is skipped in the next line, together with
			// items that have no store.
			const storeId = itemId && storeOf(itemId);
			if (!storeId || this.mNoticeMgr.CheckRepeat(EnumNotice.eBuildStoreFull, { storeId, itemId })) continue;
			engine.platform.console.log("添加建筑拥挤提示:", storeId, itemId);
			this.add(EnumNotice.eBuildStoreFull, { storeId, itemId });
		}
	}

	/** Removes the notice about a full store, because a customer seat for these goods has become free. */
	private CheckBuildStoreFull(buildingItemId: number | undefined): void {
		const storeId = TBuildingItem.getConfig(buildingItemId ?? 0)?.building_id;
		// The seat event names a building item, while the notice holds an item id. The first item
		// whose list contains the building item is taken. With 111, for example, the test's notice
		// about item 101 is found.
		const item = TItem.Select((row) => row.building_item_id.includes(buildingItemId ?? 0))[0];
		if (storeId === undefined || !item) return;

		engine.platform.console.log("=========检测拥挤消息==========", storeId, item.id);
		// Both values must match, so a free seat for one kind of goods leaves the notices about
		// other goods alone. Nothing happens if there is no such notice.
		this.mNoticeMgr.RemoveNotice(EnumNotice.eBuildStoreFull, { storeId, itemId: item.id });
	}

	private AddNotEnoughMonsterNotice(isShort: boolean): void {
		this.addOrRemove(EnumNotice.eLackEnemy, isShort);
	}

	private AddNotEnoughHeroNotice(isShort: boolean): void {
		this.addOrRemove(EnumNotice.eNotEnoughHeroCount, isShort);
	}

	private AddShowRecyclingNotice(isHere: boolean): void {
		this.addOrRemove(EnumNotice.eShowRecycling, isHere);
	}

	private AddShowSponsorshipNotice(isHere: boolean): void {
		this.addOrRemove(EnumNotice.eSponsorship, isHere);
	}

	/** Adds the notice that the market is full. Only the market window removes this notice. */
	private AddMarketFullNotice(isFull: boolean): void {
		// `false` is ignored on purpose of the rule above: the event alone does not take the
		// notice away.
		if (isFull) this.add(EnumNotice.eMarketFull);
	}

	private AddPostBackNotice(isBack: boolean): void {
		// `false` does nothing, so the notice stays until other code removes it.
		if (isBack) this.add(EnumNotice.ePostBack);
	}

	/** Adds a notice about a finished building, unless there already is one. Some buildings have no such notice. */
	private AddBuildStoreFinishNotice(storeId: number): void {
		// An unknown building gives undefined, which is not 1, so it gets no notice.
		const isNews = TBuilding.getConfig(storeId)?.need_tips === 1;
		// No parameter is given, so a notice about any building counts. If the smithy's notice
		// still exists when the tavern is finished, the tavern gets none.
		if (isNews && !this.mNoticeMgr.CheckRepeat(EnumNotice.eBuildStoreFinish)) {
			this.add(EnumNotice.eBuildStoreFinish, { storeId });
		}
	}

	/**
	 * For events that report a state: `true` can come repeatedly without adding a second notice,
	 * and `false` is harmless when there is none.
	 */
	private addOrRemove(kind: EnumNotice, isNeeded: boolean): void {
		if (isNeeded) this.add(kind);
		else this.mNoticeMgr.RemoveNotice(kind);
	}

	/**
	 * `AddNotice` does not look for duplicates itself, so this check is what keeps repeated events
	 * from filling the queue. It covers both the new notices and those already shown. Parameters
	 * are compared too, so two items missing in the same store give two notices.
	 */
	private add(noticeId: EnumNotice, param?: NoticeParam): void {
		if (!this.mNoticeMgr.CheckRepeat(noticeId, param)) this.mNoticeMgr.AddNotice({ noticeId, param });
	}
}

/** Returns the id of the store that makes and sells the item. Returns undefined if there is none. */
function storeOf(itemId: number): number | undefined {
	// Only the first building item decides the store. An unknown item gives an empty list, and the
	// lookup then uses 0.
	const [buildingItemId] = TItem.getConfig(itemId)?.building_item_id ?? [];
	return TBuildingItem.getConfig(buildingItemId ?? 0)?.building_id;
}
