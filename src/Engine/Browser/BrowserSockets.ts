import type { Socket, SocketClient, SocketNotices } from "../Platform/SocketClient";

const STATES = ["connecting", "open", "closing", "closed"] as const;

export class BrowserSockets implements SocketClient {
	constructor(private readonly type = WebSocket) {}

	connect(address: string, notices: SocketNotices): Socket {
		const socket = new this.type(address);
		socket.onopen = () => notices.open();
		socket.onmessage = ({ data }) => notices.message(data);
		socket.onerror = () => notices.error(`the connection to ${address} failed`);
		socket.onclose = ({ code, reason }) => notices.close(code, reason);
		return {
			get state() {
				return STATES[socket.readyState];
			},
			send: (text) => socket.send(text),
			close: () => socket.close(),
		};
	}
}
