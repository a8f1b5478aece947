import { type EnumReport, TReport, type TReportRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { ReportAccount } from "./ReportAccount";
import type { ReportParms } from "./ReportParms";
import { RQ_Report_Ad, RQ_Report_Custom, RQ_Report_Game } from "./ReportRequests";

type Parms = ReportParms | null;
/** Item, or a list that begins with the item's id. */
type Reward = { id: number } | readonly [id: number, ...rest: unknown[]];

/** Sends reports about the player's actions to the developer's report server. */
export class ReportManager extends ReportAccount {
	/** Sends a report. Does nothing while reports are turned off or the account is incomplete. */
	Report(id: EnumReport | 0, parms: Parms = null): void {
		const { token, app_id } = this.AccountInfo ?? {};
		const row = TReport.getConfig(id);
		if (!this.canReport || !token || !app_id || !row) return;

		engine.platform.console.log("-----上报数据------:", id, row.des);
		if (row.type === 200000) this.Report_Ad(row);
		else if (row.type === 500000) this.Report_Guide(row, parms);
		else if (row.type === 700000) this.Report_Custom(row, parms);
		else if (row.type >= 300000 && row.type <= 600000) this.Report_Game(row, parms);
	}

	/** Sends a report if the rewards contain diamonds. */
	Report_Reward(id: EnumReport | 0, rewards: readonly Reward[], parms: Parms = null): void {
		const hasDiamonds = rewards.some((reward) => ("id" in reward ? reward.id : reward[0]) === EnumItemType.eDiamond);
		if (hasDiamonds) this.Report(id, parms);
	}

	Report_Ad(row: TReportRow): void {
		this.send(RQ_Report_Ad.url, this.getReportData(row));
	}

	Report_Game(row: TReportRow, parms: Parms = null): void {
		this.send(RQ_Report_Game.url, this.getReportData(row, parms));
	}

	Report_Guide(row: TReportRow, parms: Parms): void {
		if (parms) this.send(RQ_Report_Game.url, { [row.type]: parms.getReportParmas("") });
	}

	/** Sends a report without the code of its type. */
	Report_Custom(row: TReportRow, parms: Parms = null): void {
		const data = this.getReportData(row, parms)?.[row.type];
		this.send(RQ_Report_Custom.url, typeof data === "number" ? { [data]: {} } : data);
	}

	/**
	 * Returns the values of a report, nested in its codes, such as `{ 700000: { 704000: { 704001: 3 } } }`. If there are
	 * no values, the last code is used as the value.
	 */
	getReportData(row: TReportRow, parms: Parms = null): Record<number, object | number> | undefined {
		const { id, type, mainid, childid, params } = row;
		const values = parms?.getReportParmas(params);
		const codes = [type, mainid, childid].slice(0, childid ? 3 : mainid ? 2 : 1);
		const inmost = values ?? (codes.length > 1 ? (codes.pop() as number) : null);
		if (!type || inmost === null) {
			engine.platform.console.error("上报配置错误:", id);
			return type ? {} : undefined;
		}
		return codes.reduceRight<object | number>((inner, code) => ({ [code]: inner }), inmost) as Record<number, object>;
	}

	private send(path: string, data: object | undefined): void {
		this.HttpPost(path, data, this.AccountInfo?.token);
	}
}
