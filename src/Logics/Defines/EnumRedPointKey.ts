/**
 * Keys of the red points. A red point also counts all red points below it: "Worker_red" counts "Worker_red.has". Code
 * must replace "{id}" and "{day_id}" before it uses a key.
 */
export enum EnumRedPointKey {
	eWorker_red = "Worker_red",
	eWorker_unlock_red = "Worker_red.unlock",
	eWorker_has_red = "Worker_red.has",
	eShop_red = "Worker_shop",
	eLevelTask_red = "LevelTaskRed",
	eLevel_red = "LevelTaskRed.Level",
	eBuild_Red = "BuildRed.{id}",
	eStoreSkill_Red = "BuildRed.{id}.Skill",
	eActivity_Red = "eActivity_Red.{id}",
	eActivity_SevenDay_Red = "eActivity_Red.{id}.SevenDay_Red.{day_id}",
	eTaskBoxCompleteTask_Red = "TaskBoxCompleteTask_Red",
	eActivity_HudBottom_Red = "eActivity_Red",
	eChest_HudBottom_Red = "eChest_Red",
}
