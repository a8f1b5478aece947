import { TReportInfo } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { LaunchSetting } from "@/mains/Scripts/LaunchSetting";
import { Util_Random } from "@/Utils/Util_Random";
import {
	type AppId,
	RQ_ActiveAccount,
	RQ_Config,
	RQ_Login,
	RQ_Register,
	RQ_ResetToken,
	type RS_ActiveAccount,
	type RS_Register,
} from "./ReportRequests";
import { ReportServer } from "./ReportServer";

const STORAGE_KEY = "Report_Info";
const VERSION = "V1.1.0";

/** Account of this installation on the report server. `version` is the version for which `token` was created. */
export interface AccountInfo {
	app_platform: string;
	app_channel: string;
	device_code: string;
	app_name: string;
	uid: string;
	version: string;
	// The next fields are set later: `app_id` by `ActiveAccount`, the others by `Register`.
	app_id?: AppId;
	user_id?: string;
	token?: string;
	registerUserTimeStamp?: number;
}

/** Creates the player's account on the report server. After a failure, the next start of the game tries again. */
export class ReportAccount extends ReportServer {
	private accountInfo: AccountInfo | null = null;

	/** Account of this installation. Null before `InitData`, and if reports are turned off. */
	get AccountInfo(): AccountInfo | null {
		return this.accountInfo;
	}

	get version(): string {
		return VERSION;
	}

	get canReport(): boolean {
		return GameSetting.Instance.IsOpenReport;
	}

	/**
	 * Loads the saved account, or creates a new account. Does nothing if reports are switched off. Call this after the
	 * tables have loaded.
	 */
	async InitData(): Promise<void> {
		if (!this.canReport) return;

		this.accountInfo = this.get_report();
		if (this.accountInfo?.app_id) {
			await (this.accountInfo.user_id ? this.CheckVersion() : this.Register());
			return;
		}
		this.accountInfo = newAccount();
		await this.ActiveAccount();
		await this.Register();
		await this.UpLoadConfig();
	}

	/** Informs the report server that the player has logged in. */
	async Login(): Promise<void> {
		if (this.canReport) await this.HttpPost(RQ_Login.url, null, this.accountInfo?.token);
	}

	async ActiveAccount(): Promise<void> {
		const account = this.accountInfo;
		if (!account) return;

		const { uid, app_name, app_channel, app_platform, device_code, version } = account;
		const request = Object.assign(new RQ_ActiveAccount(), {
			rand_uuid: uid,
			app_name,
			app_channel: `${app_channel}-${app_platform}`,
			app_platform,
			device_code,
			version_no: version,
		});
		const reply = await this.HttpPost<RS_ActiveAccount>(RQ_ActiveAccount.url, request);
		if (!reply?.result) return;

		account.app_id = reply.result.app_id;
		this.save_report();
	}

	async Register(): Promise<void> {
		const account = this.accountInfo;
		if (!account) return;

		account.user_id = newId(1000, 10000);
		const { uid, user_id, app_id, version } = account;
		const request = Object.assign(new RQ_Register(), { rand_uuid: uid, user_id, app_id, version_no: version });
		const reply = await this.HttpPost<RS_Register>(RQ_Register.url, request);
		if (!reply?.result) return;

		account.token = reply.result.token;
		account.registerUserTimeStamp = reply.result.create_time * 1000;
		this.save_report();
	}

	/** Sends the names of all report codes to the report server. */
	async UpLoadConfig(): Promise<void> {
		const { app_id } = this.accountInfo ?? {};
		if (!app_id) return;

		const category = TReportInfo.rows().map(({ id, enum: name }) => ({ [id]: name }));
		await this.HttpPost(RQ_Config.url, Object.assign(new RQ_Config(), { app_id, category }));
	}

	/** Requests a new token for the current version. */
	async ResteToken(): Promise<void> {
		const account = this.accountInfo;
		if (!account) return;

		const { app_id, user_id } = account;
		const request = Object.assign(new RQ_ResetToken(), { app_id, user_id });
		const reply = await this.HttpPost<RS_Register>(RQ_ResetToken.url, request);
		if (!reply?.result) return;

		account.token = reply.result.token;
		account.version = VERSION;
		this.save_report();
	}

	async CheckVersion(): Promise<void> {
		if (this.accountInfo?.version === VERSION) return;

		await this.ResteToken();
		await this.UpLoadConfig();
		this.save_report();
	}

	save_report(): void {
		if (!this.accountInfo) return;
		try {
			engine.platform.storage.set(STORAGE_KEY, JSON.stringify(this.accountInfo));
		} catch {
			engine.platform.console.error("上报账号保存失败");
		}
	}

	/** Returns the saved account. Returns null if there is none or if the saved text is damaged. */
	get_report(): AccountInfo | null {
		try {
			const stored = JSON.parse(engine.platform.storage.get(STORAGE_KEY) ?? "null");
			return typeof stored === "object" ? stored : null;
		} catch {
			return null;
		}
	}
}

/** Creates an account with new ids. `VITE_REPORT_APP_NAME` is the game's name on the report server. */
function newAccount(): AccountInfo {
	const { PlatformTypeKey, EnvironmentKey } = LaunchSetting.Instance;
	return {
		app_platform: PlatformTypeKey,
		app_channel: EnvironmentKey,
		device_code: newId(101, 999),
		app_name: import.meta.env.VITE_REPORT_APP_NAME ?? "",
		uid: newId(1000, 10000),
		version: VERSION,
	};
}

/** Returns the current time, followed by a random number between `min` and `max`. */
function newId(min: number, max: number): string {
	return `${engine.platform.clock.now()}${Util_Random.RangeInt(min, max)}`;
}
