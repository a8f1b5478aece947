/*
 * Checks how roles move, wait, attack and change state, in frames that the tests step by hand.
 * `Walker` fills the fields of `Role` directly and leaves the behavior null, so no prefab is
 * needed. A test writes commands into `Black` and then runs `control` or the state machine.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { EnumRoleFSMState } from "./FSM/EnumRoleFSMState";
import { RoleFSM } from "./FSM/RoleFSM";
import { RoleFSMState_Attack, RoleFSMState_Idle, RoleFSMState_Move } from "./FSM/RoleFSMStates";
import { Role } from "./Role";
import { RoleBlack } from "./RoleBlack";
import { RoleProperty } from "./RoleProperty";
import { RoleStateControl } from "./RoleStateControl";

/**
 * Fixed numbers from which the expected results follow: at speed 80, a frame of 0.05 s moves the
 * role by 4.
 */
class Numbers extends RoleProperty {
	protected override mMoveSpeed = 80;
	protected override mAttackSpeed = 1;
	protected override mTotalHp = 33;
}

/** Role without a view. */
class Walker extends Role {
	protected override mBlack = new RoleBlack();
	protected override mProperty = new Numbers(1, 1);
	protected override mState = new RoleFSM();
	readonly control = new RoleStateControl(this);
	/** Number of times that the role has reached the end of its path. */
	reached = 0;

	send(path: [x: number, y: number][], isCycle = false): void {
		const { move } = this.Black;
		move.PathPosArray = path.map(([x, y]) => ({ x, y }));
		move.isCycle = isCycle;
		move.reachCb = () => this.reached++;
	}

	moveFor(seconds: number, dt = 0.05): void {
		// The tolerance absorbs rounding. Ten times 0.05 adds up to slightly less than 0.5, so
		// without it an eleventh frame would run and the role would stand at 44 instead of 40.
		for (let time = 0; time < seconds - 1e-9; time += dt) this.control.Move(dt);
	}
}

let run: HeadlessRun;
let role: Walker;

beforeEach(() => {
	run = new HeadlessRun();
	role = new Walker(1, 1, 1);
});

describe("a path", () => {
	// A gap of 4 counts as reached, a gap of (4.9, 5) does not. In the last case the role
	// therefore stops at 76, and the remaining frames must neither move it nor call the callback
	// again.
	test.each([
		{ place: [3, 3], steps: 1, reached: 1, left: [0, 0], why: "is completed if the role is already there" },
		{
			place: [4.9, 5],
			steps: 1,
			reached: 0,
			left: [0, 0],
			why: "is not completed if the role is too far away on one axis",
		},
		{ place: [80, 0], steps: 10, reached: 0, left: [40, 0], why: "is not completed after half of the way" },
		{ place: [80, 0], steps: 30, reached: 1, left: [76, 0], why: "is completed only once" },
	] as const)("of one point $why", ({ place: [x, y], steps, reached, left }) => {
		role.send([[x, y]]);
		// A single step takes no time, so it tests the arrival check without any movement.
		if (steps > 1) role.moveFor(steps * 0.05);
		else role.control.Move(0);
		expect(role.reached).toBe(reached);
		expect(role.WorldPos.x).toBeCloseTo(left[0]);
		expect(role.WorldPos.y).toBeCloseTo(left[1]);
	});

	test("that is cyclic repeats without an end, and a new path starts at its first point", () => {
		role.send(
			[
				[40, 0],
				[40, 40],
				[0, 0],
			],
			true,
		);
		role.moveFor(10);
		expect(role.reached).toBe(0);
		// The new point is 40 away, half a second's walk. One second is enough only if the role
		// heads straight for it.
		role.send([[role.WorldPos.x, role.WorldPos.y + 40]]);
		role.moveFor(1);
		expect(role.reached).toBe(1);
	});

	test("is completed even in very long frames, because a step never goes beyond the next point", () => {
		role.send([
			[100, 0],
			[100, 60],
		]);
		// Three frames of 3 s. Each would allow a distance of 240, but the two legs are only 100
		// and 60 long.
		role.moveFor(9, 3);
		expect(role.reached).toBe(1);
		expect(role.WorldPos).toEqual({ x: 100, y: 60 });
	});
});

