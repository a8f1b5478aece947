import { engine } from "@/Engine/Running";
import { ABS_SDK } from "../../Base/ABS_SDK";
import type { ISDKPermissions } from "../../Base/parts";
import type { NativeMobile } from "../Common/NativeMobile";
import { NativeHelper, NativeToTessenEvent } from "../NativeHelper";

/** Base class of the SDKs for native apps. The host app is the native code that the game calls. */
export abstract class ABS_NativeSDK extends ABS_SDK {
	protected mPermissions: ISDKPermissions | null = null;
	declare protected mMobile: NativeMobile | null;

	/** Asks the host app to prepare itself. The host app sends the event `replyName` when it is ready. */
	protected abstract Bridge_Init(replyName: string): void;
	abstract GetPersonalAdsSwitch(): boolean;
	abstract SetPersonalAdsSwitch(isOn: boolean): boolean;

	override Init(): Promise<void> {
		return this.AsyncBridge_Init();
	}

	override get Permissions(): ISDKPermissions | null {
		return this.mPermissions;
	}

	override get Mobile(): NativeMobile | null {
		return this.mMobile;
	}

	/** Waits until the host app is ready. An error does not stop the start-up. */
	private async AsyncBridge_Init(): Promise<void> {
		const { eInit } = NativeToTessenEvent;
		try {
			await NativeHelper.WaitReply(eInit, () => this.Bridge_Init(eInit));
		} catch (error) {
			engine.platform.console.error("原生SDK初始化错误，直接跳过SDK初始化进入游戏", error);
		}
	}
}
