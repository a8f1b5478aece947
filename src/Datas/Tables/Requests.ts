import type { EnumBroadcastUrl } from "../Enums/EnumBroadcastUrl";
import type { EnumHttpUrl } from "../Enums/EnumHttpUrl";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

export interface THttpUrlRow {
	id: EnumHttpUrl;
	/** Name of the `EnumHttpUrl` member. */
	enum: string;
	/** Text that is reported as the reason when the request changes the player's gold, diamonds or ad cards. */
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
