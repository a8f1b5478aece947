/*
 * Builds the state graph that takes a hero through store visits, waiting, arena fights and the way
 * out of town. The commands of `Hero` write flags, paths and times into its `HeroBlack`; the
 * conditions here only read that object, and the transitions turn its values into states. `eIdle`
 * is the junction from which the next trip starts after a visit or a wait. Where several
 * conditions hold at once, the transition added first wins, so the order of the `AddTransition`
 * calls matters.
 */
import { EnumRoleFSMState as To } from "../../Base/FSM/EnumRoleFSMState";
import { RoleFSM } from "../../Base/FSM/RoleFSM";
import { RoleStateControl } from "../../Base/RoleStateControl";
import type { Hero } from "../Hero";
import type { HeroBlack } from "../HeroBlack";
import * as State from "./State/HeroFSMStates";

/** State machine of a hero's visit to the town. */
export class HeroFSM extends RoleFSM {
	private readonly mName: string;
	private readonly mBlack: HeroBlack;

	/**
	 * The `HeroBlack` is fetched once, so `Hero.Create` must assign it before it creates this
	 * object.
	 */
	constructor(hero: Hero) {
		super();
		this.mName = hero.Name;
		this.mBlack = hero.Black;
		const control = new RoleStateControl(hero);
		this.addTravelling(control);
		this.addVisits(control);
		this.addArena(control);
	}

	override get Name(): string {
		return this.mName;
	}

	private addTravelling(control: RoleStateControl): void {
		// Inside a store `IsTravelNormalBuilding` holds too, and inside the arena its negation
		// (argument `true`) holds, so both checks for being inside must come first.
		const init = new State.HeroFSMState_Init(control)
			.AddTransition(To.eEnterBuilding, this.IsInNormalBuilding)
			.AddTransition(To.eWalk, this.IsInMonsterBuilding)
			.AddTransition(To.eTravelToBuilding, this.IsTravelNormalBuilding)
			// Heroes who were leaving the town when the game was closed also enter `eTravelToMonsterArena`, and walk on to
			// the gate.
			.AddTransition(To.eTravelToMonsterArena, this.IsTravelNormalBuilding, true);
		this.AddFSMState(init, true);

		// `DoLeaveRestore` keeps the old `buildingId`. `IsLeaveRestore` must therefore be checked
		// first, or a leaving hero would walk to the last store again.
		const idle = new State.HeroFSMState_Idle(control)
			.AddTransition(To.eLeaveResort, this.IsLeaveRestore)
			.AddTransition(To.eTravelToBuilding, this.IsTravelNormalBuilding)
			.AddTransition(To.eTravelToMonsterArena, this.IsTravelMonsterBuilding);
		this.AddFSMState(idle);

		this.AddFSMState(new State.HeroFSMState_LeaveResort(control));
	}

	private addVisits(control: RoleStateControl): void {
		// If `reachCb` calls `DoLineUp`, both conditions hold, and the hero passes through
		// `eReadyEnterBuilding` on the way to `eLineUp`.
		const travel = new State.HeroFSMState_TravelToBuilding(control)
			.AddTransition(To.eReadyEnterBuilding, this.IsReachTargetPos)
			.AddTransition(To.eLineUp, this.IsLineUp);
		this.AddFSMState(travel);

		const ready = new State.HeroFSMState_ReadyEnterBuilding(control)
			.AddTransition(To.eEnterBuilding, this.IsInNormalBuilding)
			.AddTransition(To.eLineUp, this.IsLineUp);
		this.AddFSMState(ready);

		const enter = new State.HeroFSMState_EnterBuilding(control)
			.AddTransition(To.eIdle, this.CanLeaveBuilding)
			.AddTransition(To.eLineUp, this.IsLineUp);
		this.AddFSMState(enter);

		const lineUp = new State.HeroFSMState_LineUp(control)
			.AddTransition(To.eIdle, this.IsTimeOut)
			.AddTransition(To.eEnterBuilding, this.IsInNormalBuilding);
		this.AddFSMState(lineUp);
	}

	private addArena(control: RoleStateControl): void {
		const travel = new State.HeroFSMState_TravelToMonsterArena(control)
			.AddTransition(To.eWalk, this.IsReachAndNotAttackTarget)
			.AddTransition(To.eGoToBattle, this.IsReachAndHasAttackTarget);
		this.AddFSMState(travel);

		// The waiting time must be set before this state is entered. With a `Timer` of 0 the hero
		// would go to `eIdle` at once.
		const walk = new State.HeroFSMState_Walk(control)
			.AddTransition(To.eIdle, this.IsTimeOut)
			.AddTransition(To.eGoToBattle, this.HasAttackTarget);
		this.AddFSMState(walk);

		const goToBattle = new State.HeroFSMState_GotoBattle(control)
			.AddTransition(To.eReadyBattle, this.IsReachTargetPos)
			.AddTransition(To.eBattle, this.IsAttack);
		this.AddFSMState(goToBattle);

		this.AddFSMState(new State.HeroFSMState_ReadyBattle(control).AddTransition(To.eBattle, this.IsAttack));
		this.AddFSMState(new State.HeroFSMState_Battle(control).AddTransition(To.eStopBattle, this.IsAttack, true));

		// `DoStopBattle` sets `canLeaveBuilding`, so the hero stays here until the next command.
		// `DoEnterMonsterBuilding` clears the flag, and the negated condition leads back to
		// `eWalk`.
		const stopBattle = new State.HeroFSMState_StopBattle(control)
			.AddTransition(To.eLeaveResort, this.IsLeaveRestore)
			.AddTransition(To.eTravelToBuilding, this.IsTravelNormalBuilding)
			.AddTransition(To.eWalk, this.CanLeaveBuilding, true);
		this.AddFSMState(stopBattle);
	}

	// ---- conditions

	private readonly IsReachTargetPos = () => this.mBlack.move.IsMoveToTarget;
	/**
	 * The conditions are arrow functions because they are passed on without their object. As
	 * fields they are set right after `super()`, before the constructor adds the states.
	 */
	private readonly IsLeaveRestore = () => this.mBlack.target.LeaveRestore;
	private readonly IsLineUp = () => this.mBlack.building.isLineUp;
	private readonly CanLeaveBuilding = () => this.mBlack.building.canLeaveBuilding;
	private readonly IsTimeOut = () => this.mBlack.time.IsTimeOut;
	private readonly HasAttackTarget = () => this.mBlack.attack.attackTargetUid > 0;
	private readonly IsAttack = () => this.mBlack.attack.isAttacking;
	private readonly IsReachAndNotAttackTarget = () => this.IsReachTargetPos() && !this.HasAttackTarget();
	private readonly IsReachAndHasAttackTarget = () => this.IsReachTargetPos() && this.HasAttackTarget();

	/**
	 * Also true inside the store, since `isInBuilding` is not checked.
	 */
	private readonly IsTravelNormalBuilding = () => {
		const { buildingId, isMonsterBuilding } = this.mBlack.building;
		return buildingId > 0 && !isMonsterBuilding;
	};

	private readonly IsTravelMonsterBuilding = () => {
		const { buildingId, isMonsterBuilding } = this.mBlack.building;
		return buildingId > 0 && isMonsterBuilding;
	};

	private readonly IsInNormalBuilding = () => {
		const { isInBuilding, isMonsterBuilding } = this.mBlack.building;
		return isInBuilding && !isMonsterBuilding;
	};

	private readonly IsInMonsterBuilding = () => {
		const { isInBuilding, isMonsterBuilding } = this.mBlack.building;
		return isInBuilding && isMonsterBuilding;
	};
}
