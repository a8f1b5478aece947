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
let heard: Set<string>;

/** Returns a clip of two seconds. While the clip can be heard, its name is in `heard`. */
function clip(name: string): Sound {
	const play = () => {
		heard.add(name);
		const silence = () => heard.delete(name);
		return { volume: 1, time: 0, pause: silence, stop: silence, resume: () => heard.add(name) };
	};
	return new Sound(name, { seconds: 2, play, release: () => {} });
}

/** Lets the time pass, in seconds. Returns the names of the clips that can be heard afterwards. */
async function hear(seconds = 0.1): Promise<string> {
	await run.step(seconds);
	control.Update(seconds);
	return [...heard].join();
}

function begin(isUseAudioSource = true): void {
	run = new HeadlessRun();
	heard = new Set();
	control = new BFW_RunAudioControl(true, BFW_AudioComponentGroup.Create(isUseAudioSource));
	control.RegisterLoadFunc(async (url) => (url === "missing" ? null : clip(url)));
}

beforeEach(() => begin());

test.each([true, false])("plays as often as asked, pauses not counted (through sources: %s)", async (usesSources) => {
	begin(usesSources);
	const id = control.Play("tune", 3);
	expect(await hear(3)).toBe("tune");
	control.Pause("tune");
	expect(await hear(9)).toBe("");
	control.Resume(id);
	expect(await hear(2.9)).toBe("tune");
	expect(await hear(0.2)).toBe("");
	expect(control.IsPlaying(id)).toBe(false);
});

test("an endless clip outlives a frame longer than itself", async () => {
	control.Play("tune", -1);
	await hear();
	expect(await hear(7)).toBe("tune");
});

test("what is asked while the clip loads holds once it is there", async () => {
	control.Play("paused", -1);
	control.Pause("paused");
	control.Play("missing");
	control.Stop(control.Play("stopped"));
	expect(await hear()).toBe("");
	expect(run.console.texts("warn").at(-1)).toContain("不存在音频：<stopped>的音频信息");
	expect([control.IsPlaying("paused"), control.IsPlaying("missing")]).toEqual([true, false]);
	control.Resume("paused");
	expect(await hear()).toBe("paused");
});

describe("a clip that rules the channel", () => {
	test("pauses the others, and each gives way to the one that ruled before", async () => {
		control.Play("town", -1);
		await hear();
		control.Play("feast", -1, ControlState_Pause);
		await hear();
		control.Play("fight", -1, ControlState_Pause);
		expect(await hear()).toBe("fight");
		control.Play("late", -1, ControlState_None);
		expect(await hear()).toBe("fight");
		control.Stop("fight");
		expect(await hear()).toBe("feast");
		control.Stop("feast");
		expect(await hear()).toBe("town,late");
	});

	test("stops them for good", async () => {
		control.Play("town", -1);
		control.Play("feast", -1, ControlState_Stop);
		expect(await hear()).toBe("feast");
		expect(control.IsPlaying("town")).toBe(false);
	});

	test("lets them go when it cannot be loaded", async () => {
		control.Play("missing", -1, ControlState_Pause);
		control.Play("town", -1);
		expect(await hear()).toBe("town");
	});
});

test("three effects at once take three sources, and so do the next three", async () => {
	const group = BFW_AudioComponentGroup.Create(true);
	for (let round = 0; round < 2; round++) {
		for (let effect = 0; effect < 3; effect++) control.Play("bell");
		await hear();
		await hear(2);
	}
	expect(group.node.getComponents(AudioSource)).toHaveLength(3);
});
