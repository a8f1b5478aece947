/*
 * Draws the green button picture through the `sprite-gray` material and turns the button's
 * interaction off, so no separate grey picture is needed.
 */
import { Button } from "@/Components/Button/Button";
import { GREY_OUTLINE } from "@/Components/Pieces/colours";
import { picture } from "@/Components/Pieces/Image";
import { type LabelOrText, labelOf, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Sprite } from "@/Engine/Pictures/Sprite";

/** Button that is always grey and ignores taps. */
export function GreyButton({ text, children, ...node }: NodeAttributes & { text: LabelOrText }) {
	// `labelOf(text)` is spread last, so attributes given in `text` replace the grey outline or
	// the `y` of 3.
	return (
		<node {...node}>
			<Sprite picture={picture("Button/green")} isSliced material="sprite-gray" />
			<Button mInteractable={false} />
			<TitleLabel name="caption" outline={GREY_OUTLINE} y={3} {...labelOf(text)} />
			{children}
		</node>
	);
}
