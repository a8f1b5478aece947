import { NetData } from "./NetData";

const DAY = 24 * 3600 * 1000;

/**
 * When something that is under way will be ready. After a visit with the device's clock ahead that would be on some day
 * to come: then it begins anew now. All times are in milliseconds.
 */
export function soundEnd(end: number, duration: number): number {
	const anew = NetData.TimeStamp + duration;
	return end > anew + DAY ? anew : end;
}
