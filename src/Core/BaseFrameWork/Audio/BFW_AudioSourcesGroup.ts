/*
 * Keeps one `AudioSource` per started clip, found by the clip's id. `Play` takes an idle
 * component, or adds one to the node if none is idle, and `Stop` moves it back to the idle list.
 * `Pause`, `Resume` and `UpdateVolume` do nothing for an id without a component, such as that of a
 * clip that is still loading.
 */
import { AudioSource } from "@/Engine/Audio/AudioSource";
import { BFW_ABS_AudioComponentGroup } from "./BFW_ABS_AudioComponentGroup";
import type { ClipInfo } from "./ClipInfo";

/** Plays clips through `AudioSource` components on its node. Reuses the components of stopped clips. */
export class BFW_AudioSourcesGroup extends BFW_ABS_AudioComponentGroup {
	private readonly mActiveAudioSourcesDic = new Map<number, AudioSource>();
	/** Idle components. The component that stopped first is reused first. */
	private readonly mInactiveAudioSources: AudioSource[] = [];

	override Play(info: ClipInfo): void {
		const source = this.mInactiveAudioSources.shift() ?? this.node.addComponent(AudioSource);
		source.sound = info.Clip;
		source.loop = info.IsLoop;
		source.volume = info.Volume;
		source.mute = info.IsMute;
		source.play();
		this.mActiveAudioSourcesDic.set(info.Id, source);
	}

	override Pause(clipId: number): void {
		this.mActiveAudioSourcesDic.get(clipId)?.pause();
	}

	override Resume(clipId: number): void {
		this.mActiveAudioSourcesDic.get(clipId)?.resume();
	}

	override Stop(clipId: number): void {
		const source = this.mActiveAudioSourcesDic.get(clipId);
		// `BFW_RunAudioControl` stops a clip a second time when it removes one that another clip
		// has stopped. The entry is gone by then, so the component does not enter the idle list
		// twice.
		if (!source) return;

		source.stop();
		this.mActiveAudioSourcesDic.delete(clipId);
		this.mInactiveAudioSources.push(source);
	}

	override UpdateVolume({ Id, Volume, IsMute }: ClipInfo): void {
		const source = this.mActiveAudioSourcesDic.get(Id);
		if (!source) return;

		source.volume = Volume;
		source.mute = IsMute;
	}

	override onDestroy(): void {
		for (const source of this.mActiveAudioSourcesDic.values()) source.stop();
		this.mActiveAudioSourcesDic.clear();
		this.mInactiveAudioSources.length = 0;
	}
}
