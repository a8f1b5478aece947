import { createServer, type Server, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_Http } from "./BFW_Http";
import { BFW_HttpSetting } from "./BFW_HttpSetting";

let run: HeadlessRun;
let server: Server;
let address: string;
let answer: (response: ServerResponse) => void;
let asked: { line: string; body: string; headers: Record<string, unknown> };

beforeEach(async () => {
	run = new HeadlessRun();
	server = createServer(async (request, response) => {
		const body = (await request.toArray()).join("");
		asked = { line: `${request.method} ${request.url}`, body, headers: request.headers };
		answer(response);
	});
	await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
	address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterEach(() => {
	server.closeAllConnections();
	server.close();
});

describe("what the server sees", () => {
	test.each([
		{ method: "GET", path: "/钟", param: { a: 1, b: "2&c" }, line: "GET /%E9%92%9F?a=1&b=2%26c", body: "" },
		{ method: "GET", path: "/time", param: "x", line: "GET /time?x", body: "" },
		{ method: "POST", path: "/save", param: { gold: [1] }, line: "POST /save", body: '{"gold":[1]}' },
		{ method: "POST", path: "/save", param: undefined, line: "POST /save", body: "" },
	] as const)("$method $path with $param", async ({ method, path, param, line, body }) => {
		answer = (response) => response.end("{}");
		expect(await new BFW_Http().Request(new BFW_HttpSetting(method, address + path, param))).toEqual({});
		expect(asked).toMatchObject({ line, body });
	});

	test("the token goes to the server and to nobody else", async () => {
		answer = (response) => response.end("{}");
		const setting = new BFW_HttpSetting("POST", address);
		Object.assign(setting, { token: "secret", contentType: "application/json", header: { "X-Town": "1" } });
		await new BFW_Http().Request(setting);
		const headers = { authorization: "Bearer secret", "content-type": "application/json", "x-town": "1" };
		expect(asked.headers).toMatchObject(headers);
		expect(run.console.texts().join()).not.toContain("secret");
	});
});

describe("what the caller gets", () => {
	test.each<[why: string, error: string, typeof answer]>([
		["a reply that is no JSON", "解析服务端错误", (response) => response.end("<html>")],
		["a server error", "网络请求错误: ", (response) => response.writeHead(500).end("{}")],
		["a reply that breaks off", "网络请求错误: ", breakOff],
		["no reply in time", "网络请求超时: ", () => {}],
		["nobody there", "网络请求错误: ", () => {}],
	])("nothing, and a line in the log, for %s", async (why, error, reply) => {
		answer = reply;
		if (why === "nobody there") server.close();
		const setting = new BFW_HttpSetting("GET", address);
		if (why === "no reply in time") setting.timeOut = 100;
		expect(await new BFW_Http().Request(setting)).toBeNull();
		expect(run.console.texts("error")).toEqual([expect.stringContaining(error)]);
	});

	test("nothing for a name that was cut off within an emoji", async () => {
		const setting = new BFW_HttpSetting("GET", address, { name: "灯🏮".slice(0, 2) });
		expect(await new BFW_Http().Request(setting)).toBeNull();
	});

	test("an empty text for an empty reply", async () => {
		answer = (response) => response.end();
		expect(await new BFW_Http().Request(new BFW_HttpSetting("GET", address))).toBe("");
	});
});

function breakOff(response: ServerResponse): void {
	response.writeHead(200, { "Content-Length": 100 }).write('{"gold":', () => response.destroy());
}
