import type { EnumAdType } from "../Enums/EnumAdType";
import type { EnumReport } from "../Enums/EnumReport";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

/**
 * Report about an action of the player. Its code is a path of up to three numbers: `type`, `mainid`, `childid`. Unused
 * numbers at the end of the path are 0.
 */
export interface TReportRow {
	id: EnumReport;
	/** Name of the `EnumReport` member. */
	enum: string;
	des: string;
	type: number;
	mainid: number;
	childid: number;
	/** Codes for the values that the report contains. "" if the report contains no values. */
	params: Record<string, number> | "";
}

@TableTool.RegirsterTable
export class TReport extends TableBase<TReportRow>("TReport") {}

/** Name of a number that `TReport` uses in its codes. */
export interface TReportInfoRow {
	id: number;
	enum: string;
}

@TableTool.RegirsterTable
export class TReportInfo extends TableBase<TReportInfoRow>("TReportInfo") {}

/**
 * Place in the game that offers a rewarded video, with the reports for the start, the end and an error of the video.
 */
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
