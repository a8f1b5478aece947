/*
 * Builds a tappable counter from one node: a button, a flashing glow, a symbol on top of it and a
 * number.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { FlashItemComponent } from "@/Logics/Components/FlashItemComponent";

/** Shows how many slots of a store or cave produce automatically, and how many are allowed. */
export function AutoSlotCounter({ symbol = "SpriteRepeat", children, ...node }: NodeAttributes & { symbol?: string }) {
	// The spread comes last, so a caller can replace the name or size. Children come before the
	// glow, symbol and number, so these are drawn over them.
	return (
		<node name="BtnRepeatTip" bind width={108} height={80} {...node}>
			<Button scale={PRESS} />
			{children}
			<Image name="NdRepeatFalsh" bind path="Guide/glow" scale={0.36} x={-40}>
				<FlashItemComponent start_opacity={70} />
			</Image>
			<Image name={symbol} bind path="Mark/repeat" scale={1.05} x={-40} />
			<TitleLabel name="LbRepeat" bind size={25} width={74} fit="shrink" x={19} />
		</node>
	);
}
