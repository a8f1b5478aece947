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
 * Measures of a list in one direction. A line is a column or a row of the list. Only a few lines exist as nodes. When
 * such a line leaves the view at one end, its nodes show the next line at the other end.
 */
export class ListAxis {
	readonly pitch: number;
	lines = 1;
	/** Number of lines that exist as nodes. */
	nodeLines = 1;
	/**
	 * Index of the first line that exists as nodes, starting at 0. In an endless list, the index can also be negative or
	 * higher than the index of the last line.
	 */
	first = 0;

	constructor(readonly measures: AxisMeasures) {
		this.pitch = measures.item + measures.spacing;
	}

	/** Number of lines that fill the view, and one more, because the view can begin in the middle of a line. */
	get visibleLines(): number {
		const { view, start, spacing } = this.measures;
		return Math.ceil((view - start + spacing) / this.pitch) + 1;
	}

	/** Returns how many lines fit into a content of this length. Returns at least 1. */
	linesWithin(length: number): number {
		const { start, end, spacing } = this.measures;
		return Math.max(1, Math.floor((length - start - end + spacing) / this.pitch));
	}

	get length(): number {
		const { start, end, spacing } = this.measures;
		return start + end - spacing + this.lines * this.pitch;
	}

	/**
	 * Updates `first` after scrolling. `distance` is the distance from the beginning of the content to the beginning of
	 * the view.
	 */
	scrollTo(distance: number, isEndless: boolean): void {
		const { start, spacing } = this.measures;
		const line = Math.floor((distance - start + spacing / 2) / this.pitch);
		this.first = isEndless ? line : Math.max(0, Math.min(line, this.lines - this.nodeLines));
	}

	/** Returns the index of the line that a line of nodes shows now. `nodeLine` goes from 0 to `nodeLines - 1`. */
	lineAt(nodeLine: number): number {
		const turn = remainder(this.first, this.nodeLines);
		return nodeLine + this.first - turn + (nodeLine < turn ? this.nodeLines : 0);
	}

	/** Returns the distance from the beginning of the content to a line. */
	distanceOf(line: number): number {
		return this.measures.start + line * this.pitch;
	}
}

/** Returns the remainder of a division. The result is never negative, unlike the result of `%`. */
export function remainder(value: number, divisor: number): number {
	return ((value % divisor) + divisor) % divisor;
}
