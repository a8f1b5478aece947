/** Goal of a task with its current count. */
export class TaskDetail {
	private mFunComplete: (() => void) | null = null;
	private mFunUpdate: (() => void) | null = null;

	constructor(
		private mValue: number,
		private readonly mTotal: number,
		private readonly mDesc: string,
		private readonly mType: number,
		private readonly mTypeItemId: number,
	) {}

	get value(): number {
		return this.mValue;
	}

	get total(): number {
		return this.mTotal;
	}

	get desc(): string {
		return this.mDesc;
	}

	get type(): number {
		return this.mType;
	}

	get typeItemId(): number {
		return this.mTypeItemId;
	}

	SetFunComplete(complete: () => void): void {
		this.mFunComplete = complete;
	}

	SetFunUpdate(update: () => void): void {
		this.mFunUpdate = update;
	}

	/** Sets the count. Reports the completion if the goal is reached, even if the completion was already reported. */
	UpdateValue(value: number): void {
		if (value >= this.mTotal) {
			this.mValue = this.mTotal;
			this.mFunComplete?.();
		} else if (value !== this.mValue) {
			this.mValue = value;
			this.mFunUpdate?.();
		}
	}

	Reset(): void {
		this.mValue = 0;
	}

	IsComplete(): boolean {
		return this.nProgressPer >= 1;
	}

	/** Progress from 0 to 1. */
	get nProgressPer(): number {
		return this.mTotal > 0 ? Math.min(1, this.mValue / this.mTotal) : 1;
	}

	/** Progress as text, for example "3/5". */
	get sProgeress(): string {
		return `${Math.min(this.mValue, this.mTotal)}/${this.mTotal}`;
	}
}
