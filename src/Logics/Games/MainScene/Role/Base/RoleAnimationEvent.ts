import { Component } from "@/Engine/Scene/Component";

/** Tells a role when its attack hits. The attack animation calls `OnAttack` at that moment. */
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
