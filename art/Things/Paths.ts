/** Assets of the same kind, for example the icons of all items. Each id has one path in the bundle "resources". */
export interface Family {
	ids: readonly number[];
	path: (id: number) => string;
}

/** Paths of pictures. Most of them also appear in the tables. */
export const PICTURES = {
	/** Icons of items (`TItem.icon`), by item id. */
	item: family("Images/CommonIcon/Item/item_icon_#", [
		...range(1, 12), // currencies, points and double-gold items
		...range(21, 24), // jade tokens
		99, // an hour of offline earnings
		...range(101, 132), // goods
		...range(1001, 1016), // spoils
		...range(2001, 2036), // fragment packs, nine for each quality
		...range(3001, 3192), // worker cards, which show the head of the worker
		...range(4001, 4192), // worker fragments
		...range(5001, 5004), // lucky bags in four qualities
	]),
	/** Icons of goods (`TBuildingItem.icon`). The three digits of an id are the store, the product and the quality. */
	good: family(
		"Images/CommonIcon/Good/good_icon_#",
		range(1, 8).flatMap((store) => range(1, 4).flatMap((good) => range(1, 4).map((q) => store * 100 + good * 10 + q))),
	),
	/**
	 * Icons of skills (`TBuildingSkill.icon` and `TWorkerSkill.icon`), by the skill's `type`. Worker skills for one
	 * product or one monster show its picture instead.
	 */
	skill: family("Images/CommonIcon/Skill/skill_icon_#", range(1, 12)),
	/** Icons of new wishes (`THeroTargetEvent.extra_icon`), by wish id. */
	wish: family("Images/CommonIcon/Event/event_icon_#", [...range(0, 32), ...range(101, 121), ...range(201, 216)]),
	/** Icons of notices (`TNoticeInfo.icon`). The numbers in these paths can differ from the ids of the notices. */
	notice: family("Images/CommonIcon/Item/tips_icon_#", [1, 2, 3, 4, 5, 8, 9]),
	/** Faces that show the mood of a hero: 1 is happy, 2 is angry. */
	emoji: family("Images/CommonIcon/Emoji/hero_emoji_icon_#", range(1, 2)),
	/** Cells behind items (`TQuality.icon`), by quality. */
	quality: family("Images/CommonIcon/Quality/quality_icon_#", range(0, 5)),
	/** Icons of the five elements (`TFiveElement.icon`). */
	element: family("Images/CommonIcon/Element/element_icon_#", range(1, 5)),
	/** Cards behind workers. The number in the path is the quality of the worker + 1. */
	workerQuality: family("Images/WorkerQuality/quality#", range(1, 5)),
	/** Plates behind the names of workers. The number in the path is the quality of the worker + 1. */
	workerNamePlate: family("Images/WorkerQuality/qualityname#", range(1, 5)),

	/** Heads of heroes (`THero.hero_icon`). */
	heroHead: family("Images/Hero/hero_icon_#", range(1, 18)),
	/** Large pictures of heroes (`THero.hero_sf`). */
	heroBody: family("Images/Hero/hero_body_#", range(1, 18)),
	/**
	 * Large pictures of workers (`TWorker.worker_painting`). Odd ids show men, even ids show women. The names in
	 * `TWorker` should match.
	 */
	workerPainting: family("Images/Worker/worker_painting_#", range(1, 192)),
	/** Small pictures of workers (`TWorker.worker_body_icon`). */
	workerBody: family("Images/Worker/worker_body_#", range(1, 192)),
	/** Monsters (`TMonster.icon`), by monster id. */
	monster: family("Images/Monster/monster_icon_#", range(1, 64)),
	/** Icons of monster groups (`TMonsterType.type_icon`), by `TMonsterType.type`. */
	monsterGroup: family("Images/Monster/monster_group_icon_#", range(1, 32)),
	/**
	 * Speakers in dialogues (`TLevelChatConfig.role_sf`): 1 the girl who guides new players, 2 the old mayor, 3 the
	 * trader, 4 the sponsor, 5 the player.
	 */
	speaker: family("Images/Speaker/speaker_#", range(1, 5)),
	/** Portraits of the player (`TPlayerLevelConfig.icon`). Ten player levels share one portrait. */
	playerTitle: family("Images/PlayerLevel/title_icon_#", range(1, 10)),
	/**
	 * Ribbons with the numbers 1 to 10 (`TPlayerLevelConfig.icon_num`). The number distinguishes the ten player levels
	 * that share a portrait.
	 */
	playerStep: family("Images/PlayerLevel/title_step_#", range(1, 10)),

	/** Closed chests: 1 to 6 for chest tasks, 7 to 12 for the shop, 13 to 15 for daily tasks. */
	closedBox: family("Images/Box/close_box_icon_#", range(1, 15)),
	/**
	 * Open chests, with the same numbers as the closed chests. Some windows replace "close" with "open" in the path of a
	 * closed chest, so keep both file names.
	 */
	openBox: family("Images/Box/open_box_icon_#", range(1, 15)),
	/** Empty chests of the daily tasks (`TDailyTaskInfo.empty_box_icon`). */
	emptyBox: family("Images/Box/empty_box_icon_#", range(13, 15)),
	/** Pictures of the recharge offers (`TShopRecharge.icon`). */
	recharge: family("Images/Shop/recharge_icon_#", range(1, 6)),
	/** Icons of activities (`TActivity.icon`). The number in the path is the id of the activity + 1. */
	activity: family("Images/ActivityIcon/activity_icon_#", range(1, 7)),
	/** Badges of achievements (`TAchievementInfo.icon`), by `TAchievementInfo.target_type`. */
	achievement: family("Images/Achievement/achievement_icon_#", range(1, 25)),
	/** Hero statue at its four levels (`TAchievementLevelInfo.icon`): bronze, silver, gold and diamond. */
	statue: family("Images/Achievement/statue_icon_#", range(1, 4)),
} satisfies Record<string, Family>;

/** Paths of the prefabs and the animation clips of heroes and monsters. */
export const BODIES = {
	/**
	 * Prefabs of heroes (`THero.hero_prefab`). The clips of hero 10 are "hero_10_idle", "hero_10_move" and
	 * "hero_10_attack".
	 */
	hero: family("Games/Role/Hero/hero_#", range(1, 18)),
	/**
	 * Prefabs of monsters (`TMonster.monster_prefab`). Each prefab is used for four monsters: the monsters 1 to 4 use
	 * "monster_1", the monsters 5 to 8 use "monster_2".
	 */
	monster: family("Games/Role/Monster/monster_#", range(1, 16)),
	/** Beginnings of the clip paths, by monster id. Each monster has its own clips, such as "monster_64_idle". */
	monsterClips: family("Games/Role/Monster/monster_#", range(1, 64)),
};

function family(pattern: string, ids: readonly number[]): Family {
	return { ids, path: (id) => pattern.replace("#", String(id)) };
}

function range(first: number, last: number): number[] {
	return Array.from({ length: last - first + 1 }, (_, i) => first + i);
}
