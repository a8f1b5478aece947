import type { SavePart } from "./Town";

/**
 * Save data of a new player who has completed the first guides. No other guide begins before the player makes progress.
 */
export const guidedSave: SavePart = {
	guide: {
		curMainGuideId: 506000,
		curRecordMainGuideIdList: [501000, 502000, 503000, 504000, 505000, 506000],
		curRecordSubGuideIdList: [506010],
	},
};
