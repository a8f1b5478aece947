import type { EnumBroadcastUrl } from "../Enums/EnumBroadcastUrl";
import type { EnumHttpUrl } from "../Enums/EnumHttpUrl";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

export interface THttpUrlRow {
	id: EnumHttpUrl;
	/** Name of the `EnumHttpUrl` member. */
	enum: string;
	/** Name of the request in reports about changes of the player's gold, diamonds and ad cards. */
	infomation: string;
}

@TableTool.RegirsterTable
export class THttpUrl extends TableBase<THttpUrlRow>("THttpUrl") {}

export interface TBroadcastUrlRow {
	id: `${EnumBroadcastUrl}`;
	/** Name of the `EnumBroadcastUrl` member. */
	enum: string;
	infomation: string;
}

@TableTool.RegirsterTable
export class TBroadcastUrl extends TableBase<TBroadcastUrlRow>("TBroadcastUrl") {}
