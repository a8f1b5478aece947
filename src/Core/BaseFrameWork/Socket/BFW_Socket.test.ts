/*
 * Runs a `BFW_Socket` against a real WebSocket server on the local machine. Each test gets a new
 * server and client: the server keeps what it receives in `received`, and the test answers by hand
 * with `sendToClient`. Network traffic takes real time, so the tests poll for it with
 * `vi.waitFor`. Listeners are called only when a test advances a frame with `run.step()`.
 */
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
let receivedNews: unknown[];

beforeEach(async () => {
	run = new HeadlessRun();
	// Port 0 lets the operating system choose a free port, so the number is known only after the
	// "listening" event.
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
	receivedNews = [];
});

afterEach(() => {
	client.OnDispose();
	server.close();
});

const listen = () => client.Register("news", (data) => receivedNews.push(data));
const clientIsOpen = () => vi.waitFor(() => expect(client.IsConnecting).toBe(true));
const serverHasReceived = (count: number) => vi.waitFor(() => expect(received).toHaveLength(count));
const sendToClient = (msgId: string, data: unknown) => peers.at(-1)?.send(JSON.stringify({ msgId, data }));
/**
 * Waits until the client has received all earlier messages.
 * Messages keep their order, so the reply to a new request arrives last.
 */
const earlierMessagesHaveArrived = async () => {
	const reply = client.Request("last");
	await vi.waitFor(() => expect(received.at(-1)?.msgId).toBe("last"));
	// The data goes back with its `GLOBAL_SOCKET_ID`. Without that number the client would treat
	// the message as news for listeners, and `reply` would stay open.
	sendToClient("last", received.at(-1)?.data);
	await reply;
};

test("messages sent before the connection is open arrive first and in their order", async () => {
	// Without a connection the message is refused, not queued, so "lost" must not reach the server
	// later.
	expect(client.Send("lost")).toBe(false);
	expect(client.Connect("no address", port)).toBe(false);
	// The second call finds the first attempt still connecting and returns false before it closes
	// anything.
	expect([client.Connect(HOST, port), client.Connect(HOST, port)]).toEqual([true, false]);
	client.Send("first", 1);
	client.Send("second", 2);
	await clientIsOpen();
	client.Send("third", 3);
	await serverHasReceived(3);
	expect(received.map(({ msgId, data }) => `${msgId} ${data}`)).toEqual(["first 1", "second 2", "third 3"]);
});

test("each request gets its own reply, in any order of the replies, and listeners receive no replies", async () => {
	client.Connect(HOST, port);
	listen();
	const replies = [client.Request("news", { of: "today" }), client.Request("news")];
	await serverHasReceived(2);
	const [today, other] = received.map(({ data }) => data);
	expect(other.GLOBAL_SOCKET_ID).toBe(today.GLOBAL_SOCKET_ID + 1);
	// The replies go out in reverse order. Both requests and the listener use the id "news", so
	// only the request number tells them apart.
	sendToClient("news", { ...other, text: "other" });
	sendToClient("news", { ...today, text: "sunny" });
	expect(await Promise.all(replies)).toEqual([{ of: "today", text: "sunny" }, { text: "other" }]);
	// Listeners would be called in the next frame, so the empty list proves nothing before this
	// step.
	await run.step();
	expect(receivedNews).toEqual([]);
});

test("listeners receive the last message of their id in the next frame; invalid data is ignored", async () => {
	client.Connect(HOST, port);
	listen();
	await clientIsOpen();
	// All four frames decode to an empty message id: two are not valid JSON, and `null` and `7`
	// have no `msgId`.
	for (const frame of ["{", "null", "7", Buffer.from("{")]) peers[0].send(frame);
	for (const text of ["old", "new"]) sendToClient("news", text);
	await earlierMessagesHaveArrived();
	expect(receivedNews).toEqual([]);
	await run.step();
	expect(receivedNews).toEqual(["new"]);
});

describe("a connection that is closed", () => {
	test("resolves its open requests with null and removes its listeners; a new connection works", async () => {
		client.Connect(HOST, port);
		listen();
		const reply = client.Request("slow");
		await serverHasReceived(1);
		peers[0].close();
		expect(await reply).toBeNull();
		expect(await client.Request("no connection")).toBeNull();

		client.Connect(HOST, port);
		client.Register("news", (data) => receivedNews.push(`again ${data}`));
		await clientIsOpen();
		sendToClient("news", "hello");
		await earlierMessagesHaveArrived();
		await run.step();
		expect(receivedNews).toEqual(["again hello"]);
	});

	test("after it was replaced does not affect the new connection", async () => {
		client.Connect(HOST, port);
		await clientIsOpen();
		const reply = client.Request("slow");
		client.Connect(HOST, port);
		// The old connection reports its closing only after this line. If the client took that
		// event for the new connection, it would remove this listener.
		listen();
		expect(await reply).toBeNull();
		await vi.waitFor(() => expect(server.clients.size).toBe(1));
		await clientIsOpen();
		sendToClient("news", "hello");
		await earlierMessagesHaveArrived();
		await run.step();
		expect(receivedNews).toEqual(["hello"]);
	});

	test("before it was open logs an error", async () => {
		// Nothing listens on the port any more, so the attempt fails while the request still waits
		// in the queue.
		server.close();
		client.Connect(HOST, port);
		expect(await client.Request("anyone")).toBeNull();
		expect(run.console.texts("error")).toEqual([expect.stringContaining("Socket连接发生错误: ")]);
	});
});
