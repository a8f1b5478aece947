import type { Sound } from "@/Engine/Audio/Sound";
import { EnumControlOtherAudioState } from "./EnumControlOtherAudioState";

const ENDLESS = -1;

/**
 * State of one playback of a clip. The game ("initiative") and other clips ("passive") can pause the playback. The
 * playback continues when both pauses have ended.
 */
export class ClipInfo {
	private static sClipId = 0;

	readonly Id = ++ClipInfo.sClipId;
	Clip: Sound | null = null;
	Volume = 1;
	IsMute = false;
	IsLoading = true;
	IsPlaying = false;
	IsStop = false;

	private mCurLoopCount = 0;
	private mCurRunTime = 0;
	private mDuration = Number.POSITIVE_INFINITY;
	private mIsInitiativePause = false;
	private mIsPassivePause = false;

	constructor(
		readonly Url: string,
		private readonly mLoopCount = 1,
		readonly ControlOtherAudioState = EnumControlOtherAudioState.eNone,
	) {}

	get IsOverDuration(): boolean {
		return this.mCurRunTime >= this.mDuration;
	}

	/** True if the clip must start at least once more. */
	get IsLoop(): boolean {
		return this.mLoopCount === ENDLESS || this.mCurLoopCount < this.mLoopCount;
	}

	get CanLoop(): boolean {
		return this.IsOverDuration && this.IsLoop;
	}

	get CanDispose(): boolean {
		return !this.IsLoading && (this.IsStop || (this.IsOverDuration && !this.IsLoop));
	}

	/** Ends the loading state. Stops the playback if the clip could not be loaded. */
	LoadOver(isLoaded: boolean): void {
		this.IsLoading = false;
		if (!isLoaded) this.IsStop = true;
	}

	/** Starts the loaded clip. If the playback was paused during the loading, it stays paused. */
	Play(clip: Sound, volume: number, isMute: boolean): void {
		if (this.IsStop) return;

		this.Clip = clip;
		this.Volume = volume;
		this.IsMute = isMute;
		this.mDuration = clip.seconds;
		this.mCurLoopCount = 1;
		this.mCurRunTime = 0;
		this.updateIsPlaying();
	}

	/** Counts the repetitions that have begun since the last frame. */
	PlayLoop(): void {
		const played = Math.floor(this.mCurRunTime / this.mDuration);
		const rounds = this.mLoopCount === ENDLESS ? played : Math.min(played, this.mLoopCount - this.mCurLoopCount);
		this.mCurLoopCount += rounds;
		this.mCurRunTime -= rounds * this.mDuration;
	}

	Pause(isInitiative: boolean): void {
		this.setPause(isInitiative, true);
	}

	/** Ends the game's own pause if `isInitiative` is true. Otherwise, ends the pause that another clip has caused. */
	Resume(isInitiative: boolean): void {
		this.setPause(isInitiative, false);
	}

	Stop(): void {
		this.IsStop = true;
		this.IsPlaying = false;
	}

	UpdateRunTime(seconds: number): void {
		if (this.IsPlaying) this.mCurRunTime += seconds;
	}

	private setPause(isInitiative: boolean, value: boolean): void {
		if (this.IsStop) return;

		if (isInitiative) this.mIsInitiativePause = value;
		else this.mIsPassivePause = value;
		this.updateIsPlaying();
	}

	private updateIsPlaying(): void {
		this.IsPlaying = this.Clip !== null && !this.mIsInitiativePause && !this.mIsPassivePause;
	}
}
