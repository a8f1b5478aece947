/*
 * Routes each settings request into the single method `Open`, so a subclass only has to implement
 * the call to its host app.
 */
import type { ISDKPermissions } from "../../Base/parts";
import { NativePermissions } from "../Common/NativePermissions";

/** Opens pages of the device's settings through the host app. */
export abstract class ABS_HostPermissions extends NativePermissions {
	/**
	 * Gets the name of the calling method as `page`. The type limits it to member names of
	 * `ISDKPermissions`, so renaming a member there also affects these texts.
	 */
	protected abstract Open(page: keyof ISDKPermissions): void;

	override JumpToDateSetting(): void {
		this.Open("JumpToDateSetting");
	}

	override JumpToCameraSetting(): void {
		this.Open("JumpToCameraSetting");
	}

	override JumpToAddressBookSetting(): void {
		this.Open("JumpToAddressBookSetting");
	}

	override JumpToLocationSetting(): void {
		this.Open("JumpToLocationSetting");
	}

	override JumpToMicrophoneSetting(): void {
		this.Open("JumpToMicrophoneSetting");
	}

	override JumpToPhoneSetting(): void {
		this.Open("JumpToPhoneSetting");
	}

	override JumpToLocalStoreSetting(): void {
		this.Open("JumpToLocalStoreSetting");
	}

	override JumpToPhotoAlbumSetting(): void {
		this.Open("JumpToPhotoAlbumSetting");
	}
}
