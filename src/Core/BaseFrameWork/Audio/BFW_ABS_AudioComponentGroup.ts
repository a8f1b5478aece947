import { Component } from "@/Engine/Scene/Component";
import type { ClipInfo } from "./ClipInfo";

/** Base class of the components that play music and effects. */
export abstract class BFW_ABS_AudioComponentGroup extends Component {
	abstract Play(info: ClipInfo): void;
	abstract Pause(clipId: number): void;
	abstract Resume(clipId: number): void;
	abstract Stop(clipId: number): void;
	/** Applies the volume and the mute setting of the clip. */
	abstract UpdateVolume(info: ClipInfo): void;
}
