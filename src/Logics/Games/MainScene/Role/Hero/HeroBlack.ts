import { RoleBlack } from "../Base/RoleBlack";

export class HeroBlack extends RoleBlack {
	readonly building = new BlackBuilding();
	readonly target = new BlackTarget();
}

/** State of a hero's visit to a building. */
export class BlackBuilding {
	/** Id of the building that the hero last walked to or entered, except the gate. 0 if there was none yet. */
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
