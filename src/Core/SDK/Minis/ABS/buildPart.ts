import { logFailure } from "@/Engine/Log";

/**
 * Calls `build` to create a part of a mini-game SDK. If `build` throws, for example because the platform lacks the
 * part, logs the error and returns `fallback`. The game can then still start.
 */
export function buildPart<Part, Fallback>(name: string, build: () => Part, fallback: Fallback): Part | Fallback {
	try {
		return build();
	} catch (error) {
		logFailure(`creating the platform part "${name}"`, error);
		return fallback;
	}
}
