import { BFW_DebugConfig } from "./BFW_DebugConfig";

/** The framework's settings. The managers read them at each use, so a change counts from the next one on. */
export class BFW_Config {
	static readonly Debug = BFW_DebugConfig;

	static readonly AudioConfig = {
		/** Through sources on nodes; otherwise through the engine's numbered sounds. */
		IsUseAudioSource: true,
		MusicBundleName: "resources",
		/** Put before a sound's name. */
		MusicUrl: "Audios/",
		EffectBundleName: "resources",
		EffectUrl: "Audios/",
		/** A tune that takes over stops the others instead of pausing them. */
		IsPlayMusicStopOther: false,
		/** Pausing it lets the one that it paused go on. */
		IsPauseMusicResumeOther: false,
	};

	static readonly WindowConfig = { WindowBundleName: "resources", WindowUrl: "Windows/" };

	static readonly NodePoolConfig = { NodePoolBundleName: "resources", NodePoolUrl: "" };
}
