import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { type WebSocket, WebSocketServer } from "ws";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_Socket } from "./BFW_Socket";

const HOST = "ws://127.0.0.1";

let run: HeadlessRun;
let server: WebSocketServer;
let port: number;
/** Server sides of the connections. The newest connection is the last. */
let peers: WebSocket[];
let received: { msgId: string; data: { GLOBAL_SOCKET_ID: number } }[];
let client: BFW_Socket;
let heard: unknown[];

beforeEach(async () => {
	run = new HeadlessRun();
	server = new WebSocketServer({ host: "127.0.0.1", port: 0 });
	peers = [];
	received = [];
	server.on("connection", (peer) => {
		peers.push(peer);
		peer.on("message", (text) => received.push(JSON.parse(String(text))));
	});
	await new Promise((resolve) => server.once("listening", resolve));
	port = (server.address() as AddressInfo).port;
	client = new BFW_Socket();
	client.OnInit();
	heard = [];
});

afterEach(() => {
	client.OnDispose();
	server.close();
});

const hear = () => client.Register("news", (data) => heard.push(data));
const opened = () => vi.waitFor(() => expect(client.IsConnecting).toBe(true));
const arrived = (count: number) => vi.waitFor(() => expect(received).toHaveLength(count));
const say = (msgId: string, data: unknown) => peers.at(-1)?.send(JSON.stringify({ msgId, data }));
/**
 * Waits until the client has received all earlier messages.
 * Messages keep their order, so the reply to a new request arrives last.
 */
const settled = async () => {
	const reply = client.Request("last");
	await vi.waitFor(() => expect(received.at(-1)?.msgId).toBe("last"));
	say("last", received.at(-1)?.data);
	await reply;
};

test("what is sent before the connection is open goes first, in its order", async () => {
	expect(client.Send("lost")).toBe(false);
	expect(client.Connect("no address", port)).toBe(false);
	expect([client.Connect(HOST, port), client.Connect(HOST, port)]).toEqual([true, false]);
	client.Send("first", 1);
	client.Send("second", 2);
	await opened();
	client.Send("third", 3);
	await arrived(3);
	expect(received.map(({ msgId, data }) => `${msgId} ${data}`)).toEqual(["first 1", "second 2", "third 3"]);
});

test("each request gets its own reply, in whatever order they come, and no listener hears it", async () => {
	client.Connect(HOST, port);
	hear();
	const replies = [client.Request("news", { of: "today" }), client.Request("news")];
	await arrived(2);
	const [today, other] = received.map(({ data }) => data);
	expect(other.GLOBAL_SOCKET_ID).toBe(today.GLOBAL_SOCKET_ID + 1);
	say("news", { ...other, text: "other" });
	say("news", { ...today, text: "sunny" });
	expect(await Promise.all(replies)).toEqual([{ of: "today", text: "sunny" }, { text: "other" }]);
	await run.step();
	expect(heard).toEqual([]);
});

test("listeners hear the last message of their id in the next frame; what is no message does no harm", async () => {
	client.Connect(HOST, port);
	hear();
	await opened();
	for (const frame of ["{", "null", "7", Buffer.from("{")]) peers[0].send(frame);
	for (const text of ["old", "new"]) say("news", text);
	await settled();
	expect(heard).toEqual([]);
	await run.step();
	expect(heard).toEqual(["new"]);
});

describe("a connection that ends", () => {
	test("leaves nobody waiting; the next one begins afresh", async () => {
		client.Connect(HOST, port);
		hear();
		const reply = client.Request("slow");
		await arrived(1);
		peers[0].close();
		expect(await reply).toBeNull();
		expect(await client.Request("nobody there")).toBeNull();

		client.Connect(HOST, port);
		client.Register("news", (data) => heard.push(`again ${data}`));
		await opened();
		say("news", "hello");
		await settled();
		await run.step();
		expect(heard).toEqual(["again hello"]);
	});

	test("late does not touch the one that took its place", async () => {
		client.Connect(HOST, port);
		await opened();
		const reply = client.Request("slow");
		client.Connect(HOST, port);
		hear();
		expect(await reply).toBeNull();
		await vi.waitFor(() => expect(server.clients.size).toBe(1));
		await opened();
		say("news", "hello");
		await settled();
		await run.step();
		expect(heard).toEqual(["hello"]);
	});

	test("before it began says so", async () => {
		server.close();
		client.Connect(HOST, port);
		expect(await client.Request("anyone")).toBeNull();
		expect(run.console.texts("error")).toEqual([expect.stringContaining("Socket连接发生错误: ")]);
	});
});
