import type { EnumBroadcastUrl } from "../Enums/EnumBroadcastUrl";
import type { EnumHttpUrl } from "../Enums/EnumHttpUrl";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

export interface THttpUrlRow {
	id: EnumHttpUrl;
	/** The name of its `EnumHttpUrl` member. */
	enum: string;
	/** Reported as the reason when the request changes a currency. */
	infomation: string;
}

@TableTool.RegirsterTable
export class THttpUrl extends TableBase<THttpUrlRow>("THttpUrl") {}

export interface TBroadcastUrlRow {
	id: `${EnumBroadcastUrl}`;
	/** The name of its `EnumBroadcastUrl` member. */
	enum: string;
	infomation: string;
}

@TableTool.RegirsterTable
export class TBroadcastUrl extends TableBase<TBroadcastUrlRow>("TBroadcastUrl") {}
