/** Looks of one monster. Monsters of the same kind share one drawing and differ only in these values. */
export interface Look {
	colour: string;
	/** Quality, 1 to 4. Most monsters get spikes or bubbles at 2, horns at 3 and a crown at 4. */
	quality: number;
	/** True if the picture shows the monster while it attacks. */
	isAttacking: boolean;
}

/** Draws a monster that stands on 0,0 and looks to the left, about 90 high. The outline is added later. */
export type DrawMonster = (look: Look) => string;
