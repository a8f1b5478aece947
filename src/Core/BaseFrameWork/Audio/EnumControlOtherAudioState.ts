/** Effect that a clip has on the other clips of its channel. */
export enum EnumControlOtherAudioState {
	eNone,
	ePause,
	eStop,
}
