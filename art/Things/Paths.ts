/** Pictures that belong together: one path in the bundle "resources" for each id. */
export interface Family {
	ids: readonly number[];
	path: (id: number) => string;
}

/** The drawings are filed under these paths, and the tables' rows name them. */
export const PICTURES = {
	/** `TItem.icon`, by item id. The file's name is also the picture's name in the item atlas. */
	item: family("Images/CommonIcon/Item/item_icon_#", [
		...range(1, 12), // currencies, points and double-gold buffs
		...range(21, 24), // jade tokens
		99, // an hour of offline earnings
		...range(101, 132), // goods
		...range(1001, 1016), // spoils
		...range(2001, 2036), // fragment packs, nine for each quality
		...range(3001, 3192), // worker cards, each with its worker's head
		...range(4001, 4192), // worker fragments
		...range(5001, 5004), // lucky bags in the four qualities
	]),
	/** `TBuildingItem.icon`, by variant id: building, good, quality. */
	good: family(
		"Images/CommonIcon/Good/good_icon_#",
		range(1, 8).flatMap((store) => range(1, 4).flatMap((good) => range(1, 4).map((q) => store * 100 + good * 10 + q))),
	),
	/** `TBuildingSkill.icon` and `TWorkerSkill.icon`, by the skill's `type`. Production skills may show their good or monster instead. */
	skill: family("Images/CommonIcon/Skill/skill_icon_#", range(1, 12)),
	/** `THeroTargetEvent.extra_icon`, by wish id: a wish that has just come up. `icon` is the picture of the good, monster group or spoil itself. */
	wish: family("Images/CommonIcon/Event/event_icon_#", [...range(0, 32), ...range(101, 121), ...range(201, 216)]),
	/** `TNoticeInfo.icon`. */
	notice: family("Images/CommonIcon/Item/tips_icon_#", [1, 2, 3, 4, 5, 8, 9]),
	/** 1 pleased, 2 kept waiting. */
	emoji: family("Images/CommonIcon/Emoji/hero_emoji_icon_#", range(1, 2)),
	/** `TQuality.icon`: the frame round an item, by quality. */
	quality: family("Images/CommonIcon/Quality/quality_icon_#", range(0, 5)),
	/** `TFiveElement.icon`. */
	element: family("Images/CommonIcon/Element/element_icon_#", range(1, 5)),
	/** The card behind a worker, by quality + 1. */
	workerQuality: family("Images/WorkerQuality/quality#", range(1, 5)),
	/** The plate behind a worker's name, by quality + 1. */
	workerNamePlate: family("Images/WorkerQuality/qualityname#", range(1, 5)),

	/** `THero.hero_icon`. */
	heroHead: family("Images/Hero/hero_icon_#", range(1, 18)),
	/** `THero.hero_sf`. */
	heroBody: family("Images/Hero/hero_body_#", range(1, 18)),
	/** `TWorker.worker_painting`. Workers with an odd id are men, those with an even id women: names should fit. */
	workerPainting: family("Images/Worker/worker_painting_#", range(1, 192)),
	/** `TWorker.worker_body_icon`. */
	workerBody: family("Images/Worker/worker_body_#", range(1, 192)),
	/** `TMonster.icon`. */
	monster: family("Images/Monster/monster_icon_#", range(1, 64)),
	/** `TMonsterType.type_icon`. */
	monsterGroup: family("Images/Monster/monster_group_icon_#", range(1, 32)),
	/** `TLevelChatConfig.role_sf`: 1 guide, 2 old mayor, 3 trader, 4 sponsor, 5 the player. */
	speaker: family("Images/Speaker/speaker_#", range(1, 5)),
	/** `TPlayerLevelConfig.icon`: the player as a mayor, ever grander, for ten levels each (level 1 to 10: 1). */
	playerTitle: family("Images/PlayerLevel/title_icon_#", range(1, 10)),
	/** `TPlayerLevelConfig.icon_num`: the step within the ten levels (level 11: 1, level 20: 10). */
	playerStep: family("Images/PlayerLevel/title_step_#", range(1, 10)),

	/** Chests: 1 to 6 by task grade (C to SSS), 7 free, 8 for an ad, 9 to 12 for diamonds (small to large), 13 to 15 daily. */
	closedBox: family("Images/Box/close_box_icon_#", range(1, 15)),
	/** The same chests with the lid up: the opening window finds them by this name. */
	openBox: family("Images/Box/open_box_icon_#", range(1, 15)),
	/** `TDailyTaskInfo.empty_box_icon`. */
	emptyBox: family("Images/Box/empty_box_icon_#", range(13, 15)),
	/** `TShopRecharge.icon`. */
	recharge: family("Images/Shop/recharge_icon_#", range(1, 6)),
	/** `TActivity.icon`, by activity id + 1. */
	activity: family("Images/ActivityIcon/activity_icon_#", range(1, 7)),
	/** `TAchievementInfo.icon`, by the `target_type` that it counts. */
	achievement: family("Images/Achievement/achievement_icon_#", range(1, 25)),
	/** `TAchievementLevelInfo.icon`: bronze, silver, gold and diamond. */
	statue: family("Images/Achievement/statue_icon_#", range(1, 4)),
} satisfies Record<string, Family>;

/** Bodies that walk about: their prefabs and, beside them, what their clips' paths begin with. */
export const BODIES = {
	/** `THero.hero_prefab`. Clips: "hero_10_idle", "hero_10_move" and "hero_10_attack". */
	hero: family("Games/Role/Hero/hero_#", range(1, 18)),
	/** `TMonster.monster_prefab`, by kind: monsters 1 to 4 are kind 1. */
	monster: family("Games/Role/Monster/monster_#", range(1, 16)),
	/** Clips go by monster: "monster_64_idle" and so on. */
	monsterClips: family("Games/Role/Monster/monster_#", range(1, 64)),
};

function family(pattern: string, ids: readonly number[]): Family {
	return { ids, path: (id) => pattern.replace("#", String(id)) };
}

function range(first: number, last: number): number[] {
	return Array.from({ length: last - first + 1 }, (_, i) => first + i);
}
