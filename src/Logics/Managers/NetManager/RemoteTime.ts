import { BFW_Http } from "@/Core/BaseFrameWork/Http/BFW_Http";
import { BFW_HttpSetting } from "@/Core/BaseFrameWork/Http/BFW_HttpSetting";
import { engine } from "@/Engine/Running";

/**
 * Longest wait for the reply, in milliseconds. Without this limit, a server that never answers would block the start.
 */
const TIME_OUT = 5000;

interface TimeReply {
	/** `t` is the time in milliseconds, as a text. */
	data?: { t?: string };
}

/**
 * Returns the current time in milliseconds, or 0 if the time is not available. Outside a browser, the time comes from
 * the address in `VITE_TIME_SOURCE`.
 */
export async function RemoteTime(): Promise<number> {
	const { clock, device } = engine.platform;
	if (device.isBrowser) return clock.now();

	const setting = new BFW_HttpSetting("GET", import.meta.env.VITE_TIME_SOURCE ?? "");
	setting.timeOut = TIME_OUT;
	const reply = await new BFW_Http().Request<TimeReply>(setting);
	return Number.parseInt(reply?.data?.t ?? "", 10) || 0;
}
