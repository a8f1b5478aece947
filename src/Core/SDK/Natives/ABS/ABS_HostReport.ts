import { engine } from "@/Engine/Running";
import type { GameProgressData } from "../../Base/records";
import { NativeReport } from "../Common/NativeReport";

export type ReportMethod =
	"ReportRegister" | "ReportLogin" | "ReportLogout" | "ReportGameProgress" | "ReportCustomEvent";

/** Sends analytics reports through the host app, which accepts only texts. Records are sent as JSON. */
export abstract class ABS_HostReport extends NativeReport {
	/** Calls the host app's method with these texts. Android and iOS need different method names. */
	protected abstract Send(method: ReportMethod, ...texts: (string | null)[]): void;

	override ReportUserRegister(id: string): void {
		this.log(`上报用户注册：${id}`);
		this.Send("ReportRegister", id);
	}

	override ReportUserLogin(openId: string, timeStamp: number): void {
		this.log(`上报用户登入：${openId},时间戳:${timeStamp}`);
		this.Send("ReportLogin", openId, String(timeStamp));
	}

	override ReportUserLogout(timeStamp: number): void {
		this.log(`上报用户登出：时间戳:${timeStamp}`);
		this.Send("ReportLogout", String(timeStamp));
	}

	override ReportGameProgress(data: GameProgressData): void {
		const text = textOf(data);
		this.log(`上报游戏流程：${text}`);
		this.Send("ReportGameProgress", text);
	}

	override ReportCustomEvent(event: string, data: object | null): void {
		const text = textOf(data);
		this.log(`上报自定义事件：${event},数据：${text}`);
		this.Send("ReportCustomEvent", event, text);
	}

	private log(text: string): void {
		engine.platform.console.log(this.constructor.name + text);
	}
}

function textOf(data: object | null | undefined): string | null {
	return data ? JSON.stringify(data) : null;
}
