export interface HttpRequest {
	method: string;
	address: string;
	headers: [name: string, value: string][];
	body?: string;
	/** Time limit for the answer, in milliseconds. 0 means no limit. */
	timeout: number;
	responseType?: "text" | "json";
}

/** Callbacks for the progress and the result of a request. */
export interface HttpCallbacks {
	/** Called when the whole answer has arrived. `status` is the HTTP status code, such as 200 or 404. */
	complete(status: number, text: string): void;
	error(message: string): void;
	timeout(): void;
	progress?(loaded: number, total: number): void;
}

export interface HttpClient {
	/** Sends a request. Returns a function that cancels the request. After a cancellation, no callback is called. */
	send(request: HttpRequest, callbacks: HttpCallbacks): () => void;
}
