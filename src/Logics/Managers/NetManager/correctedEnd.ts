import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "./NetData";

/**
 * Returns the end time of a running process. If the device clock was ahead earlier, the saved end time can be much too
 * late. An end time that is more than a day too late is replaced by the present time plus `duration`. All times are in
 * milliseconds.
 */
export function correctedEnd(end: number, duration: number): number {
	const newEnd = NetData.TimeStamp + duration;
	return end > newEnd + Util_Time.DAY ? newEnd : end;
}
