import type { Animation } from "@/Engine/Animation/Animation";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";

/** A post carriage: it stands, runs on the spot, or drives into its row and out of it. */
export class HorserCarAnim extends Component {
	/** Drives it in and out. On the node of the next one. */
	@stored anim_move!: Animation;
	/** How it looks. */
	@stored anim_run!: Animation;

	/** It drives in or out; until then it hears no other order. */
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

	/** With what it has brought beside it. */
	Idle_Right(): void {
		this.stay("idle_xiehuo");
	}

	Run(): void {
		if (this.isMove) engine.platform.console.log("正在移动");
		this.stay("run");
	}

	/** It was on its way, and comes home. */
	Run_To_Left_Right(onArrival: () => void): void {
		this.drive("run_to_left_0", onArrival, () => this.Idle_Right());
	}

	/** It has been back for a while. */
	Run_Left(onArrival: () => void): void {
		this.drive("run_to_left_1", onArrival, () => this.Idle_Right());
	}

	/** It fetches the next load. */
	Run_To_Right_Left(onArrival: () => void): void {
		this.drive("run_to_right", onArrival, () => this.Idle());
	}

	private stay(clip: string): void {
		if (this.isMove) return;

		const { node } = this.anim_run;
		node.x = 0;
		node.scaleX = 1; // it may have been on its way back
		play(this.anim_run, clip);
	}

	private drive(clip: string, onArrival: () => void, rest: () => void): void {
		this.isMove = true;
		this.callBack = () => {
			onArrival();
			rest();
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
