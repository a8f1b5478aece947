/*
 * Places a label between two copies of one ornament, the right one mirrored by its negative
 * `scaleX`.
 */
import { Image } from "./Image";
import { BodyLabel, type LabelAttributes } from "./labels";

/** Heading with an ornament on each side. `width` includes the ornaments. */
export function Heading({ width = 420, size = 28, children, ...label }: LabelAttributes) {
	// The position and `active` go to the outer node, so the ornaments move and hide together with
	// the text.
	const { name, bind, x, y, active, ...words } = label;
	// With the default width of 420, the ornaments stand at x = -170 and x = 170.
	return (
		<node name="heading" x={x} y={y} active={active}>
			<Image name="left" path="Window/flourish" x={-width / 2 + 40} />
			<BodyLabel name={name} bind={bind} size={size} {...words} />
			<Image name="right" path="Window/flourish" scaleX={-1} x={width / 2 - 40} />
			{children}
		</node>
	);
}
