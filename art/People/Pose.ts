/** Parts of a body that move separately. "all" is the whole person, who turns around the feet. */
export type Part = "all" | "body" | "head" | "nearArm" | "farArm" | "nearLeg" | "farLeg" | "weapon";

/**
 * Movement of a part away from its resting position. `turn` is a rotation in degrees, clockwise. `x` and `y` are in
 * design units. `stretch` is a factor for the height.
 */
export interface Offset {
	turn?: number;
	x?: number;
	y?: number;
	stretch?: number;
}

/** Offsets of the parts that are not at rest. A number is a rotation in degrees. */
export type Pose = Partial<Record<Part, number | Offset>>;

/** Pose at one moment of a movement. `at` is the moment, from 0 (start) to 1 (end). */
export type KeyFrame = Pose & { at: number };

export function poseAt(frames: readonly KeyFrame[], moment: number): Pose {
	const next = Math.max(
		1,
		frames.findIndex(({ at }) => at >= moment),
	);
	const { at: start, ...from } = frames[next - 1];
	const { at: end, ...to } = frames[next];
	const share = smooth((moment - start) / (end - start));

	const parts = new Set([...Object.keys(from), ...Object.keys(to)]) as Set<Part>;
	return Object.fromEntries([...parts].map((part) => [part, between(from[part], to[part], share)]));
}

export function fullOffset(offset: number | Offset = 0): Required<Offset> {
	const { turn = 0, x = 0, y = 0, stretch = 1 } = typeof offset === "number" ? { turn: offset } : offset;
	return { turn, x, y, stretch };
}

function between(one: number | Offset | undefined, other: number | Offset | undefined, share: number): Offset {
	const [from, to] = [fullOffset(one), fullOffset(other)];
	const blend = (field: keyof Offset) => from[field] + (to[field] - from[field]) * share;
	return { turn: blend("turn"), x: blend("x"), y: blend("y"), stretch: blend("stretch") };
}

/** Converts steady progress from 0 to 1 into progress that starts and ends slowly. */
function smooth(share: number): number {
	return share * share * (3 - 2 * share);
}
