import type { EnumTaskType, TaskGoal } from "@/Datas/TableConfig";
import { TaskBase } from "@/Logics/Games/Task/TaskBase";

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
export function passes({ item_type, item_type_args }: TaskGoal, id: number): boolean {
	return TaskBase.CheckItemLimitPass(item_type, item_type_args, id);
}
