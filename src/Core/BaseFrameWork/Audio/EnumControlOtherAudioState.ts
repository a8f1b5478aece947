/** What a clip does to the others of its channel once it is loaded. */
export enum EnumControlOtherAudioState {
	eNone,
	/** They go on when it has ended. */
	ePause,
	eStop,
}
