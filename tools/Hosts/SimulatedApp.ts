/*
 * Plays the native side of an Android or iOS app and answers the game's calls with fixed data.
 * `call` finds the method in the table of app methods, checks the arguments and that Init has been
 * answered, records the call and then runs it. Slow answers wait on the phone's timer and come
 * back through `reply`, under names that the game itself passed as arguments. A simulated fault is
 * looked up by the method's plain name: some faults stop the call before it is recorded, others
 * change the delayed answer.
 */
import type { NativeHost } from "@/Engine/Platform/NativeHost";
import { APP_METHODS, type AppMethod, isOfKind, javaSignature, selector } from "./appMethods";
import type { Phone } from "./Phone";
import { LATE, SOON, type Trouble, type Troubles } from "./Trouble";

interface AppOptions {
	system: "Android" | "iOS";
	phone: Phone;
	/** Simulated faults, by the method's name. */
	troubles?: Troubles;
	/** Sends an answer of the app to the game. */
	reply(name: string, text?: string): void;
}

const CLASSES = { Android: "com/sdk/SDKManager", iOS: "SDKManager" };
const AD_EVENTS = ["Begin", "Finish", "Close", "Error", "Click", "Skip"].map((event) => `${event}VideoAdEvent`);
const ANSWERS: Record<string, object> = {
	Init: {},
	Login: { result: true, openId: "player-1", deviceId: "phone-1" },
	CheckRealName: { isRealName: true, isAdult: true },
};
/**
 * Init has no entry, so a refused Init is answered without any text but still makes the app ready.
 */
const REFUSALS: Record<string, object> = {
	Login: { result: false },
	CheckRealName: { isRealName: false, isAdult: false },
};

/** Simulated app in which the game runs. Throws an error if the game calls the app in a wrong way. */
export class SimulatedApp implements NativeHost {
	/** Accepted calls of the game. Each entry is the method's name and then its arguments. */
	readonly calls: [method: string, ...args: unknown[]][] = [];
	/**
	 * Set when the first answer goes out. `check` lets nothing but Init through before that, so
	 * this is Init's answer. A "silent" Init leaves it false, and all other methods keep throwing.
	 */
	private isReady = false;
	/**
	 * Kinds of ads that the game has created, such as "Reward". Showing an ad doesn't remove its
	 * kind, so one Create call is enough for several Show calls.
	 */
	private readonly ads = new Set<string>();
	private exitName = "";
	private hasPersonalAds = true;

	constructor(private readonly options: AppOptions) {}

	call(className: string, method: string, ...args: unknown[]): unknown {
		const expected = CLASSES[this.options.system];
		if (className !== expected) throw new Error(`There is no class "${className}" in this app, only "${expected}".`);

		// On iOS `method` is a selector, and on Android `args` begins with a signature. From here
		// on, `name` is the key in APP_METHODS and `given` holds just the real arguments, so
		// faults and checks work alike on both systems.
		const [name, given] = this.find(method, args);
		const trouble = this.options.troubles?.[name];
		if (trouble === "missing") throw new Error(`The app's class has no method "${name}".`);
		if (trouble === "throws") throw new Error(`${name} has failed in the app.`);

		this.check(name, given);
		this.calls.push([name, ...given]);
		return this.run(name, given, trouble);
	}

	/** Reports to the game that the player closes the app. */
	exit(): void {
		if (this.exitName) this.options.reply(this.exitName);
	}

	private find(method: string, args: unknown[]): [name: string, args: unknown[]] {
		const { system } = this.options;
		// A method without `only` gets the current system as its default and so passes the filter.
		// RequestIDFA is dropped on Android, for example.
		const methods = Object.entries(APP_METHODS).filter(([, { only = system }]) => only === system);
		if (system === "iOS") {
			const found = methods.find(([name, form]) => selector(name, form) === method);
			if (found) return [found[0], args];
		} else {
			// The signature is compared and then removed. ReportLogin, which takes two texts, must
			// come with "(Ljava/lang/String;Ljava/lang/String;)V" as its first argument.
			const [signature, ...rest] = args;
			const found = methods.find(([name, form]) => name === method && javaSignature(form) === signature);
			if (found) return [method, rest];
		}
		throw new Error(`The app's class has no method "${method}" with these arguments: ${JSON.stringify(args)}`);
	}

	private check(name: string, args: unknown[]): void {
		const { takes = [] }: AppMethod = APP_METHODS[name];
		// The length is compared as well, because `every` looks just at the expected arguments and
		// would let extra ones pass.
		const isRight = args.length === takes.length && takes.every((kind, index) => isOfKind(args[index], kind));
		if (!isRight) throw new Error(`${name} takes [${takes.join(", ")}], not ${JSON.stringify(args)}.`);
		if (name !== "Init" && !this.isReady) throw new Error(`${name} was called before the app has answered to Init.`);
	}

