import type { Node } from "@/Engine/Scene/Node";
import { type Aim, type Tween, tween } from "@/Engine/Tween/Tween";
import { ABS_ButtonTransition } from "./ABS_ButtonTransition";

/** Base class of press effects that can change the target gradually. */
export abstract class ABS_ButtonDurationTransition extends ABS_ButtonTransition {
	constructor(public transition_duration = 0.1) {
		super();
	}

	protected glide(aim: Aim<Node>): Tween<Node> {
		return tween(this.mTarget).to(this.transition_duration, aim);
	}
}
