import type { Socket } from "@/Engine/Platform/SocketClient";
import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_Event } from "../Event/BFW_Event";
import type { EventCallback } from "../Event/BFW_ListenerHandler";
import { BFW_Protocol_Json } from "./BFW_Protocol_Json";
import { EnumProtocolType } from "./EnumProtocolType";

type MsgId = string | number;

/** Connection to a message server. Replies go to the request, other messages go to the listeners. */
export class BFW_Socket {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.SocketConfig)
	static Debug: BFW_Debug;

	/** Number of the latest request, counted over all instances of this class. */
	private static sId = 0;

	private readonly mEvent = new BFW_Event();
	private mWs: Socket | null = null;
	private mProtocol = new BFW_Protocol_Json();
	private mIsConnecting = false;
	/** Messages that will be sent as soon as the connection is open. */
	private mWaitMsgList: string[] = [];
	/** Callbacks for the replies, by message id and request number: "news|7". */
	private mRequestMsgDic = new Map<string, (reply: unknown) => void>();

	/** True while the connection is open. False while the connection is still being made. */
	get IsConnecting(): boolean {
		return this.mIsConnecting;
	}

	OnInit(): void {
		this.mEvent.OnInit();
	}

	OnDispose(): void {
		this.Close();
	}

	/**
	 * Opens a connection and closes the previous one.
	 * Returns false if the previous connection is still being made, or if the address is invalid.
	 */
	Connect(host: string, port: string | number, protocolType = EnumProtocolType.eJson): boolean {
		const address = `${host}:${port}`;
		if (this.mWs?.state === "connecting") {
			BFW_Socket.Debug.Warn(`重复连接地址: ${address}`);
			return false;
		}
		this.Close();
		this.cancelWaiting();

		// The previous connection may still report events. These events must not affect the new connection.
		const isCurrent = () => this.mWs === socket;
		let socket: Socket;
		try {
			socket = engine.platform.sockets.connect(address, {
				open: () => isCurrent() && this.OnOpen(),
				message: (frame) => isCurrent() && this.OnMessage(frame),
				close: () => isCurrent() && this.OnClose(),
				error: (message) => isCurrent() && this.OnError(message),
			});
		} catch (error) {
			this.OnError((error as Error).message);
			return false;
		}
		this.mWs = socket;
		this.mProtocol = this.InitProtocol(protocolType);
		return true;
	}

	/**
	 * Adds a listener for messages with this id. The listener is removed when the connection closes, but not when
	 * `Connect` replaces the connection.
	 */
	Register(msgId: MsgId, callback: EventCallback, target?: unknown): void {
		this.mEvent.On(msgId, callback, target);
	}

	Unregister(msgId: MsgId, callback: EventCallback, target?: unknown): void {
		this.mEvent.Off(msgId, callback, target);
	}

	/** Sends the message as soon as the connection is open. Returns false if there is no connection. */
	Send(msgId: MsgId, data?: unknown): boolean {
		const { mWs } = this;
		if (mWs?.state !== "connecting" && mWs?.state !== "open") return false;

		const message = this.mProtocol.encode(msgId, data);
		if (mWs.state === "connecting") this.mWaitMsgList.push(message);
		else mWs.send(message);
		return true;
	}

	/** Sends a request and returns the data of the reply. Returns null if the connection is missing or closes. */
	Request(msgId: MsgId, data: object = {}): Promise<unknown> {
		const id = ++BFW_Socket.sId;
		if (!this.Send(msgId, { ...data, GLOBAL_SOCKET_ID: id })) return Promise.resolve(null);

		return new Promise((resolve) => this.mRequestMsgDic.set(`${msgId}|${id}`, resolve));
	}

	Close(): void {
		this.mWs?.close();
	}

	private OnOpen(): void {
		this.mIsConnecting = true;
		for (const message of this.mWaitMsgList.splice(0)) this.mWs?.send(message);
	}

	private OnMessage(frame: unknown): void {
		BFW_Socket.Debug.Log("服务器发送消息: ", frame);
		const { msgId, data } = this.mProtocol.decode(frame);
		if (msgId !== "" && !this.resolveRequest(msgId, data)) this.mEvent.Emit(msgId, data);
	}

	private OnClose(): void {
		this.mWs = null;
		this.mEvent.OnDispose();
		this.cancelWaiting();
	}

	private OnError(message: string): void {
		BFW_Socket.Debug.Error("Socket连接发生错误: ", message);
	}

	/** Returns the JSON protocol for every type, because no other protocol is supported. */
	private InitProtocol(_protocolType: EnumProtocolType): BFW_Protocol_Json {
		return new BFW_Protocol_Json();
	}

	/** Resolves the request that this message answers. Returns false if there is no such request. */
	private resolveRequest(msgId: MsgId, data: { GLOBAL_SOCKET_ID?: number } | undefined): boolean {
		const id = data?.GLOBAL_SOCKET_ID;
		if (!id) return false;

		delete data.GLOBAL_SOCKET_ID;
		const key = `${msgId}|${id}`;
		const resolve = this.mRequestMsgDic.get(key);
		this.mRequestMsgDic.delete(key);
		resolve?.(data);
		return resolve !== undefined;
	}

	/** Deletes unsent messages and resolves all open requests with null. */
	private cancelWaiting(): void {
		this.mIsConnecting = false;
		this.mWaitMsgList = [];
		for (const resolve of this.mRequestMsgDic.values()) resolve(null);
		this.mRequestMsgDic.clear();
	}
}
