import { EnumBroadcastUrl } from "@/Datas/TableConfig";
import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "../NetData";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { EnumServerMsg } from "./EnumServerMsg";

/** Runs the game clock, and tells everybody when play goes on past midnight. */
export class Server_TimeStamp extends ABS_ServerLogic {
	/** The game time of the last look; 0 before the first. */
	private lastTimeStamp = 0;
	/** Seconds since then. */
	private timer = 1;
	private timerLimit = 1;

	override OnUpdate(dt: number): void {
		this.RunData.timeStamp += dt * 1000;
		this.CheckClockZero(dt);
	}

	/** Who was away at midnight finds the new day when the game starts, so only a look from shortly before counts. */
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
