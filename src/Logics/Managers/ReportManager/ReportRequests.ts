// Requests to the report server (RQ) and its answers (RS). The fields of a request are sent in the order of their
// declaration.

export class RQ_ActiveAccount {
	static readonly url = "User/activate";
	rand_uuid?: string;
	app_name?: string;
	app_channel?: string;
	app_platform?: string;
	device_code?: string;
	version_no?: string;
}

export class RQ_Register {
	static readonly url = "User/register";
	rand_uuid?: string;
	user_id?: string;
	app_id?: AppId;
	version_no?: string;
}

export class RQ_Login {
	static readonly url = "User/login";
}

export class RQ_Config {
	static readonly url = "User/category";
	app_id: AppId = "";
	/** Names of all codes that reports use, such as `{ 200000: "广告模块" }`. */
	category?: Record<number, string>[];
}

export class RQ_ResetToken {
	static readonly url = "User/reset_token";
	app_id: AppId = "";
	user_id = "";
}

export class RQ_Report_Ad {
	static readonly url = "Advert/report_ad";
}

export class RQ_Report_Game {
	static readonly url = "Game/games_report";
}

export class RQ_Report_Custom {
	static readonly url = "Game/custom_report";
}

/** App id that the report server returns when it activates the account. */
export type AppId = string | number;

export interface RS_Report<Result = unknown> {
	/** 200 if the request was successful. */
	code: number;
	/** "success" if the request was successful. */
	msg: string;
	result?: Result;
}

export type RS_ActiveAccount = RS_Report<{ app_id: AppId }>;

/** `create_time` is the time of the registration, in seconds. */
export type RS_Register = RS_Report<{ token: string; create_time: number }>;
