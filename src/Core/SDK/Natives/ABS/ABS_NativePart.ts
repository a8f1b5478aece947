import { NativeHelper } from "../NativeHelper";

/** Base class for parts of a native SDK that call the host app. `mPackageName` names the host app's class. */
export abstract class ABS_NativePart {
	constructor(protected readonly mPackageName: string) {}

	protected CallHost(method: string, ...args: unknown[]): unknown {
		return NativeHelper.BridgeCallStaticMethod(this.mPackageName, method, ...args);
	}
}
