/*
 * Opens web sockets and forwards their events to the callbacks. The constructor accepts another
 * socket class in place of the browser's.
 */
import type { Socket, SocketCallbacks, SocketClient } from "../Platform/SocketClient";

/**
 * The order must match the numbers of `readyState`: 1 gives "open".
 */
const STATES = ["connecting", "open", "closing", "closed"] as const;

export class BrowserSockets implements SocketClient {
	constructor(private readonly type = WebSocket) {}

	connect(address: string, callbacks: SocketCallbacks): Socket {
		const socket = new this.type(address);
		socket.onopen = () => callbacks.open();
		socket.onmessage = ({ data }) => callbacks.message(data);
		socket.onerror = () => callbacks.error(`the connection to ${address} failed`);
		socket.onclose = ({ code, reason }) => callbacks.close(code, reason);
		return {
			// A getter, so that each read returns the current state.
			get state() {
				return STATES[socket.readyState];
			},
			send: (text) => socket.send(text),
			close: () => socket.close(),
		};
	}
}
