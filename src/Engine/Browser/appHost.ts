import type { EventBus } from "../EventBus";
import type { NativeHost } from "../Platform/NativeHost";

declare global {
	/** An app around the page puts it there before the game loads. */
	var NativeBridge: NativeHost | undefined;
	/** By this the app answers: the event's name and one text. */
	var onNativeReply: ((name: string, text?: string) => void) | undefined;
}

/** The app around the page, if there is one. */
export const appHost: NativeHost = {
	call(className, method, ...args) {
		const { NativeBridge } = globalThis;
		if (!NativeBridge) throw new Error(`there is no host app around this page to call ${className}.${method}`);
		return NativeBridge.call(className, method, ...args);
	},
};

/** Lets the app's answers in. */
export function listenToApp(nativeEvents: EventBus): void {
	globalThis.onNativeReply = (name, text) => nativeEvents.emit(name, text);
}
