import { Sound } from "@/Engine/Audio/Sound";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_Load } from "../Load/BFW_Load";
import { BFW_AudioComponentGroup } from "./BFW_AudioComponentGroup";
import { BFW_RunAudioControl } from "./BFW_RunAudioControl";

/** Plays music and effects. The volume and mute settings are not saved. */
export class BFW_Audio {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.AudioConfig)
	static Debug: BFW_Debug;

	private mLoader!: BFW_Load;
	/** Plays the music. The same tune cannot play twice at the same time. */
	private mMusicControl!: BFW_RunAudioControl;
	private mEffectControl!: BFW_RunAudioControl;
	private mMute_Music = false;
	private mVolume_Music = 1;
	private mMute_Effect = false;
	private mVolume_Effect = 1;

	OnInit(): void {
		const group = BFW_AudioComponentGroup.Create(BFW_Config.AudioConfig.IsUseAudioSource);
		this.mLoader = new BFW_Load();
		this.mLoader.OnInit();
		this.mMusicControl = new BFW_RunAudioControl(false, group);
		this.mEffectControl = new BFW_RunAudioControl(true, group);
		this.mMusicControl.RegisterLoadFunc((url) => this.load(BFW_Config.AudioConfig.MusicBundleName, url));
		this.mEffectControl.RegisterLoadFunc((url) => this.load(BFW_Config.AudioConfig.EffectBundleName, url));
	}

	OnUpdate(seconds: number): void {
		this.mMusicControl.Update(seconds);
		this.mEffectControl.Update(seconds);
	}

	OnLateUpdate(): void {}

	OnDispose(): void {
		this.mMusicControl.Dispose();
		this.mEffectControl.Dispose();
		this.mLoader.OnDispose();
		BFW_AudioComponentGroup.Destroy();
	}

	// ---- music

	/**
	 * Plays a tune and returns the clip's id. If `isControlOther` is true, pauses or stops the other tunes, as set in
	 * `IsPlayMusicStopOther`.
	 */
	PlayMusic(name: string, isLoop = false, isControlOther = false): number {
		const { MusicUrl, IsPlayMusicStopOther } = BFW_Config.AudioConfig;
		const { ControlState_None, ControlState_Pause, ControlState_Stop } = BFW_RunAudioControl;
		const control = IsPlayMusicStopOther ? ControlState_Stop : ControlState_Pause;
		return this.mMusicControl.Play(MusicUrl + name, isLoop ? -1 : 1, isControlOther ? control : ControlState_None);
	}

	PauseMusic(name: string): void {
		const { MusicUrl, IsPauseMusicResumeOther } = BFW_Config.AudioConfig;
		this.mMusicControl.Pause(MusicUrl + name, IsPauseMusicResumeOther);
	}

	ResumeMusic(name: string): void {
		this.mMusicControl.Resume(BFW_Config.AudioConfig.MusicUrl + name);
	}

	StopMusic(name: string): void {
		this.mMusicControl.Stop(BFW_Config.AudioConfig.MusicUrl + name);
	}

	// ---- effects; `clip` is the id of the clip or its full path

	/** Plays an effect and returns the clip's id. A loop count of -1 repeats the effect without end. */
	PlayEffect(name: string, loopCount?: number): number {
		return this.mEffectControl.Play(BFW_Config.AudioConfig.EffectUrl + name, loopCount || 1);
	}

	PauseEffect(clip: string | number): void {
		this.mEffectControl.Pause(clip);
	}

	ResumeEffect(clip: string | number): void {
		this.mEffectControl.Resume(clip);
	}

	StopEffect(clip: string | number): void {
		this.mEffectControl.Stop(clip);
	}

	// ---- music and effects

	Pause(): void {
		this.mMusicControl.PauseAll();
		this.mEffectControl.PauseAll();
	}

	Resume(): void {
		this.mMusicControl.ResumeAll();
		this.mEffectControl.ResumeAll();
	}

	/** Returns whether the clip is loading, playing or paused. `clip` is the clip's id or full path. */
	IsPlaying(clip: string | number): boolean {
		return this.mMusicControl.IsPlaying(clip) || this.mEffectControl.IsPlaying(clip);
	}

	get Mute_Music(): boolean {
		return this.mMute_Music;
	}

	set Mute_Music(value: boolean) {
		this.mMute_Music = value;
		this.UpdateMusicVolume();
	}

	get Volume_Music(): number {
		return this.mVolume_Music;
	}

	set Volume_Music(value: number) {
		this.mVolume_Music = value;
		this.UpdateMusicVolume();
	}

	get Mute_Effect(): boolean {
		return this.mMute_Effect;
	}

	set Mute_Effect(value: boolean) {
		this.mMute_Effect = value;
		this.UpdateEffectVolume();
	}

	get Volume_Effect(): number {
		return this.mVolume_Effect;
	}

	set Volume_Effect(value: number) {
		this.mVolume_Effect = value;
		this.UpdateEffectVolume();
	}

	private UpdateMusicVolume(): void {
		this.mMusicControl.UpdateVolume(this.mVolume_Music);
		this.mMusicControl.UpdateMute(this.mMute_Music);
	}

	private UpdateEffectVolume(): void {
		this.mEffectControl.UpdateVolume(this.mVolume_Effect);
		this.mEffectControl.UpdateMute(this.mMute_Effect);
	}

	private load(bundle: string, url: string): Promise<Sound | null> {
		return this.mLoader.AsyncLoadAsset(bundle, url, Sound);
	}
}
