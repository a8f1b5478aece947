import type { HttpRequest } from "@/Engine/Platform/HttpClient";
import { engine } from "@/Engine/Running";
import { LaunchSetting } from "@/mains/Scripts/LaunchSetting";
import type { RS_Report } from "./ReportRequests";

const FORM = "application/x-www-form-urlencoded";
const POST_TIME_OUT = 2000;
const GET_TIME_OUT = 3000;

/** Connection to the developer's report server. The log must not contain tokens or account data. */
export class ReportServer {
	/**
	 * Address of the report server, such as "https://report.example/Api/". Empty if the build does not contain an
	 * address.
	 */
	get Url(): string {
		const { VITE_REPORT_SERVER, VITE_REPORT_TEST_SERVER } = import.meta.env;
		return (LaunchSetting.Instance.IsOnline ? VITE_REPORT_SERVER : VITE_REPORT_TEST_SERVER) ?? "";
	}

	/** Sends a request. Returns the reply, or null if the request was not successful. Never rejects. */
	HttpPost<Reply extends RS_Report>(path: string, body?: object | null, token?: string): Promise<Reply | null> {
		const { console, http } = engine.platform;
		const address = this.Url + path;
		console.log("HttpPost post:", address);
		if (!hasServer(address)) {
			console.error("HttpPost error:数据加密失败", address);
			return Promise.resolve(null);
		}
		const headers: HttpRequest["headers"] = [token ? ["Authorization", `Bearer ${token}`] : ["Content-Type", FORM]];
		const request = { method: "POST", address, headers, body: body ? JSON.stringify(body) : undefined };
		const fail = (reason: string) => {
			console.error(`HttpPost.${reason}:%s`, address);
			return null;
		};
		const reply = new Promise<Reply | null>((resolve) => {
			http.send(
				{ ...request, timeout: POST_TIME_OUT },
				{
					complete: (status, text) => resolve(isSuccess(status) ? readReply<Reply>(address, text) : null),
					error: () => resolve(fail("error")),
					timeout: () => resolve(fail("timeout")),
				},
			);
		});
		return reply.catch(() => fail("error"));
	}

	/** Sends a request and returns the text of the answer. Rejects if the request fails. */
	HttpGet(path: string, params?: object): Promise<string> {
		const { console, http } = engine.platform;
		const address = this.Url + path + (params ? `?${this.parseParams(params)}` : "");
		console.log("HttpGet:", this.Url + path);
		return new Promise((resolve, reject) => {
			const fail = () => {
				console.error("HttpRequest.error:%s", this.Url + path);
				reject(new Error("网络请求错误,请重试-2"));
			};
			http.send(
				{ method: "GET", address, headers: [], timeout: GET_TIME_OUT },
				{
					complete: (status, text) => (isSuccess(status) ? resolve(text) : fail()),
					error: fail,
					timeout: fail,
				},
			);
		});
	}

	/** Returns the parameters in the form "a=1&b=2", sorted by name. */
	parseParams(params: object): string {
		try {
			return Object.entries(params)
				.map(([name, value]) => [encodeURIComponent(name), encodeURIComponent(asText(value))])
				.sort(([a], [b]) => (a < b ? -1 : 1))
				.map((pair) => pair.join("="))
				.join("&");
		} catch {
			return "";
		}
	}
}

/** Returns whether the address contains a server, and not only a path. */
function hasServer(address: string): boolean {
	return /^https?:/.test(address);
}

function isSuccess(status: number): boolean {
	return status >= 200 && status < 400;
}

function asText(value: unknown): string {
	return typeof value === "object" ? JSON.stringify(value) : String(value);
}

function readReply<Reply extends RS_Report>(address: string, text: string): Reply | null {
	const { console } = engine.platform;
	let reply: Reply | null;
	try {
		reply = JSON.parse(text);
	} catch {
		return null;
	}
	if (reply?.code === 200 && reply.msg === "success") {
		console.log("HttpPost info:", address);
		return reply;
	}
	console.error("HttpPost error:", address, reply?.code, reply?.msg);
	return null;
}
