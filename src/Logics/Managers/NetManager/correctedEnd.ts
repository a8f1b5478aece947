import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "./NetData";

/**
 * Returns the saved end time of a process. If this time is more than a day too late, returns the present time plus
 * `duration` instead. This happens if the device clock was ahead earlier. All times are in milliseconds.
 */
export function correctedEnd(end: number, duration: number): number {
	const newEnd = NetData.TimeStamp + duration;
	return end > newEnd + Util_Time.DAY ? newEnd : end;
}
