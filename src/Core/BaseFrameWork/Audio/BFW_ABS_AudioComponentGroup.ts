import { Component } from "@/Engine/Scene/Component";
import type { ClipInfo } from "./ClipInfo";

/** Where the clips of all channels are heard. Each is known by its id. */
export abstract class BFW_ABS_AudioComponentGroup extends Component {
	abstract Play(info: ClipInfo): void;
	abstract Pause(clipId: number): void;
	abstract Resume(clipId: number): void;
	abstract Stop(clipId: number): void;
	/** Takes over volume and mute. */
	abstract UpdateVolume(info: ClipInfo): void;
}
