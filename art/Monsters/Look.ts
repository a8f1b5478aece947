/** Appearance of a monster. Monsters of the same kind differ only in these values. */
export interface Look {
	colour: string;
	/** Quality, 1 to 4. Monsters of quality 4 wear a crown. */
	quality: number;
	/** True if the picture shows the monster while it attacks. */
	isAttacking: boolean;
}

/** Draws a monster that looks to the left, without an outline. 0,0 is the ground below the monster. */
export type DrawMonster = (look: Look) => string;
