import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "./NetData";

/**
 * When something that is under way will be ready. After a visit with the device's clock ahead that would be on some day
 * to come: then it begins anew now. All times are in milliseconds.
 */
export function soundEnd(end: number, duration: number): number {
	const anew = NetData.TimeStamp + duration;
	return end > anew + Util_Time.DAY ? anew : end;
}
