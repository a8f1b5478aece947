export interface HttpRequest {
	method: string;
	address: string;
	/** Headers in the order in which they are sent. */
	headers: [name: string, value: string][];
	body?: string;
	/** Time limit for the answer, in milliseconds. 0 means no limit. */
	timeout: number;
	responseType?: "text" | "json";
}

/**
 * Callbacks for the progress and the result of a request. After `error`, some platforms also call `complete` with
 * status 0, so only the first result counts.
 */
export interface HttpCallbacks {
	/** Called when the request has ended. Status 0 means that there was no answer. */
	complete(status: number, text: string): void;
	error(message: string): void;
	timeout(): void;
	progress?(loaded: number, total: number): void;
}

export interface HttpClient {
	/** Sends a request. Returns a function that cancels the request without calling any callback. */
	send(request: HttpRequest, callbacks: HttpCallbacks): () => void;
}
