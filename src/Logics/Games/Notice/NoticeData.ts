import type { EnumNotice } from "@/Datas/TableConfig";

/** Tells notices of one kind apart. */
export interface NoticeParam {
	storeId: number;
	itemId?: number;
	/** Despite its name true when somebody in the store makes the item. */
	isNoStaff?: boolean;
}

/** News of the town for the player. */
export interface NoticeData {
	noticeId: EnumNotice;
	param?: NoticeParam;
	/** Goes to the head of the queue. */
	isTimeLimitTask?: boolean;
	/** The window that a tap opens; set when the notice is added, like the next. */
	target?: string;
	indexId?: number;
}
