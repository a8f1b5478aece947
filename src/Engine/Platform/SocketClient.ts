export interface SocketCallbacks {
	open(): void;
	/** Called for each message. `frame` is a string, unless the server sends binary data. */
	message(frame: unknown): void;
	error(message: string): void;
	close(code: number, reason: string): void;
}

export interface Socket {
	readonly state: "connecting" | "open" | "closing" | "closed";
	send(text: string): void;
	close(): void;
}

/** Opens WebSocket connections that exchange text messages. */
export interface SocketClient {
	connect(address: string, callbacks: SocketCallbacks): Socket;
}
