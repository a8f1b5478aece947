/*
 * Simulates the global object of the Pemrick platform by adding its own calls to the shared
 * mini-game calls. Requests such as login are checked for unknown fields and then answered through
 * `answerRequest`, which also applies the faults. The screen recorder keeps its own state and
 * reports each step through listeners. Calls marked as "missing" are removed at the very end, when
 * the object is complete.
 */
import type { GameRecorder, QVApi } from "@/Core/SDK/Minis/QV/QVApi";
import { answerRequest, type MiniGameOptions, miniGameApi, withoutMissingCalls } from "./miniGameApi";
import { rejectUnknownFields } from "./rejectUnknownFields";

const USER = { nickName: "掌柜", avatarUrl: "https://example.com/head.png", gender: 1 };
const ENTRANCE = { query: { from: "friend" } };
/**
 * Fields that belong to sharing a video. They are accepted in every share, but `channel` is the
 * one that leads to an answer.
 */
const VIDEO_SHARE = ["channel", "extra", "success", "complete"];

/**
 * Returns a simulation of `qv`, the global object with the functions of the Pemrick platform. Many of these functions
 * throw an error for unknown options.
 */
export function simulatedPemrick(given: Omit<MiniGameOptions, "shareFields">): QVApi {
	const shareFields = ["title", "desc", "imageUrl", "templateId", "query", ...VIDEO_SHARE];
	const options = { ...given, shareFields };
	const { phone, troubles } = options;
	// Kept under its own name because the shareAppMessage below replaces the shared one and still
	// calls it.
	const common = miniGameApi(options);
	const api: QVApi = {
		...common,
		login(request) {
			rejectUnknownFields("login", request, ["force", "success", "complete"]);
			answerRequest(options, "login", request, { code: "pemrick-code", anonymousCode: "nobody" });
		},
		getUserInfo(request) {
			rejectUnknownFields("getUserInfo", request, ["success", "complete"]);
			answerRequest(options, "getUserInfo", request, { userInfo: USER });
		},
		shareAppMessage(record) {
			common.shareAppMessage(record);
			// A share without `channel` gets no callback, and a fault for shareAppMessage has no
			// effect on it. With `channel` the share is shown first, so even "throws" comes after
			// that.
			if ("channel" in record) answerRequest(options, "shareAppMessage", record as { complete?(): void }, {});
		},
		getLaunchOptionsSync: () => ({ ...ENTRANCE, referrerInfo: { appId: "neighbour" } }),
		// Listeners run when the player returns to the game, not at the start. The data of the
		// start comes from getLaunchOptionsSync.
		onShow: (listener) => phone.onReturn(() => listener(ENTRANCE)),
		getGameRecorderManager: () => recorder(options),
		createMoreGamesButton(button) {
			rejectUnknownFields("createMoreGamesButton", button, ["type", "image", "style", "appLaunchOptions"]);
			return { show: () => phone.show("more games"), hide: () => phone.show("no more games") };
		},
		showFavoriteGuide(guide) {
			rejectUnknownFields("showFavoriteGuide", guide, ["content"]);
			phone.show(guide.content);
		},
	};
	return withoutMissingCalls(api, troubles);
}

/** Returns a simulated screen recorder. */
function recorder({ phone }: MiniGameOptions): GameRecorder {
	// Holds one listener for each event, so a later registration replaces the earlier one.
	const listeners: Record<string, (answer: never) => void> = {};
	let isRecording = false;
	const step = (event: string, answer?: object) => {
		if (event !== "start" && !isRecording) throw new Error(`${event}: nothing is being recorded.`);

		// Stays true during a pause, so start, pause, stop is a valid order. After a stop,
		// everything except a new start throws.
		isRecording = event !== "stop";
		// The listener is looked up when the timer fires, so one that is registered right after
		// `start()` is still called.
		phone.later(0, () => listeners[event]?.(answer as never));
	};
	const on = (event: string) => (listener: (answer: never) => void) => {
		listeners[event] = listener;
	};
	return {
		start(options) {
			rejectUnknownFields("start", options, ["duration"]);
			step("start", {});
		},
		pause: () => step("pause"),
		resume: () => step("resume"),
		stop: () => step("stop", { videoPath: "recorded.mp4" }),
		// Needs no running recording, so the game can clip after the stop. The path "recorded.mp4"
		// becomes "short-recorded.mp4".
		clipVideo({ path, success }) {
			phone.later(0, () => success({ videoPath: `short-${path}` }));
		},
		onStart: on("start"),
		onPause: on("pause"),
		onResume: on("resume"),
		onStop: on("stop"),
		onError: on("error"),
		onInterruptionBegin: on("interruption begin"),
		onInterruptionEnd: on("interruption end"),
	};
}
