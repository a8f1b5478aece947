/*
 * Runs five direction functions on the same eight vectors and compares the names of the results. A
 * separate test covers the optional previous vector, which can hold back a change of direction.
 */
import { expect, test } from "vitest";
import { EnumDirection, Util_Direction } from "./Util_Direction";

const AXIS = { x: 1, y: 0 };

/** All directions counter-clockwise, beginning on the right. */
test.each([
	[{ x: 1, y: 0 }, "Right", "Right", "RightUp", "Up", "Right"],
	[{ x: 1, y: 1 }, "RightUp", "Up", "RightUp", "Up", "Right"],
	[{ x: 0, y: 1 }, "Up", "Up", "LeftUp", "Up", "Left"],
	[{ x: -2, y: 1 }, "LeftUp", "Left", "LeftUp", "Up", "Left"],
	[{ x: -1, y: 0 }, "Left", "Left", "LeftUp", "Up", "Left"],
	[{ x: -1, y: -1 }, "LeftDown", "Down", "LeftDown", "Down", "Left"],
	[{ x: 0, y: -1 }, "Down", "Down", "RightDown", "Down", "Right"],
	[{ x: 2, y: -1 }, "RightDown", "Right", "RightDown", "Down", "Right"],
])("%o: %s of eight directions, %s of four, %s of the diagonals", (direction, ...expected) => {
	// The methods can be called without their class because none of them uses `this`. Their order
	// in `functions` must match the expected columns.
	const { GetDirection_8, GetDirection_Positive4, GetDirection_Oblique4 } = Util_Direction;
	const { GetDirection_Vertical2, GetDirection_Horizontal2 } = Util_Direction;
	const functions = [
		GetDirection_8,
		GetDirection_Positive4,
		GetDirection_Oblique4,
		GetDirection_Vertical2,
		GetDirection_Horizontal2,
	];
	expect(
		functions.map((getDirection) => EnumDirection[getDirection(AXIS, direction)].replace("eDirection_", "")),
	).toEqual(expected);
});

// The previous vector is at 88 degrees, the new one at 90. Alone, 90 degrees counts as left, but a
// change below 3 degrees keeps 88, which is right.
test("a turn of two degrees keeps the previous direction", () => {
	const before = { x: Math.sin(Math.PI / 90), y: Math.cos(Math.PI / 90) };
	expect(Util_Direction.GetDirection_Horizontal2(AXIS, { x: 0, y: 1 }, before)).toBe(EnumDirection.eDirection_Right);
});
