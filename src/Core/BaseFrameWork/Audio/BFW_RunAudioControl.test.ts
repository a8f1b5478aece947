/*
 * Runs `BFW_RunAudioControl` on a headless engine with fake sounds and checks which clips can be
 * heard after a given time. Each fake sound adds its name to `audibleClips` while it sounds, and
 * `audibleAfter` advances the engine and the control together and returns these names. The tests
 * cover repetitions, pauses, calls during loading, clips that silence others, and the reuse of
 * audio sources.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { AudioSource } from "@/Engine/Audio/AudioSource";
import { Sound } from "@/Engine/Audio/Sound";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_AudioComponentGroup } from "./BFW_AudioComponentGroup";
import { BFW_RunAudioControl } from "./BFW_RunAudioControl";

const { ControlState_None, ControlState_Pause, ControlState_Stop } = BFW_RunAudioControl;

let run: HeadlessRun;
let control: BFW_RunAudioControl;
/** Names of the clips that can be heard now. */
let audibleClips: Set<string>;

/** Returns a clip of two seconds. While the clip can be heard, its name is in `audibleClips`. */
function clip(name: string): Sound {
	// The fake sound never ends by itself. Its name disappears only when the code under test
	// pauses or stops it.
	const play = () => {
		audibleClips.add(name);
		const silence = () => audibleClips.delete(name);
		return { volume: 1, time: 0, pause: silence, stop: silence, resume: () => audibleClips.add(name) };
	};
	return new Sound(name, { seconds: 2, play, release: () => {} });
}

/** Lets this many seconds pass. Returns the names of the clips that can be heard afterwards. */
async function audibleAfter(seconds = 0.1): Promise<string> {
	// The engine step comes first, so that a pending load finishes and its clip starts before
	// `Update` counts the same seconds.
	await run.step(seconds);
	control.Update(seconds);
	return [...audibleClips].join();
}

function setUp(isUseAudioSource = true): void {
	run = new HeadlessRun();
	audibleClips = new Set();
	control = new BFW_RunAudioControl(true, BFW_AudioComponentGroup.Create(isUseAudioSource));
	control.RegisterLoadFunc(async (url) => (url === "missing" ? null : clip(url)));
}

beforeEach(() => setUp());

test.each([true, false])(
	"a clip plays three times; pauses do not count as playing time (through `AudioSource`: %s)",
	async (usesSources) => {
		setUp(usesSources);
		const id = control.Play("tune", 3);
		expect(await audibleAfter(3)).toBe("tune");
		control.Pause("tune");
		expect(await audibleAfter(9)).toBe("");
		control.Resume(id);
		// The first 3 seconds leave 1 second of round two. With these 2.9 seconds the time is 3.9,
		// so round three begins and stands at 1.9 of 2 seconds. The next 0.2 seconds end it. The 9
		// paused seconds add nothing.
		expect(await audibleAfter(2.9)).toBe("tune");
		expect(await audibleAfter(0.2)).toBe("");
		expect(control.IsPlaying(id)).toBe(false);
	},
);

test("an endless clip continues after a frame that is longer than the clip", async () => {
	control.Play("tune", -1);
	await audibleAfter();
	// The running time is 7.1 seconds, so `PlayLoop` takes off three rounds of 2 seconds at once
	// and leaves 1.1.
	expect(await audibleAfter(7)).toBe("tune");
});

test("pause and stop also work while the clip is still loading", async () => {
	control.Play("paused", -1);
	control.Pause("paused");
	control.Play("missing");
	control.Stop(control.Play("stopped"));
	expect(await audibleAfter()).toBe("");
	// The stopped clip was removed at once, so this warning comes from its load, which finishes
	// later and finds no entry.
	expect(run.console.texts("warn").at(-1)).toContain("不存在音频：<stopped>的音频信息");
	expect([control.IsPlaying("paused"), control.IsPlaying("missing")]).toEqual([true, false]);
	control.Resume("paused");
	expect(await audibleAfter()).toBe("paused");
});

describe("a clip that silences the other clips", () => {
	test("pauses the others; when it stops, the previous clip of this kind continues", async () => {
		control.Play("town", -1);
		await audibleAfter();
		control.Play("feast", -1, ControlState_Pause);
		await audibleAfter();
		control.Play("fight", -1, ControlState_Pause);
		expect(await audibleAfter()).toBe("fight");
		control.Play("late", -1, ControlState_None);
		// "late" is not the newest silencing clip, so it starts with a passive pause and is first
		// heard when "feast" stops.
		expect(await audibleAfter()).toBe("fight");
		control.Stop("fight");
		expect(await audibleAfter()).toBe("feast");
		control.Stop("feast");
		expect(await audibleAfter()).toBe("town,late");
	});

	test("stops the others", async () => {
		control.Play("town", -1);
		control.Play("feast", -1, ControlState_Stop);
		expect(await audibleAfter()).toBe("feast");
		expect(control.IsPlaying("town")).toBe(false);
	});

	test("cannot be loaded: the others play", async () => {
		control.Play("missing", -1, ControlState_Pause);
		// "missing" silences others from its `Play` call on, so "town" starts paused. `Update`
		// then removes the failed clip, which resumes "town" in the same frame.
		control.Play("town", -1);
		expect(await audibleAfter()).toBe("town");
	});
});

test("three effects at the same time need three audio sources; the next three effects reuse them", async () => {
	const group = BFW_AudioComponentGroup.Create(true);
	for (let round = 0; round < 2; round++) {
		for (let effect = 0; effect < 3; effect++) control.Play("bell");
		await audibleAfter();
		// The running time reaches 2.1 of 2 seconds, so `Update` stops the three clips and their
		// sources become idle for the next round.
		await audibleAfter(2);
	}
	expect(group.node.getComponents(AudioSource)).toHaveLength(3);
});
