import type { Node } from "./Node";
import type { NodeEvent } from "./NodeEvent";

/**
 * Sends an event from the root down to the target, and then back up to the root if the event bubbles. Ends early if the
 * event is stopped.
 */
export function dispatchThroughTree(target: Node, event: NodeEvent): void {
	const ancestors: Node[] = [];
	for (let node = target.parent; node; node = node.parent) ancestors.push(node);

	event.forDispatchTo(target, () => {
		for (const node of [...ancestors].reverse()) {
			if (event.isStopped) return;
			event.phase = "capture";
			event.currentTarget = node;
			node.callListeners(event, true);
		}
		if (event.isStopped) return;

		// Read before the listeners run, because a listener may deactivate the node and its input blocker.
		const isBlocked = target.blockers > 0;
		event.phase = "target";
		event.currentTarget = target;
		target.callListeners(event, true);
		target.callListeners(event, false);
		if (isBlocked) event.stop();
		if (!event.bubbles) return;

		for (const node of ancestors) {
			if (event.isStopped) return;
			event.phase = "bubble";
			event.currentTarget = node;
			node.callListeners(event, false);
		}
	});
}
