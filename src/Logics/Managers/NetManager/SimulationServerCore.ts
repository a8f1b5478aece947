import { BFW_Event } from "@/Core/BaseFrameWork/Event/BFW_Event";
import type { EventCallback } from "@/Core/BaseFrameWork/Event/BFW_ListenerHandler";
import type { EnumBroadcastUrl } from "@/Datas/TableConfig";
import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import type { ABS_Res } from "./NetReqResDataStucture";
import type { ABS_ServerLogic } from "./ServerLogic/ABS_ServerLogic";
import type { EnumServerMsg } from "./ServerLogic/EnumServerMsg";

type Url = string | number;
type ServerLogicClass = (new () => ABS_ServerLogic) & { __scriptId__: string };
type BroadcastCallback = (key: EnumBroadcastUrl, data?: unknown) => void;

interface UrlHandler {
	scriptId: string;
	function: string;
	target: ABS_ServerLogic;
}

/** The local game server. Passes requests to the server logics, and passes their messages to the client. */
export class SimulationServerCore {
	private static sServerLogicId = 0;
	/** Server logics by their id, in the order of their creation. Hooks are called in the same order. */
	static readonly sServerLogicDic = new Map<string, ABS_ServerLogic>();
	private static readonly sOnHttpUrlHandlerDic = new Map<Url, UrlHandler>();
	private static readonly sEvent = new BFW_Event();
	private static sOnBroadcastCb: BroadcastCallback | null = null;

	/** Creates the only instance of a server logic class. Returns the existing instance if there is one. */
	static CreateServer<Type extends ServerLogicClass>(type: Type): InstanceType<Type> {
		if (!type.__scriptId__) {
			type.__scriptId__ = String(SimulationServerCore.sServerLogicId++);
			engine.platform.console.log(`创建服务器逻辑<${type.__scriptId__}>`);
			SimulationServerCore.sServerLogicDic.set(type.__scriptId__, new type());
		}
		return SimulationServerCore.sServerLogicDic.get(type.__scriptId__) as InstanceType<Type>;
	}

	/** Registers the method that answers a request. Logs an error if the request already has a method. */
	static ListenUrl(url: Url, handler: UrlHandler): void {
		const first = SimulationServerCore.sOnHttpUrlHandlerDic.get(url);
		if (!first) SimulationServerCore.sOnHttpUrlHandlerDic.set(url, handler);
		else engine.platform.console.error(`${nameOf(first)}和${nameOf(handler)}重复监听<${url}>`);
	}

	static EmitUrl(url: Url, argument?: unknown): ABS_Res | Promise<ABS_Res> {
		const handler = SimulationServerCore.sOnHttpUrlHandlerDic.get(url);
		if (!handler) {
			engine.platform.console.error(`服务器逻辑还未监听<${url}>`);
			return { Data: null, IsSuccess: false };
		}
		const logic = handler.target as unknown as Record<string, (argument: unknown) => ABS_Res | Promise<ABS_Res>>;
		return logic[handler.function](argument);
	}

	static RegisterBroadcastCallBack(callback: BroadcastCallback): void {
		SimulationServerCore.sOnBroadcastCb = callback;
	}

	/** Sends a message to the client immediately, and then saves all changes of the save data. */
	static BroadcastToClient(key: EnumBroadcastUrl, data?: unknown): void {
		SimulationServerCore.sOnBroadcastCb?.(key, data);
	}

	/** Sends a message immediately to all server logics that listen to it. */
	static BroadcastToServer(message: EnumServerMsg, ...args: unknown[]): void {
		SimulationServerCore.sEvent.EmitInCurFrame(message, ...args);
	}

	static ListenFromServer(message: EnumServerMsg, handler: EventCallback, target: ABS_ServerLogic): void {
		SimulationServerCore.sEvent.On(message, handler, target);
	}

	/** Starts all server logics after the save data has loaded. Removes the listeners of an earlier start. */
	static RunServerLogicSyncOver(): void {
		SimulationServerCore.sEvent.OnInit();
		SimulationServerCore.call("OnInit");
		SimulationServerCore.call("OnSyncOver");
		SimulationServerCore.call("OnLateSyncOver");
	}

	static RunServerLogicUpdate(dt: number): void {
		SimulationServerCore.call("OnUpdate", dt);
		SimulationServerCore.call("OnLateUpdate", dt);
	}

	static RunServerLogicDispose(): void {
		SimulationServerCore.call("OnDispose");
		SimulationServerCore.sEvent.OnDispose();
	}

	/** Calls a hook of every server logic. An error in one logic is logged and does not stop the others. */
	private static call(hook: Hook, dt = 0): void {
		for (const logic of SimulationServerCore.sServerLogicDic.values()) {
			try {
				logic[hook](dt);
			} catch (error) {
				logFailure(`${hook} of ${logic.constructor.name}`, error);
			}
		}
	}
}

type Hook = "OnInit" | "OnSyncOver" | "OnLateSyncOver" | "OnUpdate" | "OnLateUpdate" | "OnDispose";

function nameOf({ scriptId, function: name }: UrlHandler): string {
	return `<${scriptId}>的<${name}>`;
}
