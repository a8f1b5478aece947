import type { EventCallback } from "@/Core/BaseFrameWork/Event/BFW_ListenerHandler";
import type { EnumBroadcastUrl } from "@/Datas/TableConfig";
import { NetData } from "../NetData";
import type { ServerRunData, ServerStorageData } from "../NetDataStructure";
import type { RequestMap } from "../RequestMap";
import { SimulationServerCore } from "../SimulationServerCore";
import type { EnumServerMsg } from "./EnumServerMsg";

/**
 * One feature of the local game server. It answers the requests that its methods are marked for with `OnUrl`, and
 * changes the save data in place. The hooks run through all logics, one hook after the other.
 */
export abstract class ABS_ServerLogic {
	/** Set when the one instance of the class is made. */
	static __scriptId__ = "";

	declare readonly Requests: RequestMap;

	/** The time to listen to other logics: the save data has loaded. */
	OnInit(): void {}
	OnSyncOver(): void {}
	OnLateSyncOver(): void {}
	/** Seconds since the last frame. */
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

	/** For `OnUrl`. */
	AnswerUrl(url: string | number, member: string): void {
		const { __scriptId__ } = this.constructor as typeof ABS_ServerLogic;
		SimulationServerCore.ListenUrl(url, { scriptId: __scriptId__, function: member, target: this });
	}
}
