import type { HttpClient, HttpNotices, HttpRequest } from "../Platform/HttpClient";

/** Sends real HTTP requests. The answers take real time, even if a test controls the engine's clock. */
export class NodeHttp implements HttpClient {
	send(request: HttpRequest, notices: HttpNotices): () => void {
		const breakingOff = new AbortController();
		this.run(request, breakingOff.signal, notices);
		return () => breakingOff.abort();
	}

	private async run(request: HttpRequest, brokenOff: AbortSignal, notices: HttpNotices): Promise<void> {
		const { address, method, headers, body, timeout } = request;
		const signal = timeout > 0 ? AbortSignal.any([brokenOff, AbortSignal.timeout(timeout)]) : brokenOff;
		let status: number;
		let text: string;
		try {
			const answer = await fetch(address, { method, headers, body, signal });
			status = answer.status;
			text = await answer.text();
		} catch (error) {
			if (brokenOff.aborted) return;
			if (signal.aborted) notices.timeout();
			else notices.error(`no answer from ${address}: ${(error as Error).cause ?? error}`);
			return;
		}
		notices.complete(status, text);
	}
}
