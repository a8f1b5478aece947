export interface SocketNotices {
	open(): void;
	message(text: string): void;
	error(message: string): void;
	close(code: number, reason: string): void;
}

export interface Socket {
	readonly state: "connecting" | "open" | "closing" | "closed";
	send(text: string): void;
	close(): void;
}

/** Opens connections that carry text frames. */
export interface SocketClient {
	connect(address: string, notices: SocketNotices): Socket;
}
