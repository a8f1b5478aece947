/** Log channel with a name. The channel can be closed while the game runs. */
export class DebugChannelConfig {
	IsOpen = true;

	constructor(
		readonly Sign: string,
		readonly Color: string,
	) {}
}
