import {
	type EnumTaskType,
	type TaskGoal,
	THeroTargetEvent,
	TMonsterType,
	TTaskBoxBuildItemTypeInfo,
} from "@/Datas/TableConfig";

interface Task extends TaskGoal {
	id: number;
	task_type: 1 | 2;
}

/** Counts for all tasks at once, as the game does, whichever of them are current. */
export class TaskList<Row extends Task> {
	private readonly counts = new Map<number, number>();
	/** The tasks that count an event, by its type and the id that it names. */
	private readonly counting = new Map<string, Row[]>();

	constructor(readonly rows: Row[]) {}

	count(type: EnumTaskType, id: number, amount: number): void {
		const event = `${type} ${id}`;
		const rows = this.counting.get(event) ?? this.rows.filter((row) => row.target_type === type && passes(row, id));
		this.counting.set(event, rows);
		for (const row of rows) this.counts.set(row.id, this.countOf(row) + amount);
	}

	/** These become current: some of them count only from now on. */
	begin(rows: Row[]): void {
		for (const { task_type, id } of rows) if (task_type === 1) this.counts.delete(id);
	}

	isDone = (row: Row) => this.countOf(row) >= row.target_num - 1e-6;

	private countOf = ({ id }: Row) => this.counts.get(id) ?? 0;
}

/** Whether a task counts what happened to this good, monster, building or item. */
export function passes({ item_type, item_type_args: args }: TaskGoal, id: number): boolean {
	if (args.length === 0) return true;
	if (item_type > 2) return args.includes(id);
	if (args[0] === (item_type === 1 ? 1 : 101)) return true;
	const wishes = args.flatMap((group) => TTaskBoxBuildItemTypeInfo.getConfig(group)?.event_id ?? []);
	const named = wishes.map((wish) => THeroTargetEvent.getConfig(wish)?.event_type_args ?? 0);
	return item_type === 1
		? named.includes(id)
		: named.some((type) => TMonsterType.getConfig(type)?.monster_id.includes(id));
}
