import type { SavePart } from "./Town";

/** Of a new player who has been led through the opening: the guide leaves him alone until he gets further. */
export const guidedSave: SavePart = {
	guide: {
		curMainGuideId: 506000,
		curRecordMainGuideIdList: [501000, 502000, 503000, 504000, 505000, 506000],
		curRecordSubGuideIdList: [506010],
	},
};
