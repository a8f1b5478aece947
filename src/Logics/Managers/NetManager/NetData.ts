import { missingForFirstSave } from "@/Datas/JsonReader";
import { ServerRunData, ServerStorageData, type ServerUserData } from "./NetDataStructure";

/** The state of the game, one for the whole run. The records are there once the start-up has loaded them. */
export class NetData {
	/** The hidden property by which a section knows its name. */
	static readonly LOCAL_PROPERTY_KEY = "__lpk__";

	/** The player's progress. The local server changes it in place, everybody else reads it. */
	static StorageData: ServerStorageData;
	static RunData: ServerRunData;
	static UserData: ServerUserData;

	/** The game clock in whole milliseconds; 0 before the save data has loaded. */
	static get TimeStamp(): number {
		return Math.floor(NetData.RunData?.timeStamp ?? 0);
	}

	static get IsNewPlayer(): boolean {
		return NetData.UserData.isNewPlayer;
	}

	static get RegisterTimeStamp(): number {
		return NetData.UserData.registerTimeStamp;
	}

	/** What a new player has, with the name of each section put on it. */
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

/** A save made from nothing would look sound, and take the place of the player's own. */
function checkTables(): void {
	const empty = missingForFirstSave();
	if (empty.length) throw new Error(`No save data without ${empty.join(", ")}: load the data files first.`);
}
