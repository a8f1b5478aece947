/*
 * Builds the set of server logics by handing each class in one fixed list to
 * `SimulationServerCore.CreateServer`. The position in the list matters, because a logic that
 * comes earlier has finished its part of a hook when a later one starts. A new server logic needs
 * both an import and an entry here.
 */
import { SimulationServerCore } from "../SimulationServerCore";
import { Server_Achievement } from "./Server_Achievement";
import { Server_Activity } from "./Server_Activity";
import { Server_Ad } from "./Server_Ad";
import { Server_Build } from "./Server_Build";
import { Server_BuildCave } from "./Server_BuildCave";
import { Server_BuildStore } from "./Server_BuildStore";
import { Server_Business } from "./Server_Business";
import { Server_DailyTask } from "./Server_DailyTask";
import { Server_FirstCharge } from "./Server_FirstCharge";
import { Server_Global } from "./Server_Global";
import { Server_Guide } from "./Server_Guide";
import { Server_Hero } from "./Server_Hero";
import { Server_LevelTask } from "./Server_LevelTask";
import { Server_LimitTimeGift } from "./Server_LimitTimeGift";
import { Server_Market } from "./Server_Market";
import { Server_Monster } from "./Server_Monster";
import { Server_NoviceTask } from "./Server_NoviceTask";
import { Server_Post } from "./Server_Post";
import { Server_RechageCard } from "./Server_RechageCard";
import { Server_SevenDayGoal } from "./Server_SevenDayGoal";
import { Server_Shop } from "./Server_Shop";
import { Server_Task } from "./Server_Task";
import { Server_TaskBox } from "./Server_TaskBox";
import { Server_Test } from "./Server_Test";
import { Server_TimeStamp } from "./Server_TimeStamp";
import { Server_Worker } from "./Server_Worker";

/** Creates all server logics. Their hooks run in the order of this list. */
export function CreateServerLogics(): void {
	// The first five have fixed places, and the others follow in alphabetical order, which the
	// test checks. For example, `Server_BuildCave` hands finished batches to `Server_Monster` in
	// its `OnSyncOver`, so `Server_Monster` must have had its turn in that hook.
	const logics = [
		Server_Worker,
		Server_Global,
		Server_Market,
		Server_Monster,
		Server_Hero,
		Server_Achievement,
		Server_Activity,
		Server_Ad,
		Server_Build,
		Server_BuildCave,
		Server_BuildStore,
		Server_Business,
		Server_DailyTask,
		Server_FirstCharge,
		Server_Guide,
		Server_LevelTask,
		Server_LimitTimeGift,
		Server_NoviceTask,
		Server_Post,
		Server_RechageCard,
		Server_SevenDayGoal,
		Server_Shop,
		Server_Task,
		Server_TaskBox,
		Server_Test,
		Server_TimeStamp,
	];
	for (const logic of logics) SimulationServerCore.CreateServer(logic);
}
