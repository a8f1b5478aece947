import { engine } from "@/Engine/Running";

/** The names by which the host app answers. The game passes them along with its calls. */
export enum NativeToTessenEvent {
	eInit = "Init",
	eCheckRealName = "CheckRealName",
	eLogin = "Login",
	eExitGame = "ExitGame",
}

/** Every call to the host app goes through here. */
export class NativeHelper {
	/** Native builds always have it. */
	static HasBridge(): boolean {
		return true;
	}

	/** Gives what the host's method gives. Throws when there is no such method, or no host. */
	static BridgeCallStaticMethod(className: string, method: string, ...args: unknown[]): unknown {
		return engine.platform.host.call(className, method, ...args);
	}

	/** Asks, and waits for the reply by that name, however long it takes. Rejects when the question itself fails. */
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

	/** The record in a reply, if it is one. The log doesn't see the reply: it may tell who the player is. */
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
