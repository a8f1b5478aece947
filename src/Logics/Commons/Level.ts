/** Level with experience. This class does not raise the level when there is enough experience. */
export class Level {
	needUpgradeExp = 0;
	isMaxLevel = false;

	constructor(
		public lv: number,
		public exp = 0,
	) {}

	get LvStr(): string {
		return `Lv.${this.lv}`;
	}

	get ExpStr(): string {
		return `经验值:${this.exp}`;
	}

	get ExpNumberStr(): string {
		return `${this.exp}/${this.needUpgradeExp}`;
	}

	/** Progress to the next level: 0.5 for half the experience. Rounded down to hundredths. */
	get ExpRate(): number {
		const rate = this.exp / this.needUpgradeExp;
		return Number.isFinite(rate) ? Math.trunc(rate * 100) / 100 : 0;
	}
}
