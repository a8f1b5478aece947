/*
 * Opens a settings page through the host app's method of the same name, which takes no argument.
 */
import type { ISDKPermissions } from "../../../Base/parts";
import { ABS_HostPermissions } from "../../ABS/ABS_HostPermissions";

export class IOSPermissions extends ABS_HostPermissions {
	protected override Open(page: keyof ISDKPermissions): void {
		this.CallHost(page);
	}
}
