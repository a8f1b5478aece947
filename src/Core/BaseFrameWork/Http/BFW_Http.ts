import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_HttpRequestInfo } from "./BFW_HttpRequestInfo";
import type { BFW_HttpSetting } from "./BFW_HttpSetting";

/** Sends requests to servers that answer in JSON. */
export class BFW_Http {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.HttpConfig)
	static Debug: BFW_Debug;

	/** Sends the request and returns the parsed answer. Returns null after any error, and "" if the answer is empty. */
	async Request<T>(setting: BFW_HttpSetting): Promise<T | null> {
		try {
			return await this.send(setting);
		} catch (error) {
			// For example, `encodeURI` throws if a text was cut off in the middle of an emoji.
			BFW_Http.Debug.Error(`网络请求错误: ${setting.url}`, error);
			return null;
		}
	}

	private send<T>(setting: BFW_HttpSetting): Promise<T | null> {
		const { method, param, timeOut, responseType } = setting;
		const address = encodeURI(setting.url);
		const query = method === "GET" && param !== undefined ? `?${asQuery(param)}` : "";
		const body = method === "POST" ? JSON.stringify(param) : undefined;
		BFW_Http.Debug.Log(`客户端请求: \r\n ${address} \r\n ${query}`);

		return new Promise((resolve) => {
			const info = new BFW_HttpRequestInfo(address + query, (reply) => resolve(reply as T | null));
			const request = { method, address: info.Url, headers: headersOf(setting), body, timeout: timeOut, responseType };
			engine.platform.http.send(request, info);
		});
	}
}

function asQuery(param: object | string | number): string {
	if (typeof param !== "object") return String(param);
	return Object.entries(param)
		.map((pair) => pair.map(encodeURIComponent).join("="))
		.join("&");
}

function headersOf({ contentType, token, header = {} }: BFW_HttpSetting): [name: string, value: string][] {
	const headers = Object.entries(header);
	if (token) headers.unshift(["Authorization", `Bearer ${token}`]);
	if (contentType) headers.unshift(["Content-type", contentType]);
	return headers;
}
