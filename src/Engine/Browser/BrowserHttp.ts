import type { HttpClient, HttpNotices, HttpRequest } from "../Platform/HttpClient";

export class BrowserHttp implements HttpClient {
	send({ method, address, headers, body, timeout }: HttpRequest, notices: HttpNotices): () => void {
		const request = new XMLHttpRequest();
		try {
			request.open(method, address);
			for (const [name, value] of headers) request.setRequestHeader(name, value);
		} catch (error) {
			const handle = setTimeout(() => notices.error((error as Error).message));
			return () => clearTimeout(handle);
		}
		request.timeout = timeout;
		request.onload = () => notices.complete(request.status, request.responseText);
		request.onerror = () => notices.error(`no answer from ${address}`);
		request.ontimeout = () => notices.timeout();
		request.onprogress = ({ loaded, total }) => notices.progress?.(loaded, total);
		request.send(body);
		return () => request.abort();
	}
}
