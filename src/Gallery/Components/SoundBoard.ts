/*
 * On start, the board begins the background music and connects its controls to the shared audio
 * manager. It reads its fields only at that moment, and a control that is null is skipped. The
 * switches and sliders change the audio settings only when they send an event, so their initial
 * positions are not applied here.
 */
import { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Slider } from "@/Engine/Controls/Slider";
import type { Toggle } from "@/Engine/Controls/Toggle";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";

/** Plays music and sound effects. The node name of each button in `effects` is the name of a sound effect. */
export class SoundBoard extends Component {
	@stored effects: Node | null = null;
	@stored musicSwitch: Toggle | null = null;
	@stored effectSwitch: Toggle | null = null;
	@stored musicVolume: Slider | null = null;
	@stored effectVolume: Slider | null = null;

	override start(): void {
		const { effects, musicSwitch, effectSwitch, musicVolume, effectVolume } = this;
		const { AudioMgr } = BFW;
		AudioMgr.PlayMusic("bgm_hud", true);
		for (const button of effects?.getComponentsInChildren(Button) ?? []) {
			button.isPlayAudio = false;
			// Reads the node name at each click, so a renamed button plays the effect of its new
			// name.
			button.on("click", () => AudioMgr.PlayEffect(button.node.name));
		}
		musicSwitch?.node.on("toggle", () => {
			// The switch shows whether music is on, but the manager stores whether it is muted,
			// hence the negation.
			AudioMgr.Mute_Music = !musicSwitch.isOn;
		});
		effectSwitch?.node.on("toggle", () => {
			AudioMgr.Mute_Effect = !effectSwitch.isOn;
		});
		musicVolume?.node.on("slide", () => {
			AudioMgr.Volume_Music = musicVolume.progress;
		});
		effectVolume?.node.on("slide", () => {
			AudioMgr.Volume_Effect = effectVolume.progress;
		});
	}
}
