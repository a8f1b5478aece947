import type { Box } from "@/Engine/Scene/Geometry";

/** How high somebody stands on the bubble that he speaks in, and how far he reaches to each side. */
const SPEAKER = { height: 262, side: 115 };
const GAP = 24;
const LOWEST = 20;

interface Dialogue {
	/** The bubble as it stands now, in the window's space like all the rest. */
	bubble: Box;
	/** The speaker's middle. */
	speakerX: number;
	screen: Box;
}

/** How far to lift the dialogue so that it covers nothing of the place that it is about; 0 when there is no better place. */
export function clearLift({ bubble, speakerX, screen }: Dialogue, place: Box): number {
	const top = bubble.y + bubble.height;
	const isUnderSpeaker = Math.abs(place.x + place.width / 2 - speakerX) < SPEAKER.side + place.width / 2;
	const height = bubble.height + (isUnderSpeaker ? SPEAKER.height : 0);
	const isCovered = place.y < bubble.y + height && place.y + place.height > bubble.y;
	if (!isCovered) return 0;

	const below = place.y - GAP - height - bubble.y;
	const above = place.y + place.height + GAP - bubble.y;
	const fits = (lift: number) =>
		bubble.y + lift >= screen.y + LOWEST && top + lift + SPEAKER.height <= screen.y + screen.height;
	return [below, above].filter(fits).sort((a, b) => Math.abs(a) - Math.abs(b))[0] ?? 0;
}
