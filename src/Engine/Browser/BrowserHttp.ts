/*
 * Sends requests with `XMLHttpRequest` and reports their outcome through callbacks. The function
 * that `send` returns cancels the request.
 */
import type { HttpCallbacks, HttpClient, HttpRequest } from "../Platform/HttpClient";

export class BrowserHttp implements HttpClient {
	send({ method, address, headers, body, timeout }: HttpRequest, callbacks: HttpCallbacks): () => void {
		const request = new XMLHttpRequest();
		try {
			request.open(method, address);
			for (const [name, value] of headers) request.setRequestHeader(name, value);
		} catch (error) {
			// An invalid address or header throws immediately. The timer delays the report until
			// the caller has received the cancel function.
			const handle = setTimeout(() => callbacks.error((error as Error).message));
			return () => clearTimeout(handle);
		}
		request.timeout = timeout;
		// Also runs for statuses such as 404.
		request.onload = () => callbacks.complete(request.status, request.responseText);
		request.onerror = () => callbacks.error(`no answer from ${address}`);
		request.ontimeout = () => callbacks.timeout();
		request.onprogress = ({ loaded, total }) => callbacks.progress?.(loaded, total);
		request.send(body);
		return () => request.abort();
	}
}
