/*
 * Opens a settings page by calling the Java method that shares its name with the `ISDKPermissions`
 * member.
 */
import type { ISDKPermissions } from "../../../Base/parts";
import { ABS_HostPermissions } from "../../ABS/ABS_HostPermissions";
import { JNI } from "./JNI";

export class AndroidPermissions extends ABS_HostPermissions {
	protected override Open(page: keyof ISDKPermissions): void {
		this.CallHost(page, JNI.noArguments);
	}
}
