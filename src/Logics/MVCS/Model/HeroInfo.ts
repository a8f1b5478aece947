import {
	TFiveElement,
	type TFiveElementRow,
	THero,
	type THeroRow,
	THeroSchool,
	THeroTargetEvent,
	type THeroTargetEventRow,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Level } from "@/Logics/Commons/Level";
import type { StorageData_Hero_Info, StorageData_Hero_TargetInfo } from "@/Logics/Managers/NetManager/NetDataStructure";

/** Hero, as the windows show it. */
export class HeroInfo {
	readonly Lv: Level;
	readonly table: THeroRow;

	constructor(private record: StorageData_Hero_Info) {
		this.Lv = new Level(record.lv);
		this.table = THero.row(record.tid);
	}

	Refresh(record: StorageData_Hero_Info): void {
		this.record = record;
	}

	get Uid(): number {
		return this.record.uid;
	}

	get Icon(): string {
		return this.table.hero_icon;
	}

	get BodyIcon(): string {
		return this.table.hero_sf;
	}

	get FiveElementIcon(): string {
		return this.element?.icon ?? "";
	}

	get FiveElementName(): string {
		return this.element?.name ?? "";
	}

	get School(): string {
		return THeroSchool.getConfig(this.table.sect)?.sect_name ?? "";
	}

	/** Wishes that the hero has given up, followed by wishes that are still open. */
	get ShowTargetList(): HeroTargetInfo[] {
		const targets = this.targets;
		return [...targets.filter(({ isMiss }) => isMiss), ...targets.filter(({ isFinish }) => !isFinish)];
	}

	/** Price of all open wishes, in gold. */
	get Money(): number {
		const costs = this.targets.map((target) => (target.isFinish ? 0 : target.Price * target.needCount));
		return Math.trunc(costs.reduce((sum, cost) => sum + cost, 0));
	}

	get MoneyStr(): string {
		return String(this.Money);
	}

	private get element(): TFiveElementRow | undefined {
		return TFiveElement.getConfig(this.table.hero_prop);
	}

	private get targets(): HeroTargetInfo[] {
		return this.record.needTargetList.map((target) => new HeroTargetInfo(target));
	}
}

/** Wish of a hero, such as an item to buy or a monster to fight. */
export class HeroTargetInfo {
	readonly table: THeroTargetEventRow;
	readonly eventId: number;
	readonly needCount: number;
	readonly isFinish: boolean;
	/** True if the hero has given up the wish before getting enough. */
	readonly isMiss: boolean;

	constructor({ tid, needCount, hasCount, finishOrder }: StorageData_Hero_TargetInfo) {
		this.table = THeroTargetEvent.row(tid);
		this.eventId = tid;
		this.needCount = needCount;
		this.isFinish = finishOrder > 0;
		this.isMiss = this.isFinish && hasCount < needCount;
	}

	get countStr(): string {
		return `x${this.needCount}`;
	}

	/**
	 * Price of one unit, in gold. Comes from the worker who makes the goods, or from the table if no such worker has a
	 * job.
	 */
	get Price(): number {
		return CommonHelper.GetItemPricesByHerolists(this.table.worker_id_arr)?.Price || this.table.price;
	}
}
