/*
 * Runs once when the page loads it and puts one simulated host into the global scope. The
 * environment and platform in the page's LaunchConfig select a native app, `wx` or `qv`; other
 * combinations get no host. All hosts share the same kind of phone and the faults from the
 * address.
 */
import { EnumEnvironmentType, EnumMiniPlatformType } from "@/mains/Scripts/Define_Launch";
import { PagePhone } from "./PagePhone";
import { SimulatedApp } from "./SimulatedApp";
import { simulatedPemrick } from "./simulatedPemrick";
import { simulatedWeChat } from "./simulatedWeChat";

// Creates the simulated host for `npm start <platform>`. To simulate a fault from Trouble.ts, add the call and the
// fault to the page's address:
// `?trouble={"Login":"refuses"}`
const { NativeAndroid, NativeIOS, Mini } = EnumEnvironmentType;
const { WeChat, Pemrick } = EnumMiniPlatformType;
const page = globalThis as Record<string, unknown>;
const launch = page.LaunchConfig as { Environment: string; Platform: string };
/**
 * The values arrive as text, but the comparisons below use `===` with enum members, so they are
 * converted first.
 */
const [environment, platform] = [Number(launch.Environment), Number(launch.Platform)];
/**
 * Without the parameter there are no faults. Text that isn't valid JSON throws here, before any
 * host exists.
 */
const troubles = JSON.parse(new URLSearchParams(location.search).get("trouble") ?? "{}");
const phone = new PagePhone();

if (environment === NativeAndroid || environment === NativeIOS) {
	const system = environment === NativeIOS ? "iOS" : "Android";
	// Looks up onNativeReply at each answer, so the game may define it after this module has run.
	// Answers before that are dropped.
	const reply = (name: string, text?: string) => globalThis.onNativeReply?.(name, text);
	const app = new SimulatedApp({ system, phone, troubles, reply });
	globalThis.NativeBridge = app;
	addEventListener("pagehide", () => app.exit());
}
if (environment === Mini && platform === WeChat) page.wx = simulatedWeChat({ phone, troubles });
if (environment === Mini && platform === Pemrick) page.qv = simulatedPemrick({ phone, troubles });
