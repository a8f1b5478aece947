import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";

interface SoftSound {
	/** Heard in turn. */
	names: readonly EnumAudioUrl[];
	/** Milliseconds until it may be heard again, more or less. */
	pause: number;
}

/** What happens by itself, in a busy town dozens of times a second. */
const SOUNDS = {
	strike: { names: [EnumAudioUrl.eStrike1, EnumAudioUrl.eStrike2, EnumAudioUrl.eStrike3], pause: 450 },
	beaten: { names: [EnumAudioUrl.eBeaten], pause: 450 },
	arrival: { names: [EnumAudioUrl.eArrival], pause: 600 },
	sale: { names: [EnumAudioUrl.eSale], pause: 2500 },
	ready: { names: [EnumAudioUrl.eReady], pause: 1500 },
	news: { names: [EnumAudioUrl.eTip], pause: 5000 },
} satisfies Record<string, SoftSound>;

export type SoftSoundName = keyof typeof SOUNDS;

/** Each takes so many milliseconds of everybody's time. Two may come at once. */
const SHARE = 300;

let takenUntil = 0;
const played = new Map<SoftSoundName, { count: number; quietUntil: number }>();

/** Plays it, unless there has just been enough to hear. Only then it matters whether anybody can hear it. */
export function playSoftly(name: SoftSoundName, isHeard = () => true): void {
	const now = engine.platform.clock.ticks();
	const { names, pause }: SoftSound = SOUNDS[name];
	const { count, quietUntil } = played.get(name) ?? { count: 0, quietUntil: 0 };
	if (now < quietUntil || now + SHARE < takenUntil || !isHeard()) return;

	takenUntil = Math.max(takenUntil, now) + SHARE;
	const uneven = 0.7 + 0.6 * ((count * 0.618) % 1); // or a crowd would strike like a clock
	played.set(name, { count: count + 1, quietUntil: now + pause * uneven });
	BFW.AudioMgr.PlayEffect(names[count % names.length]);
}
