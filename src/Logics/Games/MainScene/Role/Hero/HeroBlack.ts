import { RoleBlack } from "../Base/RoleBlack";

export class HeroBlack extends RoleBlack {
	readonly building = new BlackBuilding();
	readonly target = new BlackTarget();
}

/** Building to which the hero goes or in which the hero is. */
export class BlackBuilding {
	/** Id of this building. 0 if the hero has no building yet. */
	buildingId = 0;
	/** True for the arena. There the hero stays visible and walks about. */
	isMonsterBuilding = false;
	isInBuilding = false;
	isLineUp = false;
	canLeaveBuilding = false;
}

export class BlackTarget {
	hasTarget = false;

	get LeaveRestore(): boolean {
		return !this.hasTarget;
	}
}
