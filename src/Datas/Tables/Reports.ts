import type { EnumAdType } from "../Enums/EnumAdType";
import type { EnumReport } from "../Enums/EnumReport";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

/**
 * Report about an event in the game. Its code is a path of up to three numbers: `type`, `mainid`, `childid`. Unused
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
	/** Codes of the values that are sent with the report, by the names of the values. "" if there are no such codes. */
	params: Record<string, number> | "";
}

@TableTool.RegirsterTable
export class TReport extends TableBase<TReportRow>("TReport") {}

/** Code that reports use, with its meaning in Chinese. */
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
