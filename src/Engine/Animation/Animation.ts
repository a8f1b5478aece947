import { logFailure } from "../Log";
import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Clip } from "./Clip";
import { Tracks } from "./Tracks";

/** Plays clips on its node and the node's descendants, one clip at a time. */
export class Animation extends Component {
	@stored clips: Clip[] = [];
	/** Clip that `play` uses if it is called without a name. If null, `play` uses the first clip in `clips`. */
	@stored defaultClip: Clip | null = null;
	@stored playsOnLoad = false;
	@stored speed = 1;

	private clip: Clip | null = null;
	private tracks: Tracks | null = null;
	/**
	 * Tracks of the clips that were played before. They are reused, because the search for the animated nodes takes time.
	 */
	private readonly tracksByClip = new Map<Clip, Tracks>();
	/** Number of times that a clip was started. */
	private startCount = 0;
	private seconds = 0;

	override onLoad(): void {
		if (this.playsOnLoad && !this.clip) this.play();
	}

	/**
	 * Plays a clip from its beginning. If `name` is undefined, plays the default clip, or the first clip if there is no
	 * default clip.
	 */
	play(name?: string): void {
		const clip = name === undefined ? (this.defaultClip ?? this.clips[0]) : this.clips.find((one) => one.name === name);
		if (!clip) {
			logFailure(`playing "${name ?? "the default clip"}" on "${this.node.path}"`, new Error("there is no such clip"));
			return;
		}
		this.clip = clip;
		this.tracks = this.tracksOf(clip);
		this.startCount++;
		this.seconds = 0;
		this.tracks.restart();
	}

	stop(): void {
		if (!this.clip) return;
		this.clip = null;
		this.node.emit("clip-stopped");
	}

	/** Clip that is playing now. Null if no clip is playing. */
	get currentClip(): Clip | null {
		return this.clip;
	}

	get time(): number {
		return this.seconds;
	}

	/** Jumps to this time in the clip, in seconds. Does not call the events that are skipped. */
	set time(seconds: number) {
		this.seconds = seconds;
		this.tracks?.show(seconds);
	}

	override animate(dt: number): void {
		const { clip, tracks } = this;
		if (!clip || !tracks) return;

		const length = clip.seconds;
		const isEndless = clip.record.loop && length > 0;
		let end = this.seconds + dt * this.speed;
		while (isEndless && end > length) {
			if (!this.advanceTo(clip, tracks, length)) return;
			this.seconds = 0;
			end -= length;
		}
		if (!this.advanceTo(clip, tracks, Math.min(end, length))) return;

		tracks.show(this.seconds);
		if (end >= length && !isEndless) this.finish();
	}

	/**
	 * Advances the clip to the time `end` and calls the events on the way. Returns false if an event has stopped,
	 * restarted or replaced the clip.
	 */
	private advanceTo({ record }: Clip, tracks: Tracks, end: number): boolean {
		const { seconds: start, startCount } = this;
		for (const [at, method] of record.events ?? []) {
			const isPassed = at <= end && (at > start || (start === 0 && at === 0));
			if (!isPassed) continue;

			tracks.show(at);
			this.callMethod(method);
			if (!this.clip || this.startCount !== startCount) return false;
		}
		this.seconds = end;
		return true;
	}

	private finish(): void {
		const { startCount } = this;
		this.node.emit("clip-finished");
		if (this.startCount === startCount) this.stop();
	}

	private tracksOf(clip: Clip): Tracks {
		const present = this.tracksByClip.get(clip);
		if (present?.hasAllNodes) return present;

		const tracks = new Tracks(this.node, clip.name, clip.record, clip.pictures);
		this.tracksByClip.set(clip, tracks);
		return tracks;
	}

	private callMethod(method: string): void {
		for (const component of this.node.components) {
			const operation = (component as unknown as Record<string, unknown>)[method];
			if (typeof operation !== "function") continue;
			try {
				operation.call(component);
			} catch (error) {
				logFailure(`${method} of ${component.name} on "${this.node.path}", called by a clip,`, error);
			}
		}
	}
}
