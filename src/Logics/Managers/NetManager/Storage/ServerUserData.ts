/** Who plays; kept apart from the save data. */
export class ServerUserData {
	constructor(
		public uid = "",
		/** True only while the player's very first run lasts. */
		public isNewPlayer = true,
		public registerTimeStamp = 0,
	) {}
}
