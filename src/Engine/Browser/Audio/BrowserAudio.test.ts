import { expect, test, vi } from "vitest";
import { BrowserAudio } from "./BrowserAudio";

vi.mock("./openMixer", () => ({ openMixer: (context: AudioContext) => ({ context }) }));

/** Simulates the browser's audio device, which plays nothing until the player has touched the page. */
class Device extends EventTarget {
	static opened: Device[] = [];
	state = "suspended";
	begun = 0;

	constructor() {
		super();
		Device.opened.push(this);
	}

	createGain = () => ({ gain: { value: 1 }, connect: () => {} });
	createBufferSource = () => ({ connect: () => {}, start: () => this.begun++ });
	decodeAudioData = async () => ({});

	resume(): void {
		this.state = "running";
		this.dispatchEvent(new Event("statechange"));
	}
}

test("the audio device opens when the first sound is loaded, and plays the sound of the player's first touch", async () => {
	const userActivation = { isActive: false };
	const document = new EventTarget();
	vi.stubGlobal("document", document);
	vi.stubGlobal("navigator", { userActivation });
	vi.stubGlobal("AudioContext", Device);
	vi.stubGlobal(
		"Audio",
		class {
			canPlayType = () => "maybe";
		},
	);
	vi.stubGlobal("fetch", async () => new Response());

	const audio = new BrowserAudio();
	expect(Device.opened).toEqual([]);
	const tap = await audio.load("sounds", { files: ["tap.mp3"], seconds: 0.1 });
	const [device] = Device.opened;
	tap.play({ loop: false, volume: 1 });
	userActivation.isActive = true;
	tap.play({ loop: false, volume: 1 });
	document.dispatchEvent(new Event("pointerup"));
	expect(device.begun).toBe(1);
});
