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

/** Services of the browser or device for the engine and the game. Tests can replace each service. */
export interface Platform {
	clock: Clock;
	/** Returns a random number that is at least 0 and less than 1. */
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
	/** Connection to the app that contains the game. Every call throws if there is no such app. */
	host: NativeHost;
	/**
	 * Returns the global object with this name, such as "wx" on a mini-game platform. Returns undefined if there is no
	 * such object.
	 */
	scriptObject(name: string): unknown;
	/** Restarts the whole program. Only stored data is kept. */
	restart(): void;
	/**
	 * Calls the callback as soon as this page has the focus or the player taps the page. The callback may be called
	 * twice.
	 */
	whenPageIsUsed(callback: () => void): void;
	/** Ends the program, if the platform allows this. */
	exit(): void;
}
