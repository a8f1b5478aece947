import { Component } from "@/Engine/Scene/Component";

/** Component on the body of a role. The attack animation calls `OnAttack` at the moment when the attack hits. */
export class RoleAnimationEvent extends Component {
	static isSingle = true;
	private mAttackCb: (() => void) | null = null;

	SetAttackCb(callback: (() => void) | null): void {
		this.mAttackCb = callback;
	}

	OnAttack(): void {
		this.mAttackCb?.();
	}
}
