import { Util_String } from "./Util_String";

/** Units into which a duration is split. For example, "ms" splits two hours into 120 minutes and 0 seconds. */
export type TimeFormat = "s" | "m" | "ms" | "h" | "hm" | "hms" | "d" | "dh" | "dhm" | "dhms";

const SECONDS: Record<string, number> = { d: 86_400, h: 3600, m: 60, s: 1 };

/**
 * Formats durations and calculates with the device's calendar. Time stamps are in milliseconds, except in
 * `IsSameDay_s`.
 */
export class Util_Time {
	static readonly DAY = 24 * 3600 * 1000;

	/** Returns the time from start to end, in seconds. Returns 0 if the end is before the start. */
	static GetSeconds(start: number, end: number): number {
		return Math.max(end - start, 0) / 1000;
	}

	static SecondsToFormatTimeArray(seconds: number, format: TimeFormat): number[] {
		let rest = Math.floor(seconds);
		return [...format].map((group) => {
			const count = Math.floor(rest / SECONDS[group]);
			rest -= count * SECONDS[group];
			return count;
		});
	}

	static TimeStampToFormatTimeArray(start: number, end: number, format: TimeFormat): number[] {
		return Util_Time.SecondsToFormatTimeArray(Util_Time.GetSeconds(start, end), format);
	}

	/** Returns hours, minutes and seconds, such as "25:01:01". */
	static SecondsToFormatTimeStr_Hour(seconds: number): string {
		return clockText(seconds, "hms");
	}

	static TimeStampToFormatTimeStr_Hour(start: number, end: number): string {
		return clockText(Util_Time.GetSeconds(start, end), "hms");
	}

	/** Returns minutes and seconds, such as "62:05". */
	static SecondsToFormatTimeStr_Min(seconds: number): string {
		return clockText(seconds, "ms");
	}

	static TimeStampToFormatTimeStr_Min(start: number, end: number): string {
		return clockText(Util_Time.GetSeconds(start, end), "ms");
	}

	/** Returns seconds with at least two digits, such as "05". */
	static SecondsToFormatTimeStr_Seconds(seconds: number): string {
		return clockText(seconds, "s");
	}

	static TimeStampToFormatTimeStr_Seconds(start: number, end: number): string {
		return clockText(Util_Time.GetSeconds(start, end), "s");
	}

	static IsSameDay_ms(a: number, b: number): boolean {
		return new Date(a).setHours(0, 0, 0, 0) === new Date(b).setHours(0, 0, 0, 0);
	}

	static IsSameDay_s(a: number, b: number): boolean {
		return Util_Time.IsSameDay_ms(a * 1000, b * 1000);
	}

	/**
	 * Returns the time stamp of this hour and minute on the next day. Uses the calendar, because some days have 23 or 25
	 * hours.
	 */
	static GetNextDayTimeStamp(timeStamp: number, hour = 0, minute = 0): number {
		const day = new Date(timeStamp);
		return new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1, hour, minute).getTime();
	}

	static GetNextDaySeconds(timeStamp: number, hour = 0, minute = 0): number {
		return Util_Time.GetSeconds(timeStamp, Util_Time.GetNextDayTimeStamp(timeStamp, hour, minute));
	}
}

function clockText(seconds: number, format: TimeFormat): string {
	return Util_Time.SecondsToFormatTimeArray(seconds, format)
		.map((count) => Util_String.FixedNumberStr(count, 2))
		.join(":");
}
