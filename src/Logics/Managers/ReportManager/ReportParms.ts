import { TGuideReport, type TReportRow } from "@/Datas/TableConfig";

/** Values of a report by their codes on the report server. */
export type ReportedValues = Record<number, unknown>;

/** Values that are sent with a report. `TReport` contains the code of each field. */
export class ReportParms {
	/**
	 * Returns the values of the fields in `codes`, by their codes. Leaves out values that are 0, false or empty. Returns
	 * null if no values are left.
	 */
	getReportParmas(codes: TReportRow["params"]): ReportedValues | null {
		const fields = this as unknown as Record<string, unknown>;
		const values = Object.entries(codes || {}).filter(([field]) => fields[field]);
		return values.length ? Object.fromEntries(values.map(([field, code]) => [code, fields[field]])) : null;
	}
}

export class ReportParms_PlayerLevel extends ReportParms {
	constructor(public userLv = 0) {
		super();
	}
}

export class ReportParms_LockWorker extends ReportParms {
	constructor(
		public workerId: number,
		public workerQuality: number,
		public workerForBuilding: number,
	) {
		super();
	}
}

export class ReportParms_WorkerLv extends ReportParms {
	constructor(
		public workerId: number,
		public workerQuality: number,
		public workerLv: number,
	) {
		super();
	}
}

export class ReportParms_WorkerSkillLv extends ReportParms {
	constructor(
		public workerId: number,
		public workerQuality: number,
		public workerSkillLv: number,
		public workerSkillId: number,
	) {
		super();
	}
}

export class ReportParms_LockStore extends ReportParms {
	constructor(public buildingId: number) {
		super();
	}
}

export class ReportParms_StoreLock_Prop extends ReportParms {
	constructor(
		public buildingId: number,
		public workerIndex: number,
		public itemIndex: number,
	) {
		super();
	}
}

export class ReportParms_StoreLock_Worker extends ReportParms {
	constructor(
		public buildingId: number,
		public workerIndex: number,
	) {
		super();
	}
}

export class ReportParms_StoreLock_hero extends ReportParms {
	constructor(
		public buildingId: number,
		public workerIndex: number,
		public customerIndex: number,
	) {
		super();
	}
}

export class ReportParms_LockStoreSkill extends ReportParms {
	constructor(
		public buildingId: number,
		public buildingSkillIndex: number,
	) {
		super();
	}
}

export class ReportParms_NewPlayerTask extends ReportParms {
	constructor(public guideTask: number) {
		super();
	}
}

export class ReportParms_ChestTask extends ReportParms {
	constructor(
		public boxTaskId: number,
		public taskLv: number,
		public limitTime: number,
	) {
		super();
	}
}

export class ReportParms_ChestTask_chest extends ReportParms {
	constructor(
		public boxQuality: number,
		public isTimeOver: boolean,
	) {
		super();
	}
}

export class ReportParms_Business extends ReportParms {
	constructor(public isAdSell: 0 | 1) {
		super();
	}
}

export class ReportParms_DailyTask extends ReportParms {
	constructor(public dailyTaskBoxId: number) {
		super();
	}
}

/** Values for the report of a finished guide step: the descriptions of the step and its guide. */
export class ReportParams_Guide extends ReportParms {
	readonly mainGuideStr: string | undefined;
	readonly subGuideStr: string | undefined;

	constructor(
		public mainGuideId: number,
		public subGuideId: number,
	) {
		super();
		this.mainGuideStr = TGuideReport.getConfig(mainGuideId)?.desc;
		this.subGuideStr = TGuideReport.getConfig(subGuideId)?.desc;
	}

	override getReportParmas(): ReportedValues {
		return { [this.mainGuideId]: this.mainGuideStr, [this.subGuideId]: this.subGuideStr };
	}
}