	private run(name: string, args: unknown[], trouble?: Trouble): unknown {
		const [first] = args as string[];
		// "ShowFullScreenVideoAd" gives the action "Show" and the ad "FullScreen". Without a match
		// both stay undefined, and the later branches decide.
		const [, action, ad] = /^(Create|Show)(.+)VideoAd$/.exec(name) ?? [];
		// The order of the branches matters: the ads switch and GetUserInfo also have `gives`, so
		// they must be handled before the general branch for `gives`. Report methods match no
		// branch and leave just their entry in `calls`.
		if (action === "Create") this.ads.add(ad);
		else if (action === "Show") this.showAd(ad, args as string[], trouble);
		else if (name in ANSWERS) this.answer(name, first, trouble);
		else if (name === "RegisterExitEvent") this.exitName = first;
		else if (name.endsWith("PersonalAdsSwitch")) return this.switchPersonalAds(args[0] as boolean | undefined);
		else if (name === "GetUserInfo") return JSON.stringify({ Code: "player-1", Name: "掌柜", HeadUrl: "", Gender: 0 });
		else if (APP_METHODS[name].gives) return `${this.options.system} phone`;
		else if (!name.startsWith("Report")) this.options.phone.show(name);
		return undefined;
	}

	/**
	 * GetPersonalAdsSwitch passes no argument, so the default value returns the current state
	 * unchanged. SetPersonalAdsSwitch passes a flag, which is stored and returned.
	 */
	private switchPersonalAds(isOn = this.hasPersonalAds): boolean {
		this.hasPersonalAds = isOn;
		return isOn;
	}

	private answer(name: string, replyName: string, trouble?: Trouble): void {
		if (trouble === "silent") return;

		const answer = trouble === "refuses" ? REFUSALS[name] : ANSWERS[name];
		const text = trouble === "garbled" ? "<html>" : JSON.stringify(answer);
		const tell = () => {
			// Must come before the reply, because the game may call Login while it is still
			// handling the answer to Init.
			this.isReady = true;
			this.options.reply(replyName, text);
			// The second answer contradicts the first one where a refusal exists: Login first
			// reports true and then false. Init repeats its first answer.
			if (trouble === "twice") this.options.reply(replyName, JSON.stringify(REFUSALS[name] ?? answer));
		};
		this.options.phone.later(trouble === "late" ? LATE : SOON, tell);
	}

	private showAd(kind: string, [names, data]: string[], trouble?: Trouble): void {
		// This check and the two below run inside the game's call, so a wrong call throws there
		// and not later in the timer.
		if (!this.ads.has(kind)) throw new Error(`There is no ad yet. Call Create${kind}VideoAd first.`);
		needFields(names, AD_EVENTS);
		needFields(data, ["adPosition", "adPositionType"]);
		this.options.phone.later(trouble === "late" ? LATE : SOON, () => this.playAd(JSON.parse(names), trouble));
	}

	/**
	 * "Close" follows each played video, but "Finish" comes only if the phone reports the end.
	 * With a TestPhone whose patience is 10, "Close" comes after 10,001 ms without "Finish". With
	 * patience 30, "Finish" comes at 15,000 ms and "Close" at 15,001 ms.
	 */
	private async playAd(names: Record<string, string>, trouble?: Trouble): Promise<void> {
		if (trouble === "silent") return;

		const tell = (event: string, text?: string) => {
			this.options.reply(names[`${event}VideoAdEvent`], text);
			if (trouble === "twice") this.options.reply(names[`${event}VideoAdEvent`], text);
		};
		// An ad with an error ends here, so the game gets neither "Begin" nor "Close" for it.
		if (trouble === "refuses") return tell("Error", JSON.stringify({ code: 20001, msg: "没有合适的广告" }));
		if (trouble === "garbled") return tell("Error", "网络不可用");

		tell("Begin");
		await this.options.phone.playVideo(
			() => tell("Finish"),
			() => tell("Click"),
		);
		tell("Close");
	}
}

/** Throws an error unless the JSON text has exactly these text fields, in this order. */
function needFields(json: string, fields: string[]): void {
	const record: Record<string, unknown> = JSON.parse(json);
	const isRight =
		Object.keys(record).join() === fields.join() && fields.every((field) => typeof record[field] === "string");
	if (!isRight) throw new Error(`The app needs exactly the text fields ${fields.join(", ")}, not ${json}.`);
}
