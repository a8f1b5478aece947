/*
 * Runs each request through `fetch` and turns the outcome into a callback: `complete` for an
 * answer with any HTTP status, `timeout` or `error` if none arrives in full.
 */
import type { HttpCallbacks, HttpClient, HttpRequest } from "../Platform/HttpClient";

/** Sends real HTTP requests. The answers take real time, even if a test controls the engine's clock. */
export class NodeHttp implements HttpClient {
	send(request: HttpRequest, callbacks: HttpCallbacks): () => void {
		const canceller = new AbortController();
		this.run(request, canceller.signal, callbacks);
		return () => canceller.abort();
	}

	private async run(request: HttpRequest, cancelled: AbortSignal, callbacks: HttpCallbacks): Promise<void> {
		const { address, method, headers, body, timeout } = request;
		const signal = timeout > 0 ? AbortSignal.any([cancelled, AbortSignal.timeout(timeout)]) : cancelled;
		let status: number;
		let text: string;
		try {
			const answer = await fetch(address, { method, headers, body, signal });
			status = answer.status;
			text = await answer.text();
		} catch (error) {
			// Comes first because cancelling also aborts the joined `signal`, so the next check
			// would report a timeout.
			if (cancelled.aborted) return;
			if (signal.aborted) callbacks.timeout();
			else callbacks.error(`no answer from ${address}: ${(error as Error).cause ?? error}`);
			return;
		}
		// Stays outside the `try`, so that an exception in `complete` is not reported as a missing
		// answer.
		callbacks.complete(status, text);
	}
}
