/*
 * Sends real requests from `BFW_Http` to a local Node server and checks both ends. A test first
 * sets `respond`, then calls `Request`. The server reads the whole body, stores the request in
 * `received` and only then replies, so `received` is complete once a reply has arrived.
 */
import { createServer, type Server, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_Http } from "./BFW_Http";
import { BFW_HttpSetting } from "./BFW_HttpSetting";

let run: HeadlessRun;
let server: Server;
let address: string;
let respond: (response: ServerResponse) => void;
let received: { line: string; body: string; headers: Record<string, unknown> };

beforeEach(async () => {
	run = new HeadlessRun();
	server = createServer(async (request, response) => {
		const body = (await request.toArray()).join("");
		received = { line: `${request.method} ${request.url}`, body, headers: request.headers };
		respond(response);
	});
	// Port 0 lets the system pick a free port, so the address is known only after the server
	// listens.
	await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
	address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterEach(() => {
	// A test without a reply leaves its connection open, and `close` alone would not end it.
	server.closeAllConnections();
	server.close();
});

describe("the server receives", () => {
	// The "&" inside a value must arrive as %26, otherwise the server would see a further
	// parameter "c". A text parameter is appended to the path unchanged.
	test.each([
		{ method: "GET", path: "/钟", param: { a: 1, b: "2&c" }, line: "GET /%E9%92%9F?a=1&b=2%26c", body: "" },
		{ method: "GET", path: "/time", param: "x", line: "GET /time?x", body: "" },
		{ method: "POST", path: "/save", param: { gold: [1] }, line: "POST /save", body: '{"gold":[1]}' },
		{ method: "POST", path: "/save", param: undefined, line: "POST /save", body: "" },
	] as const)("$line with the body $body if the parameter is $param", async ({ method, path, param, line, body }) => {
		respond = (response) => response.end("{}");
		expect(await new BFW_Http().Request(new BFW_HttpSetting(method, address + path, param))).toEqual({});
		expect(received).toMatchObject({ line, body });
	});

	test("the access token is sent to the server and never logged", async () => {
		respond = (response) => response.end("{}");
		const setting = new BFW_HttpSetting("POST", address);
		Object.assign(setting, { token: "secret", contentType: "application/json", header: { "X-Town": "1" } });
		await new BFW_Http().Request(setting);
		// Node reports the names of received headers in lower case, so "X-Town" is expected as
		// "x-town".
		const headers = { authorization: "Bearer secret", "content-type": "application/json", "x-town": "1" };
		expect(received.headers).toMatchObject(headers);
		expect(run.console.texts().join()).not.toContain("secret");
	});
});

describe("the caller receives", () => {
	test.each<[why: string, error: string, typeof respond]>([
		["a reply that is not JSON", "解析服务端错误", (response) => response.end("<html>")],
		["a server error", "网络请求错误: ", (response) => response.writeHead(500).end("{}")],
		["a reply that ends too early", "网络请求错误: ", sendHalfReply],
		["no reply in time", "网络请求超时: ", () => {}],
		["an unreachable server", "网络请求错误: ", () => {}],
	])("null for %s, and the error is logged", async (why, error, reply) => {
		respond = reply;
		// The port was valid until now, so the request goes to an address where nothing listens
		// any more.
		if (why === "an unreachable server") server.close();
		const setting = new BFW_HttpSetting("GET", address);
		if (why === "no reply in time") setting.timeOut = 100;
		expect(await new BFW_Http().Request(setting)).toBeNull();
		expect(run.console.texts("error")).toEqual([expect.stringContaining(error)]);
	});

	test("null for a parameter that ends in the middle of an emoji", async () => {
		// The emoji takes two UTF-16 units and the slice keeps only the first. Such a half cannot
		// be encoded as UTF-8, and the caller must get null instead of a rejected promise.
		const setting = new BFW_HttpSetting("GET", address, { name: "灯🏮".slice(0, 2) });
		expect(await new BFW_Http().Request(setting)).toBeNull();
	});

	// An empty text keeps a successful reply without content distinct from null, which stands for
	// a failure.
	test("an empty text for an empty reply", async () => {
		respond = (response) => response.end();
		expect(await new BFW_Http().Request(new BFW_HttpSetting("GET", address))).toBe("");
	});
});

/**
 * Announces 100 bytes but sends 8. The connection is cut in the callback of `write`, after the
 * first part has been handed over, so the failure comes in the middle of a reply with status 200.
 */
function sendHalfReply(response: ServerResponse): void {
	response.writeHead(200, { "Content-Length": 100 }).write('{"gold":', () => response.destroy());
}
