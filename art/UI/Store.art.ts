/*
 * Lists the pictures of a store row, which `./Store/room` draws. Widths taken from `ROW` keep
 * canvas and drawing in step.
 */
import { type Art, inFolder } from "../Kit";
import { counter, lightsOff, priceSlip, ROW, room, valance } from "./Store/room";

/**
 * Shared by both rooms. The tuple type prevents widening to `number[]`.
 */
const size: [number, number] = [ROW.width, ROW.height];

/** Parts of the rows in the store window. */
export default {
	group: "Store",
	pictures: inFolder("Images/UI/Store", {
		hall: { size, draw: () => room("hall") },
		chamber: { size, draw: () => room("chamber") },
		lights_off: { size: [ROW.width, 192], draw: lightsOff },
		counter: { size: [170, 76], draw: counter },
		valance: { size: [170, 42], draw: valance },
		price: { size: [64, 38], border: [20, 0, 20, 0], draw: priceSlip },
	}),
} satisfies Art;
