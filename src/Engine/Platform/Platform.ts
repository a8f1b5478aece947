import type { Clock } from "../Time/Clock";
import type { AudioOutput } from "./AudioOutput";
import type { Console } from "./Console";
import type { Device } from "./Device";
import type { Files } from "./Files";
import type { HttpClient } from "./HttpClient";
import type { NativeHost } from "./NativeHost";
import type { SocketClient } from "./SocketClient";
import type { TextInput } from "./TextInput";
import type { TextStorage } from "./TextStorage";
import type { WebPages } from "./WebPages";

/** All that the engine takes from the machine it runs on. Each service can be replaced as a whole. */
export interface Platform {
	clock: Clock;
	/** From 0 up to, not including, 1. */
	random: () => number;
	console: Console;
	storage: TextStorage;
	device: Device;
	files: Files;
	audio: AudioOutput;
	keyboard: TextInput;
	pages: WebPages;
	http: HttpClient;
	sockets: SocketClient;
	/** The host app's bridge; without one every call throws. */
	host: NativeHost;
	/** Objects that a mini-game platform offers to scripts, by their global name ("wx"); none elsewhere. */
	scriptObject(name: string): unknown;
	/** Begins the program anew: no static state survives, only storage. */
	restart(): void;
	/** Of two pages side by side the player uses only one. Calls back when it is this one: at once, if it is already. */
	whenUsed(callback: () => void): void;
	/** Ends the program as far as the platform lets it. */
	exit(): void;
}
