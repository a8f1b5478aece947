import type { EventCallback } from "@/Core/BaseFrameWork/Event/BFW_ListenerHandler";
import type { EnumBroadcastUrl } from "@/Datas/TableConfig";
import { NetData } from "../NetData";
import type { ServerRunData, ServerStorageData } from "../NetDataStructure";
import type { RequestMap } from "../RequestMap";
import { SimulationServerCore } from "../SimulationServerCore";
import type { EnumServerMsg } from "./EnumServerMsg";

/**
 * Base class of the server logics. Each server logic answers the requests for one feature of the game. Each hook, such
 * as `OnInit`, runs for all server logics before the next hook begins.
 */
export abstract class ABS_ServerLogic {
	/** Id of the class. Empty until the only instance of the class is created. */
	static __scriptId__ = "";

	declare readonly Requests: RequestMap;

	/** Runs after the save data has loaded, before `OnSyncOver`. */
	OnInit(): void {}
	OnSyncOver(): void {}
	OnLateSyncOver(): void {}
	/** Runs in each frame. `_dt` is the time since the last frame, in seconds. */
	OnUpdate(_dt: number): void {}
	OnLateUpdate(_dt: number): void {}
	OnDispose(): void {}

	protected get Storage(): ServerStorageData {
		return NetData.StorageData;
	}

	protected get RunData(): ServerRunData {
		return NetData.RunData;
	}

	protected BroadcastToClient(key: EnumBroadcastUrl, data?: unknown): void {
		SimulationServerCore.BroadcastToClient(key, data);
	}

	protected BroadcastToServer(message: EnumServerMsg, ...args: unknown[]): void {
		SimulationServerCore.BroadcastToServer(message, ...args);
	}

	protected ListerFromServer(message: EnumServerMsg, handler: EventCallback): void {
		SimulationServerCore.ListenFromServer(message, handler, this);
	}

	/** Registers the method `member` as the answer to a request. Only `OnUrl` calls this. */
	AnswerUrl(url: string | number, member: string): void {
		const { __scriptId__ } = this.constructor as typeof ABS_ServerLogic;
		SimulationServerCore.ListenUrl(url, { scriptId: __scriptId__, function: member, target: this });
	}
}
