import { createHash } from "node:crypto";
import { mkdirSync, writeFileSync } from "node:fs";
import { createMp3Encoder, createOggEncoder } from "wasm-media-encoders";
import { SAMPLE_RATE } from "../../../art/Sounds/Sound";
import { townTune } from "../../../art/Sounds/Tune/townTune";
import type { SoundRecord } from "../../../src/Engine/Assets/Manifest";
import { BUILT, type BundleParts } from "../BundleParts";
import { fingerprint } from "../fingerprint";
import { remember } from "../remember";
import { effects } from "./effects";
import { finish } from "./finish";
import { renderTune } from "./renderTune";

const BUNDLE = "resources";
/** Encoders add silence at both ends; a loop carries this much of itself there, and plays without it. */
const PADDING = 0.1;

/** Plays the town's tune and every effect into files. */
export default async function buildSounds(): Promise<BundleParts> {
	mkdirSync(`${BUILT}/${BUNDLE}/sounds`, { recursive: true });
	const tune = await remember("Tune", fingerprint("art/Sounds/Tune", "tools/Assets/Sounds"), buildTune); // takes longest
	const sounds: Record<string, SoundRecord> = { ...tune[BUNDLE].sounds };
	for (const [name, play] of Object.entries(effects)) {
		const samples = finish(play());
		sounds[`Audios/${name}`] = { files: await encode(name, [samples]), seconds: samples.length / SAMPLE_RATE };
	}
	return { [BUNDLE]: { sounds } };
}

async function buildTune(): Promise<BundleParts> {
	const tune = await renderTune(townTune);
	level(tune, 0.5); // stays behind the effects
	const files = await encode("bgm_hud", tune.map(padded));
	const sounds = { "Audios/bgm_hud": { files, seconds: tune[0].length / SAMPLE_RATE, padding: PADDING } };
	return { [BUNDLE]: { sounds } };
}

/** Makes the loudest sample so loud. */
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

/** Writes one file for each format, best first. */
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
		// Each answer lies in the encoder's own memory and is overwritten by the next.
		const start = Buffer.from(encoder.encode(tracks as never));
		writeFileSync(`${BUILT}/${BUNDLE}/${file}`, Buffer.concat([start, encoder.finalize()]));
		return file;
	});
}
