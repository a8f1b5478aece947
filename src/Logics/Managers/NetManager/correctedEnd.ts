import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "./NetData";

/**
 * Returns the saved end time of a process. Corrects a time that was saved while the device clock was far ahead. All
 * times are in milliseconds.
 */
export function correctedEnd(end: number, duration: number): number {
	const newEnd = NetData.TimeStamp + duration;
	return end > newEnd + Util_Time.DAY ? newEnd : end;
}
