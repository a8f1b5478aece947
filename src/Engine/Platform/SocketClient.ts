export interface SocketNotices {
	open(): void;
	/** A text, unless the other side sends what it should not. */
	message(frame: unknown): void;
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
