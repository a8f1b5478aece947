/** Effect that a clip has on the other clips of its channel as soon as it is loaded. */
export enum EnumControlOtherAudioState {
	eNone,
	/** Pauses the other clips until this clip has ended. */
	ePause,
	eStop,
}
