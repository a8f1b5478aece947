import type { Sound } from "@/Engine/Audio/Sound";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import type { BFW_ABS_AudioComponentGroup } from "./BFW_ABS_AudioComponentGroup";
import { ClipInfo } from "./ClipInfo";
import { EnumControlOtherAudioState } from "./EnumControlOtherAudioState";

/** Loads a clip. Returns null if the clip cannot be loaded, and never rejects. */
export type LoadClip = (url: string) => Promise<Sound | null>;

/** Plays the clips of one channel: music or effects. A clip is identified by its id or its path. */
export class BFW_RunAudioControl {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.AudioConfig)
	static Debug: BFW_Debug;

	static readonly ControlState_None = EnumControlOtherAudioState.eNone;
	static readonly ControlState_Pause = EnumControlOtherAudioState.ePause;
	static readonly ControlState_Stop = EnumControlOtherAudioState.eStop;

	/** Clips by their id, oldest first. Clips that have ended stay here until the next `Update`. */
	private readonly mRunClipInfo = new Map<number, ClipInfo>();
	/**
	 * Ids of the clips that silence all other clips. The newest clip comes last. It also silences the older clips in this
	 * list.
	 */
	private mFirstClipIdList: number[] = [];
	private mLoadFunc: LoadClip | null = null;
	private mIsMute = false;
	private mVolume = 1;

	constructor(
		private readonly mCanPlaySameClip: boolean,
		private readonly mAudioComponent: BFW_ABS_AudioComponentGroup,
	) {}

	RegisterLoadFunc(load: LoadClip): void {
		this.mLoadFunc = load;
	}

	/**
	 * Plays the clip after loading it. Music that is already playing does not start again. Returns the clip's id without
	 * waiting. A loop count of -1 repeats the clip without end.
	 */
	Play(url: string, loopCount = 1, controlState = EnumControlOtherAudioState.eNone): number {
		if (!this.mLoadFunc) {
			BFW_RunAudioControl.Debug.Error("未向音频控制器注册加载方法");
			return 0;
		}
		const running = this.mCanPlaySameClip ? undefined : this.GetClipInfo(url);
		if (running) {
			BFW_RunAudioControl.Debug.Warn(`已经播放<${url}>了`);
			return running.Id;
		}
		const info = new ClipInfo(url, loopCount, controlState);
		this.CacheClipInfo(info);
		this.mLoadFunc(url).then((clip) => this.StartAudioComponent(info, clip));
		return info.Id;
	}

	/** Pauses the clip. If `isResumeOther` is true, resumes clips that this clip had paused. */
	Pause(clip: string | number, isResumeOther = false): void {
		const info = this.find(clip);
		if (!info) return;

		this.PauseAudioComponent(info, true);
		if (isResumeOther && this.pausesOthers(info)) this.ResumeOther();
	}

	Resume(clip: string | number): void {
		const info = this.find(clip);
		if (!info) return;

		this.ResumeAudioComponent(info, true);
		if (this.pausesOthers(info)) this.PauseOther();
	}

	Stop(clip: string | number): void {
		const info = this.find(clip);
		if (!info) return;

		this.StopAudioComponent(info);
		if (this.pausesOthers(info)) this.ResumeOther();
		this.ClearClipInfo(info.Id);
	}

	PauseAll(): void {
		for (const info of this.mRunClipInfo.values()) this.PauseAudioComponent(info, true);
	}

	ResumeAll(): void {
		for (const info of this.mRunClipInfo.values()) this.ResumeAudioComponent(info, true);
	}

	/** Counts the repetitions and removes clips that have ended. `seconds` is the time since the previous frame. */
	Update(seconds: number): void {
		for (const info of this.mRunClipInfo.values()) {
			info.UpdateRunTime(seconds);
			if (info.CanLoop) info.PlayLoop();
			if (info.CanDispose) this.Stop(info.Id);
		}
	}

	UpdateVolume(volume: number): void {
		this.mVolume = volume;
		this.UpdateAudioComponent();
	}

	UpdateMute(isMute: boolean): void {
		this.mIsMute = isMute;
		this.UpdateAudioComponent();
	}

	/** Returns true while the clip is loading, playing or paused. */
	IsPlaying(clip: string | number): boolean {
		return this.GetClipInfo(clip) !== undefined;
	}

	/** Forgets all clips, but does not stop sounds that are playing. */
	Dispose(): void {
		this.mRunClipInfo.clear();
		this.mFirstClipIdList = [];
	}

	/**
	 * Starts the clip after it has been loaded, unless the clip was stopped in the meantime. `clip` is null if the clip
	 * could not be loaded.
	 */
	private StartAudioComponent(info: ClipInfo, clip: Sound | null): void {
		if (!this.mRunClipInfo.has(info.Id)) {
			BFW_RunAudioControl.Debug.Warn(`不存在音频：<${info.Url}>的音频信息`);
			return;
		}
		info.LoadOver(clip !== null);
		if (!clip || info.IsStop) return;

		if (info.ControlOtherAudioState === EnumControlOtherAudioState.ePause) this.PauseOther();
		if (info.ControlOtherAudioState === EnumControlOtherAudioState.eStop) this.StopOther();
		if (this.mFirstClipIdList.length > 0 && !this.IsCurFirstClipInfoId(info.Id)) info.Pause(false);
		info.Play(clip, this.mVolume, this.mIsMute);
		this.mAudioComponent.Play(info);
		if (!info.IsPlaying) this.mAudioComponent.Pause(info.Id);
	}

	private CacheClipInfo(info: ClipInfo): void {
		this.mRunClipInfo.set(info.Id, info);
		if (info.ControlOtherAudioState === EnumControlOtherAudioState.ePause) this.mFirstClipIdList.push(info.Id);
		if (info.ControlOtherAudioState === EnumControlOtherAudioState.eStop) this.mFirstClipIdList = [info.Id];
	}

	private ClearClipInfo(id: number): void {
		this.mRunClipInfo.delete(id);
		this.mFirstClipIdList = this.mFirstClipIdList.filter((one) => one !== id);
	}

	/** Returns the clip with this id, or the oldest clip with this path. */
	private GetClipInfo(clip: string | number): ClipInfo | undefined {
		if (typeof clip === "number") return this.mRunClipInfo.get(Math.trunc(clip));
		for (const info of this.mRunClipInfo.values()) {
			if (info.Url === clip) return info;
		}
		return undefined;
	}

	private find(clip: string | number): ClipInfo | undefined {
		const info = this.GetClipInfo(clip);
		if (!info) BFW_RunAudioControl.Debug.Warn(`不存在<${clip}>的音频信息`);
		return info;
	}

	private IsCurFirstClipInfoId(id: number): boolean {
		return this.mFirstClipIdList.at(-1) === id;
	}

	private pausesOthers({ Id, ControlOtherAudioState }: ClipInfo): boolean {
		return ControlOtherAudioState === EnumControlOtherAudioState.ePause && this.IsCurFirstClipInfoId(Id);
	}

	private PauseOther(): void {
		for (const info of this.otherClips()) this.PauseAudioComponent(info, false);
	}

	/**
	 * Stops all clips except the last clip in `mFirstClipIdList`. A later `Update` removes the stopped clips from
	 * `mRunClipInfo`.
	 */
	private StopOther(): void {
		for (const info of this.otherClips()) this.StopAudioComponent(info);
	}

	/** Resumes the previous clip in `mFirstClipIdList`. Resumes all other clips if there is no previous one. */
	private ResumeOther(): void {
		const ids = this.mFirstClipIdList;
		for (let index = ids.length - 2; index >= 0; index--) {
			const previous = this.mRunClipInfo.get(ids[index]);
			if (previous) {
				this.ResumeAudioComponent(previous, false);
				return;
			}
			ids.splice(index, 1);
		}
		for (const info of this.otherClips()) this.ResumeAudioComponent(info, false);
	}

	private otherClips(): ClipInfo[] {
		return [...this.mRunClipInfo.values()].filter((info) => !this.IsCurFirstClipInfoId(info.Id));
	}

	private PauseAudioComponent(info: ClipInfo, isInitiative: boolean): void {
		info.Pause(isInitiative);
		if (!info.IsPlaying) this.mAudioComponent.Pause(info.Id);
	}

	private ResumeAudioComponent(info: ClipInfo, isInitiative: boolean): void {
		info.Resume(isInitiative);
		if (info.IsPlaying) this.mAudioComponent.Resume(info.Id);
	}

	private StopAudioComponent(info: ClipInfo): void {
		info.Stop();
		this.mAudioComponent.Stop(info.Id);
	}

	/** Applies the volume and the mute setting of the channel to all clips. */
	private UpdateAudioComponent(): void {
		for (const info of this.mRunClipInfo.values()) {
			info.Volume = this.mVolume;
			info.IsMute = this.mIsMute;
			this.mAudioComponent.UpdateVolume(info);
		}
	}
}
