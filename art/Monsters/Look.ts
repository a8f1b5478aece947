/** What makes two monsters of one kind different. */
export interface Look {
	colour: string;
	/** 1 to 4: from 2 on a monster has spikes or bubbles, from 3 on horns, and 4 wears a crown. */
	quality: number;
	/** In the middle of a blow. */
	fierce: boolean;
}

/** A monster about 90 high that stands on 0,0 and looks to the left, without its outline. */
export type DrawMonster = (look: Look) => string;
