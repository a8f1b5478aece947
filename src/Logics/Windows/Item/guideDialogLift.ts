import type { Box } from "@/Engine/Scene/Geometry";

/** Size of the speaker, in design units: height above the speech bubble, and half the width. */
const SPEAKER = { height: 262, side: 115 };
const GAP = 24;
const MIN_MARGIN = 20;

interface Dialogue {
	/**
	 * Current position of the speech bubble. All arguments of `guideDialogLift` must be in the same coordinate system.
	 */
	bubble: Box;
	/** Horizontal middle of the speaker. */
	speakerX: number;
	screen: Box;
}

/**
 * Returns how far the dialogue must move up to uncover `place`, in design units. Negative means down. Returns 0 if no
 * movement is necessary or possible.
 */
export function guideDialogLift({ bubble, speakerX, screen }: Dialogue, place: Box): number {
	const top = bubble.y + bubble.height;
	const isUnderSpeaker = Math.abs(place.x + place.width / 2 - speakerX) < SPEAKER.side + place.width / 2;
	const height = bubble.height + (isUnderSpeaker ? SPEAKER.height : 0);
	const isCovered = place.y < bubble.y + height && place.y + place.height > bubble.y;
	if (!isCovered) return 0;

	const below = place.y - GAP - height - bubble.y;
	const above = place.y + place.height + GAP - bubble.y;
	const fits = (lift: number) =>
		bubble.y + lift >= screen.y + MIN_MARGIN && top + lift + SPEAKER.height <= screen.y + screen.height;
	return [below, above].filter(fits).sort((a, b) => Math.abs(a) - Math.abs(b))[0] ?? 0;
}