test("a wait calls its callback once, in the frame in which the time is over", () => {
	const { time } = role.Black;
	const calls: number[] = [];
	time.Timer = 5;
	time.timeOutCb = () => calls.push(time.Timer);
	// Runs two seconds past the end to show that the callback is not repeated.
	for (let second = 1; second <= 7; second++) {
		role.control.Wait(1);
		expect(calls).toHaveLength(second < 5 ? 0 : 1);
	}
});

test("attacks come a full interval apart; time left over in a frame is dropped", () => {
	// The interval is 1 s, so the third call attacks at 1.2 s. If the extra 0.2 s were kept, the
	// next attack would come at call 5 instead of 6.
	const attacks = Array.from({ length: 9 }, () => role.Property.CanAttack(0.4));
	expect(attacks.flatMap((isAttack, step) => (isAttack ? [step + 1] : []))).toEqual([3, 6, 9]);
});

describe("the state machine", () => {
	class Stand extends RoleFSMState_Idle {
		override readonly State = EnumRoleFSMState.eIdle;
	}
	class Go extends RoleFSMState_Move {
		override readonly State = EnumRoleFSMState.eWalk;
	}
	class Fight extends RoleFSMState_Attack {
		override readonly State = EnumRoleFSMState.eBattle;
	}

	test("enters the initial state, takes the first open transition, and can change twice in one frame", () => {
		const { State, Black } = role;
		const isFighting = () => Black.attack.isAttacking;
		// A missing condition counts as false, so the inverted transition is always open.
		State.AddFSMState(new Stand(role.control).AddTransition(EnumRoleFSMState.eWalk, undefined, true), true);
		// Both transitions share one condition, so only their order decides that `eBattle` wins.
		const go = new Go(role.control)
			.AddTransition(EnumRoleFSMState.eBattle, isFighting)
			.AddTransition(EnumRoleFSMState.eIdle, isFighting);
		State.AddFSMState(go);
		State.AddFSMState(new Fight(role.control).AddTransition(EnumRoleFSMState.eIdle, isFighting));

		expect(State.CurState).toBeUndefined();
		// The first update only enters the initial state, although its transition is already open.
		role.Update(0.1);
		expect(State.CurState).toBe(EnumRoleFSMState.eIdle);
		role.CheckState();
		expect(State.CurState).toBe(EnumRoleFSMState.eWalk);
		role.send([[1, 1]]);
		// Replaces the callback set by `send`. It runs inside `Move`, where `CheckState` changes
		// to `eBattle`. The check at the end of the same `Update` then finds `isFighting` true and
		// goes on to `eIdle`.
		Black.move.reachCb = () => {
			Black.attack.isAttacking = true;
			role.CheckState();
			expect(State.CurState).toBe(EnumRoleFSMState.eBattle);
		};
		role.Update(0.1);
		expect(State.CurState).toBe(EnumRoleFSMState.eIdle);
	});

	test("keeps its state if the next state is missing, and refuses a second transition to the same state", () => {
		role.State.AddFSMState(new Stand(role.control), true);
		role.CheckState();
		// No state is stored for `eDie`, so the machine warns before it leaves the current state.
		role.State.ChangeFSMState(EnumRoleFSMState.eDie);
		expect(role.State.CurState).toBe(EnumRoleFSMState.eIdle);
		new Go(role.control).AddTransition(EnumRoleFSMState.eIdle).AddTransition(EnumRoleFSMState.eIdle);
		expect(run.console.texts("warn")).toEqual(["找不到状态：15"]);
		expect(run.console.texts("error")).toEqual(["10重复添加状态转换类2"]);
	});
});
