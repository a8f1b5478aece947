/*
 * Builds the calls that both simulated mini-game platforms share, and the helpers with which they
 * answer requests. Delays, videos and visible effects go through the given phone, which therefore
 * decides when an answer arrives and how long a video is watched. Faults are looked up by the name
 * of the call: when a request or a video is started, or once for the whole object when calls are
 * removed as "missing". Unknown option fields throw at once.
 */
import type { Banner, MiniGameApi, RewardedVideo, VideoClose, VideoError } from "@/Core/SDK/Minis/ABS/MiniGameApi";
import type { Phone } from "./Phone";
import { rejectUnknownFields } from "./rejectUnknownFields";
import { LATE, SOON, type Trouble, type Troubles } from "./Trouble";

type Listener<Answer> = (answer?: Answer) => void;

export interface MiniGameOptions {
	phone: Phone;
	/** Simulated faults, by the name of the call. "show" is the call that shows a video. */
	troubles?: Troubles;
	/**
	 * Fields that shareAppMessage accepts. They differ between the platforms, so each platform
	 * passes its own list.
	 */
	shareFields: string[];
}

/** Returns the functions that the script objects of both mini-game platforms have in common. */
export function miniGameApi({ phone, troubles = {}, shareFields }: MiniGameOptions): MiniGameApi {
	// Stays null until onShareAppMessage is called. Here it serves to detect that showShareMenu
	// comes too late.
	let menuContent: (() => object | undefined) | null = null;
	return {
		getSystemInfoSync: () => ({
			model: "Phone 12",
			pixelRatio: 2,
			screenWidth: 375,
			screenHeight: 667,
			windowWidth: 375,
			windowHeight: 667,
			version: "8.0.5",
			system: "Android 12",
			platform: "android",
			SDKVersion: "3.1.0",
			statusBarHeight: 20,
		}),
		exitMiniProgram: () => phone.show("exitMiniProgram"),
		vibrateShort: () => phone.show("vibrateShort"),
		vibrateLong: () => phone.show("vibrateLong"),
		onHide: (listener) => phone.onLeave(listener),
		showShareMenu(options) {
			rejectUnknownFields("showShareMenu", options, ["withShareTicket"]);
			if (menuContent) throw new Error("Call showShareMenu before onShareAppMessage.");
		},
		onShareAppMessage(content) {
			menuContent = content;
		},
		shareAppMessage(record) {
			rejectUnknownFields("shareAppMessage", record, shareFields);
			phone.show("shareAppMessage");
		},
		createRewardedVideoAd(options) {
			rejectUnknownFields("createRewardedVideoAd", options, ["adUnitId"]);
			return rewardedVideo(phone, troubles);
		},
		createBannerAd(options) {
			rejectUnknownFields("createBannerAd", options, ["adUnitId", "style"]);
			rejectUnknownFields("createBannerAd", options.style, ["left", "top", "width"]);
			return banner(options.style, phone);
		},
	};
}

/** Returns a simulated video ad. The game must call `load` before each `show`. */
function rewardedVideo(phone: Phone, troubles: Troubles): RewardedVideo {
	const closeListeners: Listener<VideoClose>[] = [];
	const errorListeners: Listener<VideoError>[] = [];
	// One load is good for one show: showVideo clears this as soon as the video starts. A refused
	// load leaves it as it was.
	let isLoaded = false;
	const tellError = (errMsg: string) => tell(errorListeners, { errCode: 1004, errMsg });

	return {
		async load() {
			await wait(phone, SOON);
			if (troubles.load === "refuses") throw new Error("no video to load");
			isLoaded = true;
		},
		// Not an async function, so "throws" throws straight out of the call. Faults in showVideo
		// reject the promise instead, and "silent" returns a promise that never settles.
		show() {
			const trouble = troubles.show;
			if (trouble === "throws") throw new Error("show has failed");
			if (trouble === "silent") return new Promise(() => {});
			return showVideo(trouble);
		},
		...listening("Close", closeListeners),
		...listening("Error", errorListeners),
	} as RewardedVideo;

	async function showVideo(trouble?: Trouble): Promise<void> {
		await wait(phone, trouble === "late" ? LATE : SOON);
		if (trouble === "refuses") tellError("没有合适的广告");
		// A refusal informs the error listeners and also rejects, while a video that isn't loaded
		// just rejects. `isLoaded` is read after the wait, so a load that completes during the
		// wait still counts.
		if (trouble === "refuses" || !isLoaded) throw new Error("the video is not loaded");

		isLoaded = false;
		let isEnded = false;
		const closing = phone.playVideo(
			() => {
				isEnded = true;
			},
			() => {},
		);
		// Not awaited, so the promise of `show` resolves when the video starts, and the close
		// listeners hear of its end later. On a TestPhone with patience 30 the end comes at 15,000
		// ms and the closing at 15,001 ms, which gives `isEnded: true`. With patience 10 it stays
		// false.
		closing.then(() => {
			tell(closeListeners, trouble === "garbled" ? undefined : { isEnded });
			if (trouble === "twice") tell(closeListeners, { isEnded });
		});
	}
}

/**
 * For "Close" this makes onClose and offClose, which work on the same array as `tell`. Removal
 * compares by identity, so the game must pass the same function again. A listener that was added
 * twice must be removed twice.
 */
function listening<Answer>(event: string, listeners: Listener<Answer>[]): object {
	return {
		[`on${event}`]: (listener: Listener<Answer>) => listeners.push(listener),
		[`off${event}`](listener: Listener<Answer>) {
			const index = listeners.indexOf(listener);
			if (index >= 0) listeners.splice(index, 1);
		},
	};
}

function tell<Answer>(listeners: Listener<Answer>[], answer?: Answer): void {
	// Loops over a copy, because a listener may remove itself while it runs. In the original array
	// the next listener would then be skipped.
	for (const listener of [...listeners]) listener(answer);
}

function banner(style: Banner["style"], phone: Phone): Banner {
	return {
		style: { ...style },
		// Reports a size once for each registered listener, a moment after its registration and
		// independent of `show`.
		onResize: (listener) => phone.later(SOON, () => listener({ height: 100 })),
		onError() {},
		show: async () => phone.show("banner"),
		hide: () => phone.show("no banner"),
	};
}

/** Answers a request after a moment, or simulates the fault that `troubles` names for the call. */
export function answerRequest(
	{ phone, troubles = {} }: MiniGameOptions,
	call: string,
	request: { success?(answer: never): void; fail?(): void; complete?(): void },
	answer: object,
): void {
	const trouble = troubles[call];
	if (trouble === "throws") throw new Error(`${call} has failed`);
	// No callback runs at all, not even `complete`.
	if (trouble === "silent") return;

	phone.later(trouble === "late" ? LATE : SOON, () => {
		// Either `fail` or `success` runs, and `complete` comes after it. With "twice" the order
		// is success, success, complete, complete.
		if (trouble === "refuses") request.fail?.();
		else request.success?.(answer as never);
		if (trouble === "twice") request.success?.(answer as never);
		request.complete?.();
		if (trouble === "twice") request.complete?.();
	});
}

/** Returns the script object without the calls that `troubles` marks as "missing". */
export function withoutMissingCalls<Api extends object>(api: Api, troubles: Troubles = {}): Api {
	// The property itself is left out, so a test such as `if (api.login)` finds nothing and a
	// direct call is a TypeError.
	return Object.fromEntries(Object.entries(api).filter(([call]) => troubles[call] !== "missing")) as Api;
}

function wait(phone: Phone, milliseconds: number): Promise<void> {
	return new Promise((resolve) => phone.later(milliseconds, resolve));
}
