import type { EnumAdType } from "../Enums/EnumAdType";
import type { EnumReport } from "../Enums/EnumReport";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";

/** Where a report stands in the tree of codes: `childid` under `mainid` under `type`; 0: none. */
export interface TReportRow {
	id: EnumReport;
	/** The name of its `EnumReport` member. */
	enum: string;
	des: string;
	type: number;
	mainid: number;
	childid: number;
	/** The code of each value that the report carries; "": it carries none. */
	params: Record<string, number> | "";
}

@TableTool.RegirsterTable
export class TReport extends TableBase<TReportRow>("TReport") {}

/** The name of every code in the tree. */
export interface TReportInfoRow {
	id: number;
	enum: string;
}

@TableTool.RegirsterTable
export class TReportInfo extends TableBase<TReportInfoRow>("TReportInfo") {}

/** A place that offers a rewarded video, and what is reported when it starts, ends and fails. */
export interface TAdInfoRow {
	id: EnumAdType;
	/** The name of its `EnumAdType` member. */
	enum: string;
	des: string;
	report_start: EnumReport;
	report_end: EnumReport;
	report_error: EnumReport;
}

@TableTool.RegirsterTable
export class TAdInfo extends TableBase<TAdInfoRow>("TAdInfo") {}
