import { SimulationServerCore } from "../SimulationServerCore";
import { Server_Global } from "./Server_Global";
import { Server_TimeStamp } from "./Server_TimeStamp";
import { Server_Worker } from "./Server_Worker";

/**
 * Every hook runs through the logics in this order, and some start from what others have done before: workers, purse,
 * market, monsters, heroes, then the others by name.
 */
export function CreateServerLogics(): void {
	const logics = [Server_Worker, Server_Global, Server_TimeStamp];
	for (const logic of logics) SimulationServerCore.CreateServer(logic);
}
