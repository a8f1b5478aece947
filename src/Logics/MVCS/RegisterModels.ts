/*
 * Hands the model and control classes to `MVCS_Container` one at a time, following a single list.
 * The alphabetical imports only make the classes available; the place in the list decides when a
 * class is registered. A new class therefore needs both an import and an entry in the list.
 */
import { MVCS_Container } from "@/Core/MVVM/MVCS/MVCS_Container";
import { C_Achievement } from "./Control/C_Achievement";
import { C_Game } from "./Control/C_Game";
import { C_Global } from "./Control/C_Global";
import { C_Market } from "./Control/C_Market";
import { C_Shop } from "./Control/C_Shop";
import { C_Sponsor } from "./Control/C_Sponsor";
import { C_TaskBox } from "./Control/C_TaskBox";
import { C_Test } from "./Control/C_Test";
import { C_Worker } from "./Control/C_Worker";
import { M_Achievement } from "./Model/M_Achievement";
import { M_Activity } from "./Model/M_Activity";
import { M_Build } from "./Model/M_Build";
import { M_BuildCave } from "./Model/M_BuildCave";
import { M_BuildSkill } from "./Model/M_BuildSkill";
import { M_BuildStore } from "./Model/M_BuildStore";
import { M_Business } from "./Model/M_Business";
import { M_DailyTask } from "./Model/M_DailyTask";
import { M_FirstCharge } from "./Model/M_FirstCharge";
import { M_Game } from "./Model/M_Game";
import { M_Global } from "./Model/M_Global";
import { M_LevelTask } from "./Model/M_LevelTask";
import { M_LimitTimeGift } from "./Model/M_LimitTimeGift";
import { M_Market } from "./Model/M_Market";
import { M_NoviceTask } from "./Model/M_NoviceTask";
import { M_Offline } from "./Model/M_Offline";
import { M_Post } from "./Model/M_Post";
import { M_RechareCard } from "./Model/M_RechareCard";
import { M_Setting } from "./Model/M_Setting";
import { M_SevenDayGoal } from "./Model/M_SevenDayGoal";
import { M_Shop } from "./Model/M_Shop";
import { M_Skill } from "./Model/M_Skill";
import { M_Task } from "./Model/M_Task";
import { M_TaskBox } from "./Model/M_TaskBox";
import { M_Test } from "./Model/M_Test";
import { M_Worker } from "./Model/M_Worker";

/** Registers all models and controls. Do not change the order, because some models need data from earlier models. */
export function RegisterModels(): void {
	// Models and controls are mixed, so do not sort or group them by prefix: `C_Game` stands
	// between `M_BuildStore` and `M_BuildCave`. Where a model and a control share a name, the
	// model comes first, as with `M_Shop` and `C_Shop`.
	const scripts = [
		M_Global,
		M_Skill,
		M_Achievement,
		M_Game,
		C_Global,
		M_TaskBox,
		M_DailyTask,
		M_Worker,
		M_BuildStore,
		C_Game,
		M_BuildCave,
		M_NoviceTask,
		M_SevenDayGoal,
		M_Task,
		M_LevelTask,
		M_BuildSkill,
		M_Build,
		M_Business,
		M_Post,
		C_Sponsor,
		M_Offline,
		C_Achievement,
		M_Market,
		C_Market,
		M_Shop,
		C_Shop,
		C_TaskBox,
		M_Test,
		C_Test,
		C_Worker,
		M_RechareCard,
		M_LimitTimeGift,
		M_Activity,
		M_FirstCharge,
		M_Setting,
	];
	// If one registration throws, the loop ends, and the classes after it stay unregistered.
	for (const script of scripts) MVCS_Container.RegisterMVCS(script);
}
