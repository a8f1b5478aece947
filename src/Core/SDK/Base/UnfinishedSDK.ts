import { ABS_SDK } from "./ABS_SDK";

/** Stands for a platform that the game cannot run on yet: the start-up ends here and says why. */
export abstract class UnfinishedSDK extends ABS_SDK {
	override async Init(): Promise<void> {
		throw new Error(
			`${this.constructor.name} is not built yet. Choose the web environment in the launch configuration.`,
		);
	}
}
