/**
 * Row of the speed table that `npm run bench` prints. The default function of each `*.bench.ts` file returns such rows.
 */
export interface Row {
	what: string;
	figure: number;
	/** Unit of `figure`, for example "ms", "KB" or "times real time". */
	unit: string;
	/** Figure for comparison. If set, `atMost` and `atLeast` are limits for the ratio `figure / peer.figure`. */
	peer?: { name: string; figure: number };
	atMost?: number;
	atLeast?: number;
}

export function ratioOf({ figure, peer }: Row): number {
	return peer ? figure / peer.figure : figure;
}

export function isWithinLimits(row: Row): boolean {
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
		isWithinLimits(row) ? "yes" : "NO",
	]);
	const head = ["What", "Figure", "Peer", "Ratio", "Must hold", "Holds"];
	return [head, head.map(() => "---"), ...lines].map((cells) => `| ${cells.join(" | ")} |`).join("\n");
}

function short(figure: number): string {
	return String(Number(figure.toPrecision(3)));
}
