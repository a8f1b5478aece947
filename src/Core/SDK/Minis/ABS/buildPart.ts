import { logFailure } from "@/Engine/Log";

/**
 * Calls `build` to create a part of a mini-game SDK. If this fails because the platform lacks the part, logs the error
 * and returns `standIn`, so that the game can still start.
 */
export function buildPart<Part, StandIn>(name: string, build: () => Part, standIn: StandIn): Part | StandIn {
	try {
		return build();
	} catch (error) {
		logFailure(`${name} of the platform`, error);
		return standIn;
	}
}
