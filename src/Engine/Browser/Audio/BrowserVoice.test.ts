/*
 * Checks that a looping voice waits for a suspended audio context, and that stopping, pausing or
 * resuming it meanwhile neither loses nor doubles its start.
 */
import { expect, test } from "vitest";
import { BrowserVoice } from "./BrowserVoice";

/** Audio device that stays silent until `touch` is called. `begun` is the number of sounds that are playing. */
class Mixer extends EventTarget {
	state = "suspended";
	currentTime = 0;
	begun = 0;

	createGain = () => ({ gain: { value: 1 }, connect: () => {} });
	createBufferSource = () => ({ connect: () => {}, start: () => this.begun++, stop: () => this.begun-- });

	touch(): void {
		this.state = "running";
		this.dispatchEvent(new Event("statechange"));
	}
}

test("music that was started before the player's first touch begins at this touch, and only once", () => {
	const mixer = new Mixer();
	const play = () =>
		new BrowserVoice(
			{ context: mixer } as never,
			{ buffer: {} as never, seconds: 9, padding: 0 },
			{ loop: true, volume: 1 },
		);
	const [heard, stopped] = [play(), play()];
	stopped.stop();
	heard.pause();
	// This voice now has two `statechange` listeners. The second one changes nothing, because
	// `begin` returns if a source exists.
	heard.resume();
	expect(mixer.begun).toBe(0);

	mixer.touch();
	expect(mixer.begun).toBe(1);
	// The context is running now, so the stopped voice starts without waiting.
	stopped.resume();
	expect(mixer.begun).toBe(2);
});
