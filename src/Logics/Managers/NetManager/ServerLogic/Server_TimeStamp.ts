import { EnumBroadcastUrl } from "@/Datas/TableConfig";
import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "../NetData";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { EnumServerMsg } from "./EnumServerMsg";

/** Server logic for the game clock. Announces midnight to the server logics and the client. */
export class Server_TimeStamp extends ABS_ServerLogic {
	/** Time of the game clock at the last check for midnight, in milliseconds. 0 before the first check. */
	private lastTimeStamp = 0;
	/** Time since the last check for midnight, in seconds. */
	private timer = 1;
	private timerLimit = 1;

	override OnUpdate(dt: number): void {
		this.RunData.timeStamp += dt * 1000;
		this.CheckClockZero(dt);
	}

	/**
	 * Announces midnight if midnight has passed since the last check. Ignores a midnight that came 30 seconds or more
	 * after the last check.
	 */
	private CheckClockZero(dt: number): void {
		this.timer += dt;
		if (this.timer < this.timerLimit) return;

		this.timer = 0;
		const last = this.lastTimeStamp;
		const now = NetData.TimeStamp;
		this.lastTimeStamp = now;
		if (last === 0) return;

		const midnight = Util_Time.GetNextDayTimeStamp(last);
		const secondsLeft = Util_Time.GetSeconds(last, midnight);
		this.timerLimit = secondsLeft < 60 ? 1 : 5;
		if (secondsLeft >= 30 || now < midnight) return;

		this.BroadcastToServer(EnumServerMsg.eClockZero);
		this.BroadcastToClient(EnumBroadcastUrl.eClockZero);
	}
}
