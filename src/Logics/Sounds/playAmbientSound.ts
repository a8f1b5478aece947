import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";

interface AmbientSound {
	/** Variants of the sound, which are played in turn. */
	names: readonly EnumAudioUrl[];
	/** Average time until the sound can be played again, in milliseconds. */
	pause: number;
}

/** Sounds that `playAmbientSound` can play. */
const SOUNDS = {
	strike: { names: [EnumAudioUrl.eStrike1, EnumAudioUrl.eStrike2, EnumAudioUrl.eStrike3], pause: 450 },
	beaten: { names: [EnumAudioUrl.eBeaten], pause: 450 },
	arrival: { names: [EnumAudioUrl.eArrival], pause: 600 },
	sale: { names: [EnumAudioUrl.eSale], pause: 2500 },
	ready: { names: [EnumAudioUrl.eReady], pause: 1500 },
	news: { names: [EnumAudioUrl.eTip], pause: 5000 },
} satisfies Record<string, AmbientSound>;

export type AmbientSoundName = keyof typeof SOUNDS;

/** Average time between sounds while there are many events, in milliseconds. */
const AVERAGE_INTERVAL = 300;

let takenUntil = 0;
const played = new Map<AmbientSoundName, { count: number; quietUntil: number }>();

/**
 * Plays a sound. Skips the sound if the player cannot hear it (`isHeard`), or if too many sounds were played recently.
 */
export function playAmbientSound(name: AmbientSoundName, isHeard = () => true): void {
	const now = engine.platform.clock.ticks();
	const { names, pause }: AmbientSound = SOUNDS[name];
	const { count, quietUntil } = played.get(name) ?? { count: 0, quietUntil: 0 };
	if (now < quietUntil || now + AVERAGE_INTERVAL < takenUntil || !isHeard()) return;

	takenUntil = Math.max(takenUntil, now) + AVERAGE_INTERVAL;
	// varies the pause, because sounds at equal intervals would not sound natural
	const variation = 0.7 + 0.6 * ((count * 0.618) % 1);
	played.set(name, { count: count + 1, quietUntil: now + pause * variation });
	BFW.AudioMgr.PlayEffect(names[count % names.length]);
}
