import type { HttpRequest } from "@/Engine/Platform/HttpClient";

/** Describes one request to a server. */
export class BFW_HttpSetting {
	responseType?: HttpRequest["responseType"];
	/** Time limit in milliseconds. 0 means no limit. */
	timeOut = 0;
	contentType?: string;
	/** Access token that identifies the sender, sent in the header `Authorization`. */
	token?: string;
	/** Values of additional headers by header name. */
	header?: Record<string, string>;

	constructor(
		public method: "GET" | "POST",
		public url: string,
		/** Data of the request. GET appends the data to the address, POST sends the data as JSON. */
		public param?: object | string | number,
	) {}
}
