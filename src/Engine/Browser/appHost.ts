import type { EventBus } from "../EventBus";
import type { NativeHost } from "../Platform/NativeHost";

declare global {
	/** Connection to the app that contains the page, set by the app. Undefined if there is no app. */
	var NativeBridge: NativeHost | undefined;
	/** Function that the app calls to send a reply. `name` is the name of the event that the game gets. */
	var onNativeReply: ((name: string, text?: string) => void) | undefined;
}

/** Calls methods of the app that contains the page. Throws if there is no app. */
export const appHost: NativeHost = {
	call(className, method, ...args) {
		const { NativeBridge } = globalThis;
		if (!NativeBridge)
			throw new Error(`${className}.${method} cannot be called, because this page is not inside an app`);
		return NativeBridge.call(className, method, ...args);
	},
};

/** Emits each reply of the app as an event on `nativeEvents`. */
export function listenToApp(nativeEvents: EventBus): void {
	globalThis.onNativeReply = (name, text) => nativeEvents.emit(name, text);
}
