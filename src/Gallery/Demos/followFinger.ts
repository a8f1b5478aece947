import type { NodeEvent } from "@/Engine/Scene/NodeEvent";

/** Moves the touched node as far as the finger has gone. */
export function followFinger({ currentTarget, delta }: NodeEvent): void {
	currentTarget?.setPosition(currentTarget.x + delta.x, currentTarget.y + delta.y);
}
