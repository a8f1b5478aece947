/*
 * Default analytics part: it drops every report and only logs that the method is missing. The
 * warnings are fixed texts, so no ids or game data from the arguments get into the log.
 */
import type { ISDKReport } from "../../Base/parts";
import type { GameProgressData } from "../../Base/records";
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativePart } from "../ABS/ABS_NativePart";

export class NativeReport extends ABS_NativePart implements ISDKReport {
	ReportUserRegister(_id: string): void {
		warnMissing("原生环境上报用户注册方法");
	}

	ReportUserLogin(_openId: string, _timeStamp: number): void {
		warnMissing("原生环境上报用户登入方法");
	}

	ReportUserLogout(_timeStamp: number): void {
		warnMissing("原生环境上报用户登出方法");
	}

	ReportGameProgress(_data: GameProgressData): void {
		warnMissing("原生环境上报游戏进度方法");
	}

	ReportCustomEvent(_event: string, _data: object | null): void {
		warnMissing("原生环境上报自定义事件方法");
	}
}
