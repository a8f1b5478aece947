export interface Point {
	x: number;
	y: number;
}

export interface Size {
	width: number;
	height: number;
}

/** Rectangle. In the coordinates of nodes and of the world, `x` and `y` are its lower left corner. */
export interface Box extends Point, Size {}

export function boxContains(box: Box, point: Point): boolean {
	return point.x >= box.x && point.x <= box.x + box.width && point.y >= box.y && point.y <= box.y + box.height;
}

/** Returns the smallest box that contains all points. */
export function boxAround(points: readonly Point[]): Box {
	const xs = points.map((point) => point.x);
	const ys = points.map((point) => point.y);
	const x = Math.min(...xs);
	const y = Math.min(...ys);
	return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
