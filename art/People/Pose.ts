/** The parts that move on their own. "all" is the whole person, turning about the feet. */
export type Part = "all" | "body" | "head" | "nearArm" | "farArm" | "nearLeg" | "farLeg" | "weapon";

/** How far a part is from where it rests: degrees (clockwise), design units, times its height. */
export interface Shift {
	turn?: number;
	x?: number;
	y?: number;
	stretch?: number;
}

/** A bare number is a turn. */
export type Pose = Partial<Record<Part, number | Shift>>;

/** A pose at a moment from 0 to 1; from one to the next the parts glide. */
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

export function shiftOf(shift: number | Shift = 0): Required<Shift> {
	const { turn = 0, x = 0, y = 0, stretch = 1 } = typeof shift === "number" ? { turn: shift } : shift;
	return { turn, x, y, stretch };
}

function between(one: number | Shift | undefined, other: number | Shift | undefined, share: number): Shift {
	const [from, to] = [shiftOf(one), shiftOf(other)];
	const glide = (field: keyof Shift) => from[field] + (to[field] - from[field]) * share;
	return { turn: glide("turn"), x: glide("x"), y: glide("y"), stretch: glide("stretch") };
}

/** Starts and ends gently. */
function smooth(share: number): number {
	return share * share * (3 - 2 * share);
}
