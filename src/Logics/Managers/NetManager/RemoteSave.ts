import { BFW_Http } from "@/Core/BaseFrameWork/Http/BFW_Http";
import { BFW_HttpSetting } from "@/Core/BaseFrameWork/Http/BFW_HttpSetting";
import { engine } from "@/Engine/Running";
import { Managers } from "@/Logics/Managers/Managers";
import { GameSetting } from "@/mains/Scripts/GameSetting";

/** Sections of the save data by their storage keys. */
export type UserData = Record<string, unknown>;

interface Reply {
	code: number;
	msg?: string;
	result?: { user_data?: UserData };
}

const TIME_OUT = 1000;
const SUCCESS = 200;

/** Loads and saves a copy of the save data on the report server, if `GameSetting.IsRequestSaveData` is true. */
export class RemoteSave {
	static async RemoteLoadUserData(): Promise<UserData> {
		if (!GameSetting.Instance.IsRequestSaveData) return {};
		return (await RemoteSave.RemoteCompanyPost("Game/get_data")) ?? {};
	}

	static RemoteSaveUserData(data: () => UserData): void {
		if (GameSetting.Instance.IsRequestSaveData) RemoteSave.RemoteCompanyPost("Game/save_data", data());
	}

	/**
	 * Sends a request to the report server and returns the save data from the reply. Returns an empty object if the reply
	 * has no save data. Returns null if there is no valid reply.
	 */
	static async RemoteCompanyPost(path: string, body?: object): Promise<UserData | null> {
		const { Url, AccountInfo } = Managers.ReportMgr;
		const setting = new BFW_HttpSetting("POST", Url + path, body);
		setting.timeOut = TIME_OUT;
		setting.token = AccountInfo?.token;
		const reply = await new BFW_Http().Request<Reply>(setting);
		if (!reply) return null;
		if (reply.code === SUCCESS) return reply.result?.user_data ?? {};

		engine.platform.console.error("请求网络失败", reply.msg);
		return {};
	}
}
