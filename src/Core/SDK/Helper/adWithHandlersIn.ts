import type { PlatformVideoAd } from "../Base/VideoAd";

export type AdHandler = (() => void) | null;

type AdEvent = "Begin" | "Finish" | "Close" | "Click";

/** Returns an ad that stores its event handlers in fields of `owner`. The owner must call these handlers. */
export function adWithHandlersIn<Field extends string>(
	owner: Record<Field, AdHandler>,
	fields: Partial<Record<AdEvent, Field>>,
): PlatformVideoAd {
	const hooks = Object.entries(fields).flatMap(([event, field]) => {
		const store = (handler: AdHandler = null) => {
			owner[field] = handler;
		};
		return [
			[`On${event}`, store],
			[`Off${event}`, () => store()],
		];
	});
	return Object.fromEntries(hooks);
}
