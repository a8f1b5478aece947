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

/** A turn of fewer degrees than this from the previous direction changes nothing. */
const STEADY = 3;

/** Sorts a direction into sectors around an axis that points to the right. Given the previous direction, it does not waver at their borders. */
export class Util_Direction {
	/** Sectors of 45 degrees, each around its direction. */
	static GetDirection_8(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const eighths = Math.floor((turn(axis, direction, previous) + 22.5) / 45);
		return (EnumDirection.eDirection_Right - eighths + 8) % 8;
	}

	/** Sectors of 90 degrees, each around its direction. */
	static GetDirection_Positive4(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const quarters = Math.floor((turn(axis, direction, previous) + 45) / 90);
		return (EnumDirection.eDirection_Right - 2 * quarters + 8) % 8;
	}

	/** The quadrants between the axis and its perpendicular. */
	static GetDirection_Oblique4(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const degrees = turn(axis, direction, previous);
		if (degrees >= 0) return degrees < 90 ? EnumDirection.eDirection_RightUp : EnumDirection.eDirection_LeftUp;
		return degrees < -90 ? EnumDirection.eDirection_LeftDown : EnumDirection.eDirection_RightDown;
	}

	static GetDirection_Vertical2(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const isUp = turn(axis, direction, previous) >= 0;
		return isUp ? EnumDirection.eDirection_Up : EnumDirection.eDirection_Down;
	}

	static GetDirection_Horizontal2(axis: Point, direction: Point, previous?: Point): EnumDirection {
		const degrees = turn(axis, direction, previous);
		const isRight = degrees >= -90 && degrees < 90;
		return isRight ? EnumDirection.eDirection_Right : EnumDirection.eDirection_Left;
	}
}

/** Degrees from the axis to the direction, counter-clockwise, from -180 to 180. */
function turn(axis: Point, direction: Point, previous?: Point): number {
	const degrees = signedAngle(axis, direction);
	if (!previous) return degrees;

	const before = signedAngle(axis, previous);
	return Math.abs(before - degrees) < STEADY ? before : degrees;
}

function signedAngle(from: Point, to: Point): number {
	return Util_Number.RadianToAngle(Math.atan2(from.x * to.y - from.y * to.x, from.x * to.x + from.y * to.y));
}
