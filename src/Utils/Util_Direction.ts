import type { Point } from "@/Engine/Scene/Geometry";
import { Util_Number } from "./Util_Number";

export enum EnumDirection {
	eDirection_Up,
	eDirection_RightUp,
	eDirection_Right,
	eDirection_RightDown,
	eDirection_Down,
	eDirection_LeftDown,
	eDirection_Left,
	eDirection_LeftUp,
}

/** Smallest change of the direction that has an effect, in degrees. */
const MIN_CHANGE = 3;

/**
 * Turns a vector into a direction, such as up or left. `axis` is the vector that counts as "right". Very small changes
 * since the vector `previous` are ignored.
 */
export class Util_Direction {
	/** Returns one of eight directions, each 45 degrees wide. */
	static GetDirection_8(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const eighths = Math.floor((angleTo(axis, direction, previous) + 22.5) / 45);
		return (EnumDirection.eDirection_Right - eighths + 8) % 8;
	}

	/** Returns up, down, left or right, each 90 degrees wide. */
	static GetDirection_Positive4(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const quarters = Math.floor((angleTo(axis, direction, previous) + 45) / 90);
		return (EnumDirection.eDirection_Right - 2 * quarters + 8) % 8;
	}

	/** Returns one of the four diagonal directions, each 90 degrees wide. */
	static GetDirection_Oblique4(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const degrees = angleTo(axis, direction, previous);
		if (degrees >= 0) return degrees < 90 ? EnumDirection.eDirection_RightUp : EnumDirection.eDirection_LeftUp;
		return degrees < -90 ? EnumDirection.eDirection_LeftDown : EnumDirection.eDirection_RightDown;
	}

	static GetDirection_Vertical2(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const isUp = angleTo(axis, direction, previous) >= 0;
		return isUp ? EnumDirection.eDirection_Up : EnumDirection.eDirection_Down;
	}

	static GetDirection_Horizontal2(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const degrees = angleTo(axis, direction, previous);
		const isRight = degrees >= -90 && degrees < 90;
		return isRight ? EnumDirection.eDirection_Right : EnumDirection.eDirection_Left;
	}
}

/**
 * Returns the angle from the axis to the direction, counter-clockwise, from -180 to 180 degrees. Ignores very small
 * changes since `previous`.
 */
function angleTo(axis: Point, direction: Point, previous?: Point): number {
	const degrees = signedAngle(axis, direction);
	if (!previous) return degrees;

	const previousDegrees = signedAngle(axis, previous);
	return Math.abs(previousDegrees - degrees) < MIN_CHANGE ? previousDegrees : degrees;
}

function signedAngle(from: Point, to: Point): number {
	return Util_Number.RadianToAngle(Math.atan2(from.x * to.y - from.y * to.x, from.x * to.x + from.y * to.y));
}
