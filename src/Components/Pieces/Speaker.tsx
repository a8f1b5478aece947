/*
 * Builds a `Figure` whose idle clip is the same for every `id`; the `id` selects the picture and
 * the default name.
 */
import { Figure } from "./Figure";
import { picture } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

/** Character who talks to the player. */
export function Speaker({ id, ...node }: NodeAttributes & { id: number }) {
	// The path begins with "Images/", so `picture` does not put "Images/UI/" in front of it.
	const look = picture(`Images/Speaker/speaker_${id}`);
	return <Figure name={`speaker_${id}`} clips={["Games/Speaker/speaker_idle"]} picture={look} feet={0.063} {...node} />;
}
