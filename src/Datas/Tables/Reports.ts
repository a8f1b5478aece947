import type { EnumAdType } from "../Enums/EnumAdType";
import type { EnumReport } from "../Enums/EnumReport";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

/**
 * Report about an event in the game. `type`, `mainid` and `childid` form the code of the report. Unused numbers are 0.
 */
export interface TReportRow {
	id: EnumReport;
	/** Name of the `EnumReport` member. */
	enum: string;
	des: string;
	type: number;
	mainid: number;
	childid: number;
	/** Codes of the values in the report, by the names of the values. "" if there are no codes. */
	params: Record<string, number> | "";
}

@TableTool.RegirsterTable
export class TReport extends TableBase<TReportRow>("TReport") {}

/** Numeric code in the reports, with its meaning in Chinese. */
export interface TReportInfoRow {
	id: number;
	enum: string;
}

@TableTool.RegirsterTable
export class TReportInfo extends TableBase<TReportInfoRow>("TReportInfo") {}

/** Place in the game that offers a rewarded video, and the reports about this video. */
export interface TAdInfoRow {
	id: EnumAdType;
	/** Name of the `EnumAdType` member. */
	enum: string;
	des: string;
	report_start: EnumReport;
	report_end: EnumReport;
	report_error: EnumReport;
}

@TableTool.RegirsterTable
export class TAdInfo extends TableBase<TAdInfoRow>("TAdInfo") {}
