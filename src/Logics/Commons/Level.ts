/** A level with its experience. Whoever owns it raises it and says what the next one needs. */
export class Level {
	/** The experience that leads to the next level; 0 at the last. */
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

	/** How much of the way to the next level is done, in whole hundredths. */
	get ExpRate(): number {
		const rate = this.exp / this.needUpgradeExp;
		return Number.isFinite(rate) ? Math.trunc(rate * 100) / 100 : 0;
	}
}
