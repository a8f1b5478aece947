import { RoleBlack } from "../Base/RoleBlack";

export class HeroBlack extends RoleBlack {
	readonly building = new BlackBuilding();
	readonly target = new BlackTarget();
}

/** The building that he is heading for, or in. */
export class BlackBuilding {
	/** 0: none. */
	buildingId = 0;
	/** The arena: there he walks about instead of vanishing through a door. */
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
