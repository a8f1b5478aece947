import type { Animation } from "@/Engine/Animation/Animation";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";

/** Animated carriage in a row of the post station. */
export class HorserCarAnim extends Component {
	/** Animation that drives the carriage into and out of the row. */
	@stored anim_move!: Animation;
	/** Animation that changes the picture of the carriage. */
	@stored anim_run!: Animation;

	/** True while the carriage drives in or out. `Idle`, `Idle_Right` and `Run` have no effect during that time. */
	isMove = false;
	private callBack: (() => void) | null = null;

	override onLoad(): void {
		this.anim_move.node.on("clip-finished", this.arrive, this);
	}

	override onDisable(): void {
		this.isMove = false;
		this.callBack = null;
		this.anim_move.stop();
		this.anim_run.stop();
	}

	Idle(): void {
		this.stay("idle");
	}

	/**
	 * Shows the standing carriage with the unloaded goods beside it. Does nothing while the carriage drives in or out.
	 */
	Idle_Right(): void {
		this.stay("idle_xiehuo");
	}

	Run(): void {
		if (this.isMove) engine.platform.console.log("正在移动");
		this.stay("run");
	}

	/** Drives the carriage out of the row and back in, then shows the unloaded goods. */
	Run_To_Left_Right(onArrival: () => void): void {
		this.drive("run_to_left_0", onArrival, () => this.Idle_Right());
	}

	/** Drives the carriage into the row, then shows the unloaded goods. */
	Run_Left(onArrival: () => void): void {
		this.drive("run_to_left_1", onArrival, () => this.Idle_Right());
	}

	/** Drives the empty carriage away. After that, the carriage stands ready for the next load. */
	Run_To_Right_Left(onArrival: () => void): void {
		this.drive("run_to_right", onArrival, () => this.Idle());
	}

	private stay(clip: string): void {
		if (this.isMove) return;

		const { node } = this.anim_run;
		node.x = 0;
		node.scaleX = 1; // An interrupted drive can leave the carriage mirrored.
		play(this.anim_run, clip);
	}

	private drive(clip: string, onArrival: () => void, standStill: () => void): void {
		this.isMove = true;
		this.callBack = () => {
			onArrival();
			standStill();
		};
		play(this.anim_move, clip);
		play(this.anim_run, "run");
	}

	private arrive(): void {
		const { callBack } = this;
		this.isMove = false;
		this.callBack = null;
		callBack?.();
	}
}

function play(player: Animation, clip: string): void {
	if (player.currentClip?.name !== clip) player.play(clip);
}
