/**
 * One line of the speed table. A file `bench/<theme>.bench.ts` exports by default a function that measures and
 * answers its rows; `npm run bench` finds it by its name.
 */
export interface Row {
	what: string;
	figure: number;
	/** "ms", "KB", "times real time". */
	unit: string;
	/** The same work done by the best we know, measured in the same run. Then the bound is on figure / peer. */
	peer?: { name: string; figure: number };
	atMost?: number;
	atLeast?: number;
}

export function ratioOf({ figure, peer }: Row): number {
	return peer ? figure / peer.figure : figure;
}

export function holds(row: Row): boolean {
	const { atMost = Number.POSITIVE_INFINITY, atLeast = Number.NEGATIVE_INFINITY } = row;
	const ratio = ratioOf(row);
	return ratio <= atMost && ratio >= atLeast;
}

export function tableOf(rows: Row[]): string {
	const lines = rows.map((row) => [
		row.what,
		`${short(row.figure)} ${row.unit}`,
		row.peer ? `${short(row.peer.figure)} ${row.unit} (${row.peer.name})` : "",
		row.peer ? short(ratioOf(row)) : "",
		row.atMost === undefined ? `at least ${row.atLeast}` : `at most ${row.atMost}`,
		holds(row) ? "yes" : "NO",
	]);
	const head = ["What", "Figure", "Peer", "Ratio", "Must hold", "Holds"];
	return [head, head.map(() => "---"), ...lines].map((cells) => `| ${cells.join(" | ")} |`).join("\n");
}

function short(figure: number): string {
	return String(Number(figure.toPrecision(3)));
}
