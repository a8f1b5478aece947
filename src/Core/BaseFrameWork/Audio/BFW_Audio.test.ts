/*
 * Tests `BFW_Audio` from the call that starts a sound to the audio sources in the scene. Every
 * test gets a new headless run with two known sounds, and time passes only through `advance`. The
 * checks read the ids that the calls return and the volumes of the sources that are playing.
 */
import { beforeEach, expect, test } from "vitest";
import type { Manifest } from "@/Engine/Assets/Manifest";
import { AudioSource } from "@/Engine/Audio/AudioSource";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_Audio } from "./BFW_Audio";

const SOUNDS: Manifest["sounds"] = {
	"Audios/bgm_hud": { files: ["bgm_hud.ogg"], seconds: 30 },
	"Audios/get_money": { files: ["get_money.ogg"], seconds: 0.5 },
};

let run: HeadlessRun;
let audio: BFW_Audio;

beforeEach(() => {
	const files = { readJson: async <T>() => ({ sounds: SOUNDS }) as T };
	run = new HeadlessRun({ files }, { art: ["resources"], code: {}, modules: {} });
	audio = new BFW_Audio();
	audio.OnInit();
});

async function advance(seconds: number): Promise<void> {
	// The engine moves on first, then the audio controls get the same time. `BFW_Audio` is no
	// component, so the test has to update it itself.
	await run.step(seconds);
	audio.OnUpdate(seconds);
}

/** Returns the volume of each playing sound. The volume is 0 if the sound is muted. */
function playingVolumes(): number[] {
	const sources = run.engine.scene.root.getComponentsInChildren(AudioSource).filter((source) => source.isPlaying);
	return sources.map((source) => (source.mute ? 0 : source.volume));
}

test("a tune plays only once at a time and repeats without end; several effects play together, each once", async () => {
	const tune = audio.PlayMusic("bgm_hud", true);
	expect(audio.PlayMusic("bgm_hud", true)).toBe(tune);
	// A loop count of 0 counts as 1, so both effects play once.
	const [first, second] = [audio.PlayEffect("get_money"), audio.PlayEffect("get_money", 0)];
	expect(second).toBe(first + 1);
	await advance(0.1);
	expect(playingVolumes()).toHaveLength(3);
	// Together with the first 0.1 seconds this reaches 0.5, the full length of the effect.
	await advance(0.4);
	// A string must be the full path, so the bare name finds nothing although the tune is playing.
	expect([audio.IsPlaying(first), audio.IsPlaying("Audios/bgm_hud"), audio.IsPlaying("bgm_hud")]).toEqual([
		false,
		true,
		false,
	]);
});

test("mute and volume change playing sounds immediately, and also apply to later sounds", async () => {
	audio.PlayMusic("bgm_hud", true);
	audio.PlayEffect("get_money", -1);
	await advance(0.1);
	audio.Mute_Music = true;
	audio.Volume_Music = 0.3;
	audio.Volume_Effect = 0.5;
	audio.PlayEffect("get_money");
	await advance(0.1);
	// The tune is muted. The first effect took on the new volume while playing, and the second one
	// started with it.
	expect(playingVolumes()).toEqual([0, 0.5, 0.5]);
	audio.Mute_Music = false;
	// The volume set during the mute was kept and applies now.
	expect(playingVolumes()).toEqual([0.3, 0.5, 0.5]);
	audio.OnDispose();
	expect(playingVolumes()).toEqual([]);
});
