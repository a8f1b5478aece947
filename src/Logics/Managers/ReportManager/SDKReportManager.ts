import type { EnumAdType } from "@/Datas/TableConfig";

/** Tells the publisher's analytics what players do. It sends nothing yet. */
export class SDKReportManager {
	ReportPlayerUpgrade(_before: number, _after: number): void {}

	ReportMoneyChange(_itemId: number, _change: number, _left: number, _reason: string): void {}

	ReportAdShow(_adId: EnumAdType): void {}

	ReportAdShowEnd(_adId: EnumAdType, _isSkipped: boolean, _isFinished: boolean): void {}

	ReportUnlockBuild(_buildingId: number): void {}

	ReportUnlock(_name: string): void {}
}
