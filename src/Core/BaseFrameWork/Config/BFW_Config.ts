import { BFW_DebugConfig } from "./BFW_DebugConfig";

/** Settings of the framework. Most of them can be changed while the game runs. */
export class BFW_Config {
	static readonly Debug = BFW_DebugConfig;

	static readonly AudioConfig = {
		/**
		 * True: `AudioSource` components play the sounds. False: `AudioHandles` plays them. Changes after the start have no
		 * effect.
		 */
		IsUseAudioSource: true,
		MusicBundleName: "resources",
		/** Folder of the music in its bundle. The name of a tune is appended to this text. */
		MusicUrl: "Audios/",
		EffectBundleName: "resources",
		EffectUrl: "Audios/",
		/** True if `PlayMusic` with `isControlOther` stops the other tunes. False if it only pauses them. */
		IsPlayMusicStopOther: false,
		/** True if `PauseMusic` resumes the tunes that the paused tune had interrupted. */
		IsPauseMusicResumeOther: false,
	};

	static readonly WindowConfig = { WindowBundleName: "resources", WindowUrl: "Windows/" };

	static readonly NodePoolConfig = { NodePoolBundleName: "resources", NodePoolUrl: "" };
}
