/*
 * Turns the outcome of one request into a single value for the waiting promise. Failures,
 * time-outs and unreadable answers are logged and end as null, so the promise is never rejected
 * from here.
 */
import type { HttpCallbacks } from "@/Engine/Platform/HttpClient";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";

/** Handles the result of one request. Only the first result counts. Later results are only logged. */
export class BFW_HttpRequestInfo implements HttpCallbacks {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.HttpConfig)
	static Debug: BFW_Debug;

	constructor(
		readonly Url: string,
		private readonly mResolve: (reply: unknown) => void,
	) {}

	complete(status: number, text: string): void {
		if (status === 0 || status >= 400) {
			this.error();
			return;
		}
		BFW_HttpRequestInfo.Debug.Log(`服务端返回: \r\n ${text}`);
		// `&&` passes an empty text on as "", because `JSON.parse` would throw on it and log an
		// error.
		this.mResolve(text && this.parse(text));
	}

	error(): void {
		this.fail(`网络请求错误: ${this.Url}`);
	}

	timeout(): void {
		this.fail(`网络请求超时: ${this.Url}`);
	}

	private parse(text: string): unknown {
		try {
			return JSON.parse(text);
		} catch {
			BFW_HttpRequestInfo.Debug.Error("解析服务端错误");
			return null;
		}
	}

	private fail(message: string): void {
		BFW_HttpRequestInfo.Debug.Error(message);
		this.mResolve(null);
	}
}
