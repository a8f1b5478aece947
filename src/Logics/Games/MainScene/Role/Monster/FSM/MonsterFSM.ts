/*
 * Connects the states of a monster through conditions that read its `MonsterBlack`. The commands
 * of `Monster` write to that same object, so they change the state through its values and not by a
 * direct call. A walking monster with a target goes to the battle, waits there once it has
 * arrived, and fights as soon as `isAttacking` is set, even if that happens on the way.
 */
import { EnumRoleFSMState as To } from "../../Base/FSM/EnumRoleFSMState";
import { RoleFSM } from "../../Base/FSM/RoleFSM";
import { RoleStateControl } from "../../Base/RoleStateControl";
import type { Monster } from "../Monster";
import type { MonsterBlack } from "../MonsterBlack";
import * as State from "./State/MonsterFSMStates";

/** State machine of a monster on the map. */
export class MonsterFSM extends RoleFSM {
	private readonly mName: string;
	private readonly mBlack: MonsterBlack;

	constructor(monster: Monster) {
		super();
		this.mName = monster.Name;
		// Kept for good, so `Monster.Create` has to set up the `MonsterBlack` before it creates
		// this machine.
		this.mBlack = monster.Black;
		const control = new RoleStateControl(monster);

		const walk = new State.MonsterFSMState_Walk(control)
			.AddTransition(To.eDie, this.IsDie)
			.AddTransition(To.eGoToBattle, this.HasAttackTarget);
		this.AddFSMState(walk, true);

		const goToBattle = new State.MonsterFSMState_GotoBattle(control)
			.AddTransition(To.eReadyBattle, this.IsReachTargetPos)
			.AddTransition(To.eBattle, this.IsAttack);
		this.AddFSMState(goToBattle);

		this.AddFSMState(new State.MonsterFSMState_ReadyBattle(control).AddTransition(To.eBattle, this.IsAttack));

		const battle = new State.MonsterFSMState_Battle(control)
			.AddTransition(To.eDie, this.IsDie)
			.AddTransition(To.eWalk, this.IsAttack, true);
		this.AddFSMState(battle);

		// No transition leads out of death.
		this.AddFSMState(new State.MonsterFSMState_Die(control));
	}

	override get Name(): string {
		return this.mName;
	}

	/**
	 * Fields are initialised right after `super()`, so these conditions exist when the constructor
	 * passes them on.
	 */
	private readonly IsReachTargetPos = () => this.mBlack.move.IsMoveToTarget;
	private readonly HasAttackTarget = () => this.mBlack.attack.attackTargetUid > 0;
	private readonly IsAttack = () => this.mBlack.attack.isAttacking;
	private readonly IsDie = () => this.mBlack.die.isDie;
}
