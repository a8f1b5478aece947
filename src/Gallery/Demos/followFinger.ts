import type { NodeEvent } from "@/Engine/Scene/NodeEvent";

/** Moves the touched node by the distance that the finger has moved. */
export function followFinger({ currentTarget, delta }: NodeEvent): void {
	currentTarget?.setPosition(currentTarget.x + delta.x, currentTarget.y + delta.y);
}
