import { AudioHandles } from "@/Engine/Audio/AudioHandles";
import { BFW_ABS_AudioComponentGroup } from "./BFW_ABS_AudioComponentGroup";
import type { ClipInfo } from "./ClipInfo";

/** Plays clips through `AudioHandles`, which has no mute setting. Muted clips therefore play with volume 0. */
export class BFW_AudioEngineGroup extends BFW_ABS_AudioComponentGroup {
	private readonly mAudioEngineIdDic = new Map<number, number>();
	private readonly mAudioEngine = new AudioHandles();

	override Play(info: ClipInfo): void {
		if (!info.Clip) return;
		this.mAudioEngineIdDic.set(info.Id, this.mAudioEngine.play(info.Clip, info.IsLoop, heardVolume(info)));
	}

	override Pause(clipId: number): void {
		this.mAudioEngine.pause(this.handleOf(clipId));
	}

	override Resume(clipId: number): void {
		this.mAudioEngine.resume(this.handleOf(clipId));
	}

	override Stop(clipId: number): void {
		this.mAudioEngine.stop(this.handleOf(clipId));
		this.mAudioEngineIdDic.delete(clipId);
	}

	override UpdateVolume(info: ClipInfo): void {
		this.mAudioEngine.setVolume(this.handleOf(info.Id), heardVolume(info));
	}

	override onDestroy(): void {
		this.mAudioEngine.stopAll();
		this.mAudioEngineIdDic.clear();
	}

	/** Returns the handle of the clip, or 0 if there is none. `AudioHandles` ignores the handle 0. */
	private handleOf(clipId: number): number {
		return this.mAudioEngineIdDic.get(clipId) ?? 0;
	}
}

function heardVolume({ IsMute, Volume }: ClipInfo): number {
	return IsMute ? 0 : Volume;
}
