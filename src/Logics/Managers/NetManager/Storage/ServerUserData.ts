/** Identity of the player. Stored separately from the save data. */
export class ServerUserData {
	constructor(
		public uid = "",
		/** True during the player's first run of the game. */
		public isNewPlayer = true,
		public registerTimeStamp = 0,
	) {}
}
