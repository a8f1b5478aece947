/*
 * Tests when sounds become audible and which files are requested, using a simulated audio device
 * and stubbed browser globals. The first test follows taps before and during the player's first
 * touch. The second lets decoding fail for one file type and checks that later sounds avoid it.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BrowserAudio } from "./BrowserAudio";

// The real mixer builds audio nodes that the simulated device does not offer.
vi.mock("./openMixer", () => ({ openMixer: (context: AudioContext) => ({ context }) }));

/** Simulates the browser's audio device, which plays nothing until the player has touched the page. */
class Device extends EventTarget {
	/**
	 * Shared by all tests and not emptied between them, so the check for an empty list must run
	 * before another test opens a device.
	 */
	static opened: Device[] = [];
	state = "suspended";
	begun = 0;

	constructor() {
		super();
		Device.opened.push(this);
	}

	createGain = () => ({ gain: { value: 1 }, connect: () => {} });
	createBufferSource = () => ({ connect: () => {}, start: () => this.begun++ });
	decodeAudioData = async (_bytes: ArrayBuffer) => ({});

	resume(): void {
		this.state = "running";
		this.dispatchEvent(new Event("statechange"));
	}
}

afterEach(() => vi.unstubAllGlobals());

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
	// The context is suspended and there is no touch yet, so this sound goes to the silent source
	// and must not start later.
	tap.play({ loop: false, volume: 1 });
	userActivation.isActive = true;
	// The active touch makes this sound count as heard, but its voice still waits for the context
	// to run.
	tap.play({ loop: false, volume: 1 });
	// The listener from the constructor resumes the context, and its `statechange` event starts
	// the waiting voice.
	document.dispatchEvent(new Event("pointerup"));
	expect(device.begun).toBe(1);
});

test("the browser cannot decode the first file: the sound plays from the second file, like all later sounds", async () => {
	class WithoutOgg extends Device {
		override decodeAudioData = async (bytes: ArrayBuffer) => {
			if (new TextDecoder().decode(bytes).endsWith(".ogg")) throw new DOMException("Decoding failed", "EncodingError");
			return {};
		};
	}
	vi.stubGlobal("document", new EventTarget());
	vi.stubGlobal("AudioContext", WithoutOgg);
	vi.stubGlobal(
		"Audio",
		class {
			canPlayType = () => "probably";
		},
	);
	// Each answer contains its own path, which lets `decodeAudioData` above recognise the file
	// type.
	const read = vi.fn(async (file: string) => new Response(file));
	vi.stubGlobal("fetch", read);

	const audio = new BrowserAudio();
	for (const name of ["tap", "coin"])
		await audio.load("sounds", { files: [`${name}.ogg`, `${name}.mp3`], seconds: 0.1 });
	// The failure of tap.ogg excludes the whole type, so coin.ogg is not even requested.
	expect(read.mock.calls.flat()).toEqual(["sounds/tap.ogg", "sounds/tap.mp3", "sounds/coin.mp3"]);
});
