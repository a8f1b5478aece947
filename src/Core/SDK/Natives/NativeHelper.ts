import { engine } from "@/Engine/Running";

/** Names of events that the host app sends to the game. The game passes the name with its request. */
export enum NativeToTessenEvent {
	eInit = "Init",
	eCheckRealName = "CheckRealName",
	eLogin = "Login",
	eExitGame = "ExitGame",
}

/** Calls the host app and reads its replies. */
export class NativeHelper {
	/** Returns whether the game can call a host app. Always true. */
	static HasBridge(): boolean {
		return true;
	}

	/** Calls a static method of the host app and returns its result. Throws if there is no such method or no host app. */
	static BridgeCallStaticMethod(className: string, method: string, ...args: unknown[]): unknown {
		return engine.platform.host.call(className, method, ...args);
	}

	/**
	 * Calls `ask`, which sends a question to the host app. Resolves with the reply, which arrives as the event `name`.
	 * There is no time limit. Rejects if `ask` throws.
	 */
	static WaitReply(name: NativeToTessenEvent, ask: () => void): Promise<unknown> {
		const { nativeEvents } = engine;
		return new Promise((resolve, reject) => {
			nativeEvents.once(name, resolve);
			try {
				ask();
			} catch (error) {
				nativeEvents.off(name);
				reject(error);
			}
		});
	}

	/**
	 * Returns the record that a JSON reply contains. Returns null if the reply contains no record. The reply is never
	 * logged, because it may contain the player's identity.
	 */
	static ReadReply<Reply extends object>(name: string, text: unknown): Partial<Reply> | null {
		try {
			const reply = JSON.parse(String(text));
			return typeof reply === "object" ? reply : null;
		} catch {
			engine.platform.console.error(`原生SDK回复<${name}>不是JSON`);
			return null;
		}
	}
}
