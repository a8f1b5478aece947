import { createHash } from "node:crypto";
import { mkdirSync, writeFileSync } from "node:fs";
import { createMp3Encoder, createOggEncoder } from "wasm-media-encoders";
import { SAMPLE_RATE } from "../../../art/Sounds/Sound";
import { townTune } from "../../../art/Sounds/Tune/townTune";
import type { SoundRecord } from "../../../src/Engine/Assets/Manifest";
import { BUILT, type BundleParts } from "../BundleParts";
import { fingerprint } from "../fingerprint";
import { runUnlessUnchanged } from "../runUnlessUnchanged";
import { effects } from "./effects";
import { finish } from "./finish";
import { renderTune } from "./renderTune";

const BUNDLE = "resources";
/**
 * Length of the additional sound at each end of a loop, in seconds. The game skips both ends, because encoders add
 * silence to them.
 */
const PADDING = 0.1;

/** Writes the sound files of the town's tune and of all effects. */
export default async function buildSounds(): Promise<BundleParts> {
	mkdirSync(`${BUILT}/${BUNDLE}/sounds`, { recursive: true });
	// Building the tune takes longest, so the tune is not built again if only effects have changed.
	const tune = await runUnlessUnchanged("Tune", fingerprint("art/Sounds/Tune", "tools/Assets/Sounds"), buildTune);
	const sounds: Record<string, SoundRecord> = { ...tune[BUNDLE].sounds };
	for (const [name, play] of Object.entries(effects)) {
		const samples = finish(play());
		sounds[`Audios/${name}`] = { files: await encode(name, [samples]), seconds: samples.length / SAMPLE_RATE };
	}
	return { [BUNDLE]: { sounds } };
}

async function buildTune(): Promise<BundleParts> {
	const tune = await renderTune(townTune);
	level(tune, 0.5); // Effects must stay audible over the tune.
	const files = await encode("bgm_hud", tune.map(padded));
	const sounds = { "Audios/bgm_hud": { files, seconds: tune[0].length / SAMPLE_RATE, padding: PADDING } };
	return { [BUNDLE]: { sounds } };
}

/** Changes the volume of all tracks so that the loudest sample has the value `peak`. */
function level(tracks: Float32Array[], peak: number): void {
	let loudest = 0;
	for (const track of tracks) for (const sample of track) loudest = Math.max(loudest, Math.abs(sample));
	for (const track of tracks) for (let i = 0; i < track.length; i++) track[i] *= peak / loudest;
}

function padded(track: Float32Array): Float32Array {
	const padding = PADDING * SAMPLE_RATE;
	const longer = new Float32Array(track.length + 2 * padding);
	longer.set(track.subarray(-padding));
	longer.set(track, padding);
	longer.set(track.subarray(0, padding), padding + track.length);
	return longer;
}

/** Writes the sound as one file for each format. Returns the paths, best format first. */
async function encode(name: string, tracks: Float32Array[]): Promise<string[]> {
	const channels = tracks.length as 1 | 2;
	const ogg = await createOggEncoder();
	ogg.configure({ sampleRate: SAMPLE_RATE, channels, vbrQuality: 2 });
	const mp3 = await createMp3Encoder();
	mp3.configure({ sampleRate: SAMPLE_RATE, channels, vbrQuality: 5 });

	const hash = createHash("sha1");
	for (const track of tracks) hash.update(Buffer.from(track.buffer, track.byteOffset, track.byteLength));
	const version = hash.digest("hex").slice(0, 8);
	return Object.entries({ ogg, mp3 }).map(([format, encoder]) => {
		const file = `sounds/${name}-${version}.${format}`;
		// The encoder returns a part of its own memory, which its next call overwrites.
		const start = Buffer.from(encoder.encode(tracks as never));
		writeFileSync(`${BUILT}/${BUNDLE}/${file}`, Buffer.concat([start, encoder.finalize()]));
		return file;
	});
}
