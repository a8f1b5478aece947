/*
 * Simulates the global object of the WeChat platform on top of the shared mini-game calls.
 * Permission to read the user's data is a flag shared by two calls: a simulated tap on the
 * user-info button sets it, and getSetting reports it. Interstitial ads play through the phone and
 * tell a single listener when they close. Calls marked as "missing" are removed last.
 */
import type { WXApi, WXEnterAnswer, WXInterstitial } from "@/Core/SDK/Minis/WX/WXApi";
import { answerRequest, type MiniGameOptions, miniGameApi, withoutMissingCalls } from "./miniGameApi";
import { rejectUnknownFields } from "./rejectUnknownFields";

const USER = { nickName: "掌柜", avatarUrl: "https://example.com/head.png", gender: 1 };
const ENTRANCE: WXEnterAnswer = { scene: 1001, query: { from: "friend" }, shareTicket: "ticket" };

/**
 * Returns a simulation of `wx`, the global object with the functions of the WeChat platform. Many of these functions
 * throw an error for unknown options.
 */
export function simulatedWeChat(given: Omit<MiniGameOptions, "shareFields">): WXApi {
	const options = { ...given, shareFields: ["title", "imageUrl", "imageUrlId", "query"] };
	const { phone, troubles } = options;
	let isAuthorised = false;
	const api: WXApi = {
		...miniGameApi(options),
		login(request) {
			rejectUnknownFields("login", request, ["success", "complete"]);
			answerRequest(options, "login", request, { code: "wechat-code" });
		},
		getSetting(request) {
			// Before the tap the setting is absent rather than false, so the game must cope with
			// an undefined "scope.userInfo".
			const authSetting = isAuthorised ? { "scope.userInfo": true } : {};
			answerRequest(options, "getSetting", request, { authSetting });
		},
		getUserInfo: (request) => answerRequest(options, "getUserInfo", request, { userInfo: USER }),
		// The player "taps" one second after the game registers its listener, whether or not the
		// button has been hidden by then.
		createUserInfoButton: () => ({
			onTap: (listener) =>
				phone.later(1000, () => {
					// Set before the listener runs, so a getSetting call from inside the listener
					// already reports the permission.
					isAuthorised = true;
					listener({ userInfo: USER });
				}),
			hide: () => phone.show("no user-info button"),
		}),
		getLaunchOptionsSync: () => ({ ...ENTRANCE, referrerInfo: { appId: "neighbour" } }),
		onShow: (listener) => phone.onReturn(() => listener(ENTRANCE)),
		createInterstitialAd(ad) {
			rejectUnknownFields("createInterstitialAd", ad, ["adUnitId"]);
			return interstitial(options);
		},
		getOpenDataContext: () => ({
			postMessage(message) {
				rejectUnknownFields("postMessage", message, ["msgType", "data"]);
				phone.show(message.msgType);
			},
		}),
	};
	return withoutMissingCalls(api, troubles);
}

function interstitial({ phone }: MiniGameOptions): WXInterstitial {
	// Does nothing until onClose is called. Each onClose replaces the listener before it, and
	// offClose removes whichever is set.
	let tellClose = () => {};
	return {
		show: async () => {
			// The promise of `show` doesn't wait for the video. `tellClose` is read when the video
			// closes, so a listener that is set or removed during the video still counts.
			phone
				.playVideo(
					() => {},
					() => {},
				)
				.then(() => tellClose());
		},
		load: async () => {},
		onClose(listener) {
			tellClose = listener;
		},
		offClose() {
			tellClose = () => {};
		},
		onError() {},
		offError() {},
	};
}
