export interface AxisMeasures {
	/** Length of one item in the direction of the axis. */
	item: number;
	spacing: number;
	/** Space before the first line. `end` is the space after the last line. */
	start: number;
	end: number;
	view: number;
}

/**
 * Calculates the positions in a list along one axis. A line is a row or a column. Only the lines near the view exist as
 * nodes.
 */
export class ListAxis {
	readonly pitch: number;
	lines = 1;
	/** Largest number of lines that exist as nodes at the same time. */
	nodeLines = 1;
	/**
	 * Index of the first line that exists as nodes. In an endless list, the index can be negative or larger than `lines`.
	 */
	first = 0;

	constructor(readonly measures: AxisMeasures) {
		this.pitch = measures.item + measures.spacing;
	}

	/**
	 * Number of lines that are needed to fill the view. Includes one extra line, because the first line can be partly
	 * hidden.
	 */
	get visibleLines(): number {
		const { view, start, spacing } = this.measures;
		return Math.ceil((view - start + spacing) / this.pitch) + 1;
	}

	/** Returns how many lines fit into this length. Returns at least 1. */
	linesWithin(length: number): number {
		const { start, end, spacing } = this.measures;
		return Math.max(1, Math.floor((length - start - end + spacing) / this.pitch));
	}

	get length(): number {
		const { start, end, spacing } = this.measures;
		return start + end - spacing + this.lines * this.pitch;
	}

	/** Updates `first` after scrolling. `distance` is the length of the content before the view. */
	scrollTo(distance: number, isEndless: boolean): void {
		const { start, spacing } = this.measures;
		const line = Math.floor((distance - start + spacing / 2) / this.pitch);
		this.first = isEndless ? line : Math.max(0, Math.min(line, this.lines - this.nodeLines));
	}

	/** Returns which line of the list is shown by the line of nodes with the index `nodeLine`. */
	lineAt(nodeLine: number): number {
		const turn = remainder(this.first, this.nodeLines);
		return nodeLine + this.first - turn + (nodeLine < turn ? this.nodeLines : 0);
	}

	/** Returns the distance from the beginning of the content to a line. */
	distanceOf(line: number): number {
		return this.measures.start + line * this.pitch;
	}
}

/** Returns the remainder of a division by a positive number. The result is never negative, unlike the result of `%`. */
export function remainder(value: number, divisor: number): number {
	return ((value % divisor) + divisor) % divisor;
}
