import { NativeHelper } from "../NativeHelper";

/** A part of a native platform. It knows the host's class. */
export abstract class ABS_NativePart {
	constructor(protected readonly mPackageName: string) {}

	protected CallHost(method: string, ...args: unknown[]): unknown {
		return NativeHelper.BridgeCallStaticMethod(this.mPackageName, method, ...args);
	}
}
