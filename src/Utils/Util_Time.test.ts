/*
 * Checks time formatting and calendar calculations. The formatting cases do not depend on a time
 * zone, but the calendar cases need the fixed one, because two of them lie at a clock change.
 */
import { describe, expect, test } from "vitest";
import { Util_Time } from "./Util_Time";

/** Berlin switches to summer time on 29 March 2026 and back on 25 October. */
process.env.TZ = "Europe/Berlin";

const HOUR = 3600;

// Parts of a second are dropped: 59.9 stays 59. In the lists, 26 hours and 184 seconds are 1 day,
// 2 hours, 3 minutes and 4 seconds.
test.each([
	["59.9 seconds with hours", Util_Time.SecondsToFormatTimeStr_Hour(59.9), "00:00:59"],
	["more than a day with hours", Util_Time.SecondsToFormatTimeStr_Hour(25 * HOUR + 61), "25:01:01"],
	["more than an hour with minutes", Util_Time.SecondsToFormatTimeStr_Min(62 * 60 + 5), "62:05"],
	["more than a minute with seconds only", Util_Time.SecondsToFormatTimeStr_Seconds(125), "125"],
	["the time until a time stamp in the past", Util_Time.TimeStampToFormatTimeStr_Hour(5000, 3000), "00:00:00"],
	["the time until a time stamp 1.999 seconds later", Util_Time.TimeStampToFormatTimeStr_Min(0, 1999), "00:01"],
	["a list of days, hours and minutes", Util_Time.SecondsToFormatTimeArray(26 * HOUR + 184, "dhm"), [1, 2, 3]],
	[
		"a list of days, hours, minutes and seconds",
		Util_Time.SecondsToFormatTimeArray(26 * HOUR + 184, "dhms"),
		[1, 2, 3, 4],
	],
])("$0: $2", (_what, text, expected) => {
	expect(text).toEqual(expected);
});

describe("the device's calendar", () => {
	// Without an offset, a date with a time is read as local time.
	const at = (text: string) => new Date(text).getTime();

	// 25 October has 25 hours, so adding 24 hours to 00:10 would only reach 23:10 on the same day.
	// From 23:30 on 28 March, it would skip the 29th and land on the 30th.
	test.each([
		["2026-06-01T15:30", 0, 0, "2026-06-02T00:00"],
		["2026-06-01T15:30", 23, 15, "2026-06-02T23:15"],
		["2026-12-31T23:59", 0, 0, "2027-01-01T00:00"],
		["2026-10-25T00:10", 0, 0, "2026-10-26T00:00"],
		["2026-03-28T23:30", 0, 0, "2026-03-29T00:00"],
	])("now %s: %i:%i on the next day is %s", (now, hour, minute, next) => {
		expect(Util_Time.GetNextDayTimeStamp(at(now), hour, minute)).toBe(at(next));
	});

	test("a new day begins at midnight", () => {
		const midnight = at("2026-06-02T00:00");
		expect(Util_Time.IsSameDay_ms(midnight - 1, midnight)).toBe(false);
		expect(Util_Time.IsSameDay_ms(midnight, at("2026-06-02T23:59"))).toBe(true);
	});
});
