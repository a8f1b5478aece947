import type { HttpRequest } from "@/Engine/Platform/HttpClient";

/** What to ask of a server, and how. */
export class BFW_HttpSetting {
	responseType?: HttpRequest["responseType"];
	/** Milliseconds; 0 waits for ever. */
	timeOut = 0;
	contentType?: string;
	/** Shows the server who asks. */
	token?: string;
	/** Further headers, sent in this order. */
	header?: Record<string, string>;

	constructor(
		public method: "GET" | "POST",
		public url: string,
		/** GET puts it behind the address, POST sends it as JSON. */
		public param?: object | string | number,
	) {}
}
