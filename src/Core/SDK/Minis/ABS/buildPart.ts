import { logFailure } from "@/Engine/Log";

/** A part that the platform may lack never keeps the game from starting: then there is `standIn`. */
export function buildPart<Part, StandIn>(name: string, build: () => Part, standIn: StandIn): Part | StandIn {
	try {
		return build();
	} catch (error) {
		logFailure(`${name} of the platform`, error);
		return standIn;
	}
}
