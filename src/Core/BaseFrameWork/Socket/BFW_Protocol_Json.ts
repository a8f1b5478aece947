import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";

export interface SocketMessage {
	/** Empty if the received data was not a valid message. */
	msgId: string | number;
	// biome-ignore lint/suspicious/noExplicitAny: each message has data of its own
	data: any;
}

/** Converts messages to JSON texts and back. */
export class BFW_Protocol_Json {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.SocketConfig)
	static Debug: BFW_Debug;

	encode(msgId: string | number, data: unknown): string {
		return JSON.stringify({ msgId, data });
	}

	decode(frame: unknown): SocketMessage {
		try {
			const { msgId, data } = JSON.parse(frame as string) ?? {};
			return { msgId: msgId ?? "", data };
		} catch (error) {
			if (typeof frame === "string") return { msgId: "", data: frame };
			BFW_Protocol_Json.Debug.Error("接受服务器消息错误：", error);
			return { msgId: "", data: null };
		}
	}
}
