/*
 * Default permissions part: every method only logs a warning that names the settings page, and
 * opens nothing.
 */
import type { ISDKPermissions } from "../../Base/parts";
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativePart } from "../ABS/ABS_NativePart";

/**
 * The member names of `ISDKPermissions` matter beyond the game: the Android and iOS parts use them
 * as method names of the host app.
 */
export class NativePermissions extends ABS_NativePart implements ISDKPermissions {
	JumpToDateSetting(): void {
		warnMissing("原生环境跳转到日期设置方法");
	}

	JumpToCameraSetting(): void {
		warnMissing("原生环境跳转到摄像机设置方法");
	}

	JumpToAddressBookSetting(): void {
		warnMissing("原生环境跳转到通讯录设置方法");
	}

	JumpToLocationSetting(): void {
		warnMissing("原生环境跳转到定位设置方法");
	}

	JumpToMicrophoneSetting(): void {
		warnMissing("原生环境跳转到麦克风设置方法");
	}

	JumpToPhoneSetting(): void {
		warnMissing("原生环境跳转到电话状态设置方法");
	}

	JumpToLocalStoreSetting(): void {
		warnMissing("原生环境跳转到本地存储设置方法");
	}

	JumpToPhotoAlbumSetting(): void {
		warnMissing("原生环境跳转到相册设置方法");
	}
}
