export interface AxisMeasures {
	/** Of one item. */
	item: number;
	spacing: number;
	/** Room before the first line and after the last. */
	start: number;
	end: number;
	view: number;
}

/**
 * One direction of a list: its lines (columns or rows), counted from where the list begins, and the few of them that exist as nodes.
 * These take turns: the one that leaves the view at one end comes back at the other.
 */
export class ListAxis {
	readonly pitch: number;
	lines = 1;
	/** Lines that exist as nodes. */
	block = 1;
	/** The first line in view. */
	first = 0;

	constructor(readonly measures: AxisMeasures) {
		this.pitch = measures.item + measures.spacing;
	}

	/** All lines that the view can show, and one more. */
	get visibleLines(): number {
		const { view, start, spacing } = this.measures;
		return Math.ceil((view - start + spacing) / this.pitch) + 1;
	}

	/** How many lines a content of that length has room for, at least one. */
	linesWithin(length: number): number {
		const { start, end, spacing } = this.measures;
		return Math.max(1, Math.floor((length - start - end + spacing) / this.pitch));
	}

	get length(): number {
		const { start, end, spacing } = this.measures;
		return start + end - spacing + this.lines * this.pitch;
	}

	/** A line is the first from the middle of the gap before it on. */
	scrollTo(distance: number, isEndless: boolean): void {
		const { start, spacing } = this.measures;
		const line = Math.floor((distance - start + spacing / 2) / this.pitch);
		this.first = isEndless ? line : Math.max(0, Math.min(line, this.lines - this.block));
	}

	/** Where a line of the block stands now: the first one in view or after it that is its turn. */
	lineOf(place: number): number {
		const turn = remainder(this.first, this.block);
		return place + this.first - turn + (place < turn ? this.block : 0);
	}

	/** From the content's beginning. */
	distanceOf(line: number): number {
		return this.measures.start + line * this.pitch;
	}
}

/** Never below 0. */
export function remainder(value: number, divisor: number): number {
	return ((value % divisor) + divisor) % divisor;
}
