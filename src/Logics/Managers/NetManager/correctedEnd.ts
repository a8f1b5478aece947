import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "./NetData";

/**
 * Returns the time at which a running process ends. If the device clock was set ahead before, the saved end can be more
 * than a day too late. In that case the process starts again now and gets a new end. All times are in milliseconds.
 */
export function correctedEnd(end: number, duration: number): number {
	const newEnd = NetData.TimeStamp + duration;
	return end > newEnd + Util_Time.DAY ? newEnd : end;
}
