import type { PlatformVideoAd } from "../Base/VideoAd";

export type AdHandler = (() => void) | null;

type AdEvent = "Begin" | "Finish" | "Close" | "Click";

/**
 * Returns an ad that belongs to no platform. The ad only stores the handler of each event, in the given field of
 * `keeper`. The code that plays the ad must call the handlers from these fields.
 */
export function adKeptIn<Field extends string>(
	keeper: Record<Field, AdHandler>,
	fields: Partial<Record<AdEvent, Field>>,
): PlatformVideoAd {
	const hooks = Object.entries(fields).flatMap(([event, field]) => {
		const keep = (handler: AdHandler = null) => {
			keeper[field] = handler;
		};
		return [
			[`On${event}`, keep],
			[`Off${event}`, () => keep()],
		];
	});
	return Object.fromEntries(hooks);
}
