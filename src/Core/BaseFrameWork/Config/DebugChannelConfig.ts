/** A named channel of diagnostics that can be silenced while the game runs. */
export class DebugChannelConfig {
	IsOpen = true;

	constructor(
		readonly Sign: string,
		readonly Color: string,
	) {}
}
