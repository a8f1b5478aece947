import type { Sound } from "@/Engine/Audio/Sound";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import type { BFW_ABS_AudioComponentGroup } from "./BFW_ABS_AudioComponentGroup";
import { ClipInfo } from "./ClipInfo";
import { EnumControlOtherAudioState } from "./EnumControlOtherAudioState";

/** Gives the clip, or nothing when it cannot be had; never rejects. */
export type LoadClip = (url: string) => Promise<Sound | null>;

/** Keeps the books of one channel: what plays, how long and how often, and who pauses whom. A clip is named by its id or by its path. */
export class BFW_RunAudioControl {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.AudioConfig)
	static Debug: BFW_Debug;

	static readonly ControlState_None = EnumControlOtherAudioState.eNone;
	static readonly ControlState_Pause = EnumControlOtherAudioState.ePause;
	static readonly ControlState_Stop = EnumControlOtherAudioState.eStop;

	/** In the order of their ids. */
	private readonly mRunClipInfo = new Map<number, ClipInfo>();
	/** Clips that hold the others back; the last one rules. */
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

	/** The clip's id, at once; it is heard when it has been loaded. A loop count of -1 never ends. */
	Play(url: string, loopCount = 1, controlState = EnumControlOtherAudioState.eNone): number {
		if (!this.mLoadFunc) {
			BFW_RunAudioControl.Debug.Error("未向音频控制器注册加载方法");
			return 0;
		}
		const present = this.mCanPlaySameClip ? undefined : this.GetClipInfo(url);
		if (present) {
			BFW_RunAudioControl.Debug.Warn(`已经播放<${url}>了`);
			return present.Id;
		}
		const info = new ClipInfo(url, loopCount, controlState);
		this.CacheClipInfo(info);
		this.mLoadFunc(url).then((clip) => this.StartAudioComponent(info, clip));
		return info.Id;
	}

	/** With `isResumeOther` the clips that it held back go on meanwhile. */
	Pause(clip: string | number, isResumeOther = false): void {
		const info = this.find(clip);
		if (!info) return;

		this.PauseAudioComponent(info, true);
		if (isResumeOther && this.holdsOthers(info)) this.ResumeOther();
	}

	Resume(clip: string | number): void {
		const info = this.find(clip);
		if (!info) return;

		this.ResumeAudioComponent(info, true);
		if (this.holdsOthers(info)) this.PauseOther();
	}

	Stop(clip: string | number): void {
		const info = this.find(clip);
		if (!info) return;

		this.StopAudioComponent(info);
		if (this.holdsOthers(info)) this.ResumeOther();
		this.ClearClipInfo(info.Id);
	}

	PauseAll(): void {
		for (const info of this.mRunClipInfo.values()) this.PauseAudioComponent(info, true);
	}

	ResumeAll(): void {
		for (const info of this.mRunClipInfo.values()) this.ResumeAudioComponent(info, true);
	}

	/** Each frame. */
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

	/** Also while it is loading or paused. */
	IsPlaying(clip: string | number): boolean {
		return this.GetClipInfo(clip) !== undefined;
	}

	/** What is heard goes on. */
	Dispose(): void {
		this.mRunClipInfo.clear();
		this.mFirstClipIdList = [];
	}

	/** The clip has been loaded, or cannot be had. */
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

	/** By path the one that was asked for first. */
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

	private holdsOthers({ Id, ControlOtherAudioState }: ClipInfo): boolean {
		return ControlOtherAudioState === EnumControlOtherAudioState.ePause && this.IsCurFirstClipInfoId(Id);
	}

	private PauseOther(): void {
		for (const info of this.otherClips()) this.PauseAudioComponent(info, false);
	}

	/** They leave the books with the next update. */
	private StopOther(): void {
		for (const info of this.otherClips()) this.StopAudioComponent(info);
	}

	/** The clip that ruled before goes on, or everybody when there was none. */
	private ResumeOther(): void {
		const rulers = this.mFirstClipIdList;
		for (let place = rulers.length - 2; place >= 0; place--) {
			const before = this.mRunClipInfo.get(rulers[place]);
			if (before) {
				this.ResumeAudioComponent(before, false);
				return;
			}
			rulers.splice(place, 1);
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

	/** All clips are as loud as the channel. */
	private UpdateAudioComponent(): void {
		for (const info of this.mRunClipInfo.values()) {
			info.Volume = this.mVolume;
			info.IsMute = this.mIsMute;
			this.mAudioComponent.UpdateVolume(info);
		}
	}
}
