import type { EnumNotice } from "@/Datas/TableConfig";

/** Building and item to which a notice refers. */
export interface NoticeParam {
	storeId: number;
	itemId?: number;
	/** True if a worker in the store makes the item, despite the name. */
	isNoStaff?: boolean;
}

/** Notice that tells the player about an event in the town. */
export interface NoticeData {
	noticeId: EnumNotice;
	param?: NoticeParam;
	/** True if the notice goes to the head of the queue. */
	isTimeLimitTask?: boolean;
	/** Window that a tap on the notice can open. Set by `AddNotice`. */
	target?: string;
	/** Number of the notice, in the order of arrival. Set by `AddNotice`. */
	indexId?: number;
}
