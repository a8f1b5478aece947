/*
 * Gives the game's global events typed arguments, so that the compiler can check senders and
 * listeners against the same list. It contains only types and adds nothing to the running game.
 * Each entry is a tuple whose labels merely inform the reader. The compiler compares position and
 * type, so a swapped `storeId` and `staffIndex` go unnoticed, as both are numbers.
 */
import type { EnumGlobalEvent } from "./Defines/EnumGlobalEvent";
import type { EnumTaskSystemType } from "./Defines/EnumTaskSystemType";
import type { StorageData_Hero_Info } from "./Managers/NetManager/NetDataStructure";

/** Id of goods. Undefined if the goods are unknown, for example because a staff seat has no worker. */
type Product = number | undefined;

/**
 * Merges with the interface of the same name in that module, so the path must keep pointing to the
 * module that declares `EventArguments`. The imports above make this an addition to the module
 * instead of a new declaration of it.
 */
declare module "@/Core/BaseFrameWork/Event/BFW_Event" {
	/** Types of the arguments of each event. An event without a line here accepts any arguments. */
	interface EventArguments extends Record<EnumGlobalEvent, unknown[]> {
		[EnumGlobalEvent.ePlayerLevelChange]: [level: number];
		/**
		 * The list is readonly because all listeners receive the same array.
		 */
		[EnumGlobalEvent.eGameAddHero]: [heroes: readonly StorageData_Hero_Info[]];
		[EnumGlobalEvent.eGameRefreshHero]: [hero: StorageData_Hero_Info];
		/**
		 * Carries only the uid, while the two events above carry whole hero records.
		 */
		[EnumGlobalEvent.eGameReduceHero]: [heroUid: number];
		/** The list contains one id for each monster, so the same id can occur several times. */
		[EnumGlobalEvent.eGameInitMonster]: [monsterIds: readonly number[]];
		[EnumGlobalEvent.eGameAddMonster]: [monsterIds: readonly number[]];
		/**
		 * Takes a single id, unlike the two events above, which take lists.
		 */
		[EnumGlobalEvent.eGameReduceMonster]: [monsterId: number];
		[EnumGlobalEvent.eBuildStoreLevelLockStaff]: [storeId: number, staffIndex: number];
		[EnumGlobalEvent.eBuildStoreUpdateCargo]: [storeId: number, staffIndex: number];
		[EnumGlobalEvent.eBuildStoreUpdateFinger]: [storeId: number];
		[EnumGlobalEvent.eBuildStoreHeroEnter]: [storeId: number, staffIndex: number, heroIndex: number];
		[EnumGlobalEvent.eBuildStoreHeroOut]: [storeId: number, staffIndex: number];
		[EnumGlobalEvent.eBuildStoreHeroBuyingShowCD]: [storeId: number, staffIndex: number, heroIndex: number];
		[EnumGlobalEvent.eBuildStoreUpdateProfit]: [storeId: number];
		[EnumGlobalEvent.eBuildStoreUpdateLvInfo]: [storeId: number];
		/**
		 * Stores and caves share this event and the next one, so a listener has to check whether
		 * the id is its own.
		 */
		[EnumGlobalEvent.eBuildStoreUpdateExp]: [storeOrCaveId: number];
		[EnumGlobalEvent.eBuildStoreUpdateLv]: [storeOrCaveId: number];
		[EnumGlobalEvent.eBuildStoreSellCargo]: [storeId: number, staffIndex: number, cargoIndex: number];
		[EnumGlobalEvent.eBuildStoreSellCargoEnd]: [storeId: number, staffIndex: number, cargoIndex: number];
		[EnumGlobalEvent.eBuildStoreHeroExitBuilding]: [heroUid: number, storeId: number, product: Product];
		/**
		 * One event covers several heroes and puts their uids first. The event above reports a
		 * single hero.
		 */
		[EnumGlobalEvent.eBuildStoreHeroEvictBuilding]: [heroUids: number[], storeId: number];
		[EnumGlobalEvent.eBuildStoreCheckLineUpHero]: [storeId: number];
		[EnumGlobalEvent.eBuildCaveUpdateLvInfo]: [caveId: number];
		[EnumGlobalEvent.eBuildCaveLevelLockStaff]: [caveId: number, staffIndex: number];
		[EnumGlobalEvent.eBuildCaveUpdateMonsterProduct]: [caveId: number, staffIndex: number, monsterIndex: number];
		[EnumGlobalEvent.eBuildCaveUpdateMonster]: [caveId: number, staffIndex: number];
		[EnumGlobalEvent.eBuildCaveUpdateFinger]: [caveId: number];
		[EnumGlobalEvent.eBuildingUpgrade]: [buildingId: number, level: number];
		[EnumGlobalEvent.eGetWorkerReward]: [workerId: number];
		/**
		 * The flag holds the new state, so the same event can report both the beginning and the
		 * end.
		 */
		[EnumGlobalEvent.eUpdateBusiness]: [isHere: boolean];
		/**
		 * Entries can be undefined, so a listener must expect gaps. The list of the next event has
		 * none.
		 */
		[EnumGlobalEvent.eUpdateBuildingCrowedState]: [products: Product[]];
		[EnumGlobalEvent.eHeroCantBuyItemList]: [products: number[]];
		[EnumGlobalEvent.eeBuildAddItemUpdate]: [product: number];
		/**
		 * The argument may be undefined but must still be passed, whereas `eGotoBuild` below can
		 * be sent without any argument.
		 */
		[EnumGlobalEvent.eBuildSeatUpdate]: [product: Product];
		[EnumGlobalEvent.eGotoBuild]: [buildingId?: number];
		[EnumGlobalEvent.eGotoBuildByTask]: [system: EnumTaskSystemType, taskId: number];
		[EnumGlobalEvent.eBuildLockStateChange]: [buildingId: number];
		[EnumGlobalEvent.eBuildStoreCollectProfit]: [storeId: number];
		[EnumGlobalEvent.eUpdatePost]: [isBack: boolean];
		[EnumGlobalEvent.eUpdateMarketFullState]: [isFull: boolean];
		[EnumGlobalEvent.eUpdateSponsors]: [isHere: boolean];
		[EnumGlobalEvent.eNotEnoughMonsterCount]: [isShort: boolean];
		[EnumGlobalEvent.eNotEnoughHeroCount]: [isShort: boolean];
		[EnumGlobalEvent.eBuildStoreFinish]: [buildingId: number];
		[EnumGlobalEvent.eCheckGuideId]: [stepId: number];
		/** `guideId` is the id of a guide or of a guide step. 0 if the step is already over. */
		[EnumGlobalEvent.eStartGuide]: [guideId: number];
		[EnumGlobalEvent.eFinishGuide]: [guideId: number];
		[EnumGlobalEvent.eCurLevelTaskAllDone]: [level: number];
		/** Null after the last novice task. */
		[EnumGlobalEvent.eStartNoviceTask]: [taskId: number | null];
	}
}
