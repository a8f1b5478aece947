import { SimulationServerCore } from "../SimulationServerCore";
import { Server_Build } from "./Server_Build";
import { Server_BuildStore } from "./Server_BuildStore";
import { Server_Global } from "./Server_Global";
import { Server_Hero } from "./Server_Hero";
import { Server_Market } from "./Server_Market";
import { Server_Monster } from "./Server_Monster";
import { Server_TimeStamp } from "./Server_TimeStamp";
import { Server_Worker } from "./Server_Worker";

/**
 * Every hook runs through the logics in this order, and some start from what others have done before: workers, purse,
 * market, monsters, heroes, then the others by name.
 */
export function CreateServerLogics(): void {
	const logics = [
		Server_Worker,
		Server_Global,
		Server_Market,
		Server_Monster,
		Server_Hero,
		Server_Build,
		Server_BuildStore,
		Server_TimeStamp,
	];
	for (const logic of logics) SimulationServerCore.CreateServer(logic);
}
