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

/** The local game server: it brings each request to its logic, and the logics' messages to each other and to the client. */
export class SimulationServerCore {
	private static sServerLogicId = 0;
	/** By id, in the order in which they were made; every pass over them keeps it. */
	static readonly sServerLogicDic = new Map<string, ABS_ServerLogic>();
	private static readonly sOnHttpUrlHandlerDic = new Map<Url, UrlHandler>();
	private static readonly sEvent = new BFW_Event();
	private static sOnBroadcastCb: BroadcastCallback | null = null;

	/** Gives the one instance of the class. */
	static CreateServer<Type extends ServerLogicClass>(type: Type): InstanceType<Type> {
		if (!type.__scriptId__) {
			type.__scriptId__ = String(SimulationServerCore.sServerLogicId++);
			engine.platform.console.log(`创建服务器逻辑<${type.__scriptId__}>`);
			SimulationServerCore.sServerLogicDic.set(type.__scriptId__, new type());
		}
		return SimulationServerCore.sServerLogicDic.get(type.__scriptId__) as InstanceType<Type>;
	}

	/** The first one to answer a request stays the one. */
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

	/** The client has heard it, and what changed is saved, when this returns. */
	static BroadcastToClient(key: EnumBroadcastUrl, data?: unknown): void {
		SimulationServerCore.sOnBroadcastCb?.(key, data);
	}

	/** The other logics have heard it when this returns. */
	static BroadcastToServer(message: EnumServerMsg, ...args: unknown[]): void {
		SimulationServerCore.sEvent.EmitInCurFrame(message, ...args);
	}

	static ListenFromServer(message: EnumServerMsg, handler: EventCallback, target: ABS_ServerLogic): void {
		SimulationServerCore.sEvent.On(message, handler, target);
	}

	/** The save data is there. Who listened before this is forgotten. */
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

	/** A logic that fails keeps no other from its turn. */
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
