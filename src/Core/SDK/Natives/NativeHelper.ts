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

	/** Calls a static method of the host app and returns its result. Throws if the call is not possible. */
	static BridgeCallStaticMethod(className: string, method: string, ...args: unknown[]): unknown {
		return engine.platform.host.call(className, method, ...args);
	}

	/** Calls `ask` and returns the host app's reply, which arrives as the event `name`. Waits without a time limit. */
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
	 * Returns the object in a JSON reply, or null if there is none. Never log the reply: it may contain the player's
	 * identity.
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
