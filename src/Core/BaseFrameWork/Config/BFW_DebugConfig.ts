/*
 * Holds one shared `DebugChannelConfig` per part of the framework and a setter that opens or
 * closes each. Loggers such as the one in `BFW_RunAudioControl` keep a reference to their channel
 * object and read `IsOpen` at each message, so a change takes effect at the next message. All
 * setters go through `switch`, which also takes the main switch into account.
 */
import { DebugChannelConfig } from "./DebugChannelConfig";

const COLOR = "#ff00f2";

/** Log channels of the framework, all open at first. While `DebugMainSwitch` is false, no channel can be opened. */
export class BFW_DebugConfig {
	/**
	 * Read only when a setter runs. Setting it to false does not close channels that are already
	 * open.
	 */
	static DebugMainSwitch = true;

	static readonly LoadConfig = new DebugChannelConfig("[BFW][LOAD]", COLOR);
	static readonly AudioConfig = new DebugChannelConfig("[BFW][AUDIO]", COLOR);
	static readonly NodePoolConfig = new DebugChannelConfig("[BFW][NODE_POOL]", COLOR);
	static readonly EventConfig = new DebugChannelConfig("[BFW][EVENT]", COLOR);
	static readonly LocalStorageConfig = new DebugChannelConfig("[BFW][LOCAL_STORAGE]", COLOR);
	static readonly UIConfig = new DebugChannelConfig("[BFW][UI]", COLOR);
	static readonly GameProgressConfig = new DebugChannelConfig("[BFW][GAME_PROGRESS]", COLOR);
	static readonly HttpConfig = new DebugChannelConfig("[BFW][HTTP]", COLOR);
	static readonly SocketConfig = new DebugChannelConfig("[BFW][SOCKET]", COLOR);

	/**
	 * These properties have no getter, so reading one gives undefined. Read `IsOpen` of the
	 * channel instead.
	 */
	static set OpenLoadDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.LoadConfig, value);
	}

	static set OpenAudioDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.AudioConfig, value);
	}

	static set OpenNodePoolDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.NodePoolConfig, value);
	}

	static set OpenEventDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.EventConfig, value);
	}

	static set OpenLocalStorageDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.LocalStorageConfig, value);
	}

	static set OpenUIDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.UIConfig, value);
	}

	static set OpenGameProgressDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.GameProgressConfig, value);
	}

	static set OpenHttpDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.HttpConfig, value);
	}

	static set OpenSocketDebug(value: boolean) {
		BFW_DebugConfig.switch(BFW_DebugConfig.SocketConfig, value);
	}

	private static switch(channel: DebugChannelConfig, value: boolean): void {
		// With the main switch off, `OpenUIDebug = true` leaves the UI channel closed. Turning the
		// main switch on later does not open it; the setter must be called again.
		channel.IsOpen = BFW_DebugConfig.DebugMainSwitch && value;
	}
}
