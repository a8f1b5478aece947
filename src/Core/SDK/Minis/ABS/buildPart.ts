import { logFailure } from "@/Engine/Log";

/**
 * Returns the part of a mini-game SDK that `build` creates. Returns `fallback` after an error, so that the game can
 * still start.
 */
export function buildPart<Part, Fallback>(name: string, build: () => Part, fallback: Fallback): Part | Fallback {
	try {
		return build();
	} catch (error) {
		logFailure(`creating the platform part "${name}"`, error);
		return fallback;
	}
}
