import { emptyFirstSaveTables } from "@/Datas/JsonReader";
import { ServerRunData, ServerStorageData, type ServerUserData } from "./NetDataStructure";

/**
 * Save data and other records of the running game. `StorageData`, `RunData` and `UserData` are undefined until the game
 * has loaded them.
 */
export class NetData {
	/** Name of the hidden property in which each section stores its own name. */
	static readonly LOCAL_PROPERTY_KEY = "__lpk__";

	/** The player's progress. The local server changes this data in place. Most other code only reads it. */
	static StorageData: ServerStorageData;
	static RunData: ServerRunData;
	static UserData: ServerUserData;

	/** Present time of the game clock, in whole milliseconds. 0 before the save data has loaded. */
	static get TimeStamp(): number {
		return Math.floor(NetData.RunData?.timeStamp ?? 0);
	}

	static get IsNewPlayer(): boolean {
		return NetData.UserData.isNewPlayer;
	}

	static get RegisterTimeStamp(): number {
		return NetData.UserData.registerTimeStamp;
	}

	/** Creates the save data of a new player. Each section gets a hidden property with its own name. */
	static CreateServerStorageData(): ServerStorageData {
		checkTables();
		const data = new ServerStorageData(NetData.RegisterTimeStamp);
		for (const [name, section] of Object.entries(data)) {
			Object.defineProperty(section, NetData.LOCAL_PROPERTY_KEY, { value: name });
		}
		return data;
	}

	static CreateServerRunData(time: number): ServerRunData {
		const data = new ServerRunData();
		data.timeStamp = time;
		return data;
	}

	static CreateServerUserData(user: ServerUserData): ServerUserData {
		NetData.UserData = user;
		return user;
	}
}

/** Throws an error if a table for new save data is empty. Otherwise the save data would be incomplete. */
function checkTables(): void {
	const empty = emptyFirstSaveTables();
	if (empty.length)
		throw new Error(
			`Cannot create save data, because these tables are empty: ${empty.join(", ")}. Load the data files first.`,
		);
}
