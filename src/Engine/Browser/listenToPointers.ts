import type { Touches } from "../Touch/Touches";
import type { WorldOnPage } from "./WorldOnPage";

const PRIMARY_BUTTON = 0;
/** Height of a line in CSS pixels. Needed if the browser measures mouse wheel movements in lines. */
const PIXELS_PER_LINE = 40;

/** Sends the touches, mouse events and mouse wheel events of the element `holder` to the game. */
export function listenToPointers(holder: HTMLElement, world: WorldOnPage, touches: Touches): void {
	holder.addEventListener("pointerdown", (event) => {
		if (event.button !== PRIMARY_BUTTON) return;
		// Otherwise the game would get no more events when a pressed mouse leaves the holder.
		holder.setPointerCapture(event.pointerId);
		touches.start(event.pointerId, world.toWorld(event.clientX, event.clientY));
	});
	holder.addEventListener("pointermove", ({ pointerId, clientX, clientY }) => {
		touches.move(pointerId, world.toWorld(clientX, clientY));
	});
	holder.addEventListener("pointerup", ({ pointerId, clientX, clientY }) => {
		touches.end(pointerId, world.toWorld(clientX, clientY));
	});
	holder.addEventListener("pointercancel", ({ pointerId }) => touches.cancel(pointerId));
	holder.addEventListener(
		"wheel",
		(event) => {
			event.preventDefault();
			const unit = event.deltaMode === WheelEvent.DOM_DELTA_LINE ? PIXELS_PER_LINE : 1;
			const scroll = { x: -event.deltaX * unit, y: event.deltaY * unit };
			const { scale } = world;
			touches.wheel(world.toWorld(event.clientX, event.clientY), { x: scroll.x / scale, y: scroll.y / scale });
		},
		{ passive: false },
	);
	holder.addEventListener("contextmenu", (event) => event.preventDefault());
}
