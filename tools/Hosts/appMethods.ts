type Kind = "text" | "text or null" | "digits" | "flag";

export interface AppMethod {
	/** Names of the arguments after the first argument. They are part of the method's name on iOS. */
	labels?: string[];
	takes?: Kind[];
	gives?: "text" | "flag";
	/** System that has this method. Missing if both systems have the method. */
	only?: "Android" | "iOS";
}

const page: AppMethod = {};
const takesReplyName: AppMethod = { takes: ["text"] };
const createsAd: AppMethod = { takes: ["text"] };
const showsAd: AppMethod = { takes: ["text", "text"], labels: ["andData"] };

/** Methods of the host app that the game may call, by their names. */
export const APP_METHODS: Record<string, AppMethod> = {
	Init: takesReplyName,
	Login: takesReplyName,
	CheckRealName: takesReplyName,
	RegisterExitEvent: takesReplyName,

	CreateRewardVideoAd: createsAd,
	ShowRewardVideoAd: showsAd,
	CreateFullScreenVideoAd: createsAd,
	ShowFullScreenVideoAd: showsAd,
	GetPersonalAdsSwitch: { gives: "flag" },
	SetPersonalAdsSwitch: { takes: ["flag"], gives: "flag" },

	ReportRegister: { takes: ["text"] },
	ReportLogin: { takes: ["text", "digits"], labels: ["andTimeStamp"] },
	ReportLogout: { takes: ["digits"] },
	ReportGameProgress: { takes: ["text or null"] },
	ReportCustomEvent: { takes: ["text", "text or null"], labels: ["andData"] },

	GetUserInfo: { gives: "text" },
	GetDeviceID: { gives: "text" },
	GetDeviceModel: { gives: "text", only: "Android" },
	CopyTextToClipboard: { takes: ["text"], only: "Android" },
	RequestIDFA: { only: "iOS" },
	ShortVibration: {},
	LongVibration: {},

	OpenUserProtocol: page,
	OpenPrivacyProtocol: page,
	OpenIdentifyProtocol: page,
	JumpToDateSetting: page,
	JumpToCameraSetting: page,
	JumpToAddressBookSetting: page,
	JumpToLocationSetting: page,
	JumpToMicrophoneSetting: page,
	JumpToPhoneSetting: page,
	JumpToLocalStoreSetting: page,
	JumpToPhotoAlbumSetting: page,
};

const JAVA = { text: "Ljava/lang/String;", flag: "Z" };

/** Returns the method's signature in the form that Android needs, such as "(Ljava/lang/String;)V". */
export function javaSignature({ takes = [], gives }: AppMethod): string {
	const kinds = takes.map((kind) => (kind === "flag" ? JAVA.flag : JAVA.text));
	return `(${kinds.join("")})${gives ? JAVA[gives] : "V"}`;
}

/** Returns the full name of the method on iOS, such as "ReportLogin:andTimeStamp:". */
export function selector(name: string, { takes = [], labels = [] }: AppMethod): string {
	return takes.length === 0 ? name : [name, ...labels].map((label) => `${label}:`).join("");
}

export function isOfKind(value: unknown, kind: Kind): boolean {
	if (kind === "flag") return typeof value === "boolean";
	if (kind === "digits") return /^\d+$/.test(String(value)) && typeof value === "string";
	return typeof value === "string" || (kind === "text or null" && value === null);
}
