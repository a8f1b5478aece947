import type { PlatformVideoAd } from "../Base/VideoAd";

export type AdHandler = (() => void) | null;

type AdEvent = "Begin" | "Finish" | "Close" | "Click";

/** An ad of our own making: it keeps the handler of each event in the named field of `keeper`, who calls it from there. */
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
