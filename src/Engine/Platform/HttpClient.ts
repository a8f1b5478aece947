export interface HttpRequest {
	method: string;
	address: string;
	/** In the order in which they are sent. */
	headers: [name: string, value: string][];
	body?: string;
	/** Milliseconds; 0 waits for ever. */
	timeout: number;
	responseType?: "text" | "json";
}

/** What a request tells while it runs. A completion with status 0 may follow an error: the first notice counts. */
export interface HttpNotices {
	/** Status 0 means that no answer came. */
	complete(status: number, text: string): void;
	error(message: string): void;
	timeout(): void;
	progress?(loaded: number, total: number): void;
}

export interface HttpClient {
	/** The answer breaks the request off without a notice. */
	send(request: HttpRequest, notices: HttpNotices): () => void;
}
