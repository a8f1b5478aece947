import type { Socket } from "@/Engine/Platform/SocketClient";
import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_Event } from "../Event/BFW_Event";
import type { EventCallback } from "../Event/BFW_ListenerHandler";
import { BFW_Protocol_Json } from "./BFW_Protocol_Json";
import { EnumProtocolType } from "./EnumProtocolType";

type MsgId = string | number;

/** Talks to a message server. Requests get their replies; everything else that comes goes to the listeners of its id. */
export class BFW_Socket {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.SocketConfig)
	static Debug: BFW_Debug;

	/** The number of the last request, whichever manager made it. */
	private static sId = 0;

	private readonly mEvent = new BFW_Event();
	private mWs: Socket | null = null;
	private mProtocol = new BFW_Protocol_Json();
	private mIsConnecting = false;
	/** Messages for when the connection is open. */
	private mWaitMsgList: string[] = [];
	/** Who waits for a reply, by the message's id and the request's number. */
	private mRequestMsgDic = new Map<string, (reply: unknown) => void>();

	/** True while the connection is open. */
	get IsConnecting(): boolean {
		return this.mIsConnecting;
	}

	OnInit(): void {
		this.mEvent.OnInit();
	}

	OnDispose(): void {
		this.Close();
	}

	/** False while an earlier connection is still being made, and for an address that is none. One that is open already is closed. */
	Connect(host: string, port: string | number, protocolType = EnumProtocolType.eJson): boolean {
		const address = `${host}:${port}`;
		if (this.mWs?.state === "connecting") {
			BFW_Socket.Debug.Warn(`重复连接地址: ${address}`);
			return false;
		}
		this.Close();
		this.dropWaiting();

		// The one before may still have something to say; nobody listens to it any more.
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

	/** The listeners go when the connection closes. */
	Register(msgId: MsgId, callback: EventCallback, target?: unknown): void {
		this.mEvent.On(msgId, callback, target);
	}

	Unregister(msgId: MsgId, callback: EventCallback, target?: unknown): void {
		this.mEvent.Off(msgId, callback, target);
	}

	/** False without a connection. While it is being made the message waits. */
	Send(msgId: MsgId, data?: unknown): boolean {
		const { mWs } = this;
		if (mWs?.state !== "connecting" && mWs?.state !== "open") return false;

		const message = this.mProtocol.encode(msgId, data);
		if (mWs.state === "connecting") this.mWaitMsgList.push(message);
		else mWs.send(message);
		return true;
	}

	/** The reply's data; null when there is no connection, or when it closes before the reply. */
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
		if (msgId !== "" && !this.isReply(msgId, data)) this.mEvent.Emit(msgId, data);
	}

	private OnClose(): void {
		this.mWs = null;
		this.mEvent.OnDispose();
		this.dropWaiting();
	}

	private OnError(message: string): void {
		BFW_Socket.Debug.Error("Socket连接发生错误: ", message);
	}

	/** Every kind is written in JSON. */
	private InitProtocol(_protocolType: EnumProtocolType): BFW_Protocol_Json {
		return new BFW_Protocol_Json();
	}

	private isReply(msgId: MsgId, data: { GLOBAL_SOCKET_ID?: number } | undefined): boolean {
		const id = data?.GLOBAL_SOCKET_ID;
		if (!id) return false;

		delete data.GLOBAL_SOCKET_ID;
		const key = `${msgId}|${id}`;
		const resolve = this.mRequestMsgDic.get(key);
		this.mRequestMsgDic.delete(key);
		resolve?.(data);
		return resolve !== undefined;
	}

	/** What was to be sent is lost, and who waits for a reply gets none. */
	private dropWaiting(): void {
		this.mIsConnecting = false;
		this.mWaitMsgList = [];
		for (const resolve of this.mRequestMsgDic.values()) resolve(null);
		this.mRequestMsgDic.clear();
	}
}
