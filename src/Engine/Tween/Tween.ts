import { engine } from "../Running";
import { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";
import { CallStep, ParallelStep, RepeatStep, SequenceStep, type Step, TimedStep } from "./steps";

export type Easing = (progress: number) => number;

export const linear: Easing = (progress) => progress;
export const quadOut: Easing = (progress) => progress * (2 - progress);

type NumberFields<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** Values for number fields of an object. For a node, `scale` sets both axes. */
export type Aim<T> = NumberFields<T> & (T extends Node ? { scale?: number } : unknown);

/**
 * Changes the fields of an object over time, step by step: `tween(node).to(0.3, { opacity: 255 }).call(done).start()`.
 */
export class Tween<T extends object> {
	private steps: Step[] = [];
	private run: TweenRun | null = null;

	constructor(private readonly target: T) {}

	to(seconds: number, aim: Aim<T>, easing = linear): this {
		return this.addChange(seconds, aim, easing, (_from, value) => value);
	}

	by(seconds: number, change: Aim<T>, easing = linear): this {
		return this.addChange(seconds, change, easing, (from, value) => from + value);
	}

	/** Moves a node by (dx, dy) in one or more jumps. */
	jump(seconds: number, { dx = 0, dy = 0, height = 0, jumps = 1 }): this {
		const node = this.target as unknown as Node;
		return this.add(
			new TimedStep(seconds, () => {
				const { x, y } = node;
				return (progress) => {
					const hop = (progress * jumps) % 1;
					node.setPosition(x + dx * progress, y + dy * progress + height * 4 * hop * (1 - hop));
				};
			}),
		);
	}

	delay(seconds: number): this {
		return this.add(new TimedStep(seconds, () => () => {}));
	}

	set(values: Aim<T>): this {
		return this.add(new CallStep(() => Object.assign(this.target, spread(values))));
	}

	call(callback: () => void): this {
		return this.add(new CallStep(callback));
	}

	/** Runs these tweens at the same time. The next step begins when all of them have ended. */
	parallel(...tweens: { sequence(): Step }[]): this {
		return this.add(new ParallelStep(tweens.map((tween) => tween.sequence())));
	}

	/**
	 * Repeats all steps that were added before this call. `times` is the total number of rounds. The default is to repeat
	 * forever.
	 */
	repeat(times = Number.POSITIVE_INFINITY): this {
		this.steps = [new RepeatStep(this.sequence(), times)];
		return this;
	}

	/** Starts the tween. Resolves with true when the last step has ended, or with false if the tween ends earlier. */
	start(): Promise<boolean> {
		this.stop();
		this.run = new TweenRun(this.sequence(), ownerOf(this.target));
		return engine.tweens.start(this.run);
	}

	/** Stops the tween. The changed fields keep their current values. */
	stop(): void {
		if (this.run) engine.tweens.stop(this.run);
		this.run = null;
	}

	get isRunning(): boolean {
		return this.run !== null && !this.run.isOver;
	}

	private addChange(seconds: number, aim: Aim<T>, easing: Easing, end: (from: number, value: number) => number): this {
		const values = Object.entries(spread(aim));
		const target = this.target as Record<string, number>;
		return this.add(
			new TimedStep(seconds, () => {
				const changes = values.map(([field, value]) => ({ field, from: target[field], to: end(target[field], value) }));
				return (progress) => {
					const part = easing(progress);
					for (const { field, from, to } of changes) {
						target[field] = progress === 1 ? to : between(field, from, to, part);
					}
				};
			}),
		);
	}

	private add(step: Step): this {
		this.steps.push(step);
		return this;
	}

	/** Returns all steps that were added until now as a single step. */
	sequence(): Step {
		return new SequenceStep([...this.steps]);
	}
}

/** Single run of a tween, from its start to its end. */
export class TweenRun {
	isOver = false;
	startedInFrame = 0;
	resolve: (finished: boolean) => void = () => {};

	constructor(
		readonly step: Step,
		readonly owner: Node | null,
	) {}
}

export function tween<T extends object>(target: T): Tween<T> {
	return new Tween(target);
}

function ownerOf(target: object): Node | null {
	if (target instanceof Node) return target;
	return target instanceof Component ? target.node : null;
}

function spread<T>({ scale, ...values }: Aim<T> & { scale?: number }): Record<string, number> {
	return (scale === undefined ? values : { ...values, scaleX: scale, scaleY: scale }) as Record<string, number>;
}

/** Returns the value between `from` and `to`. For colours, red, green and blue are calculated separately. */
function between(field: string, from: number, to: number, part: number): number {
	if (field !== "color") return from + (to - from) * part;

	let color = 0;
	for (const shift of [16, 8, 0]) {
		const start = (from >> shift) & 255;
		const end = (to >> shift) & 255;
		color |= Math.round(start + (end - start) * part) << shift;
	}
	return color;
}
