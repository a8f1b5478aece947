import { Component } from "@/Engine/Scene/Component";

/** Stands on a body, whose attack clip calls `OnAttack` when the strike lands. */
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
