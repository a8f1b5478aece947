import { Button } from "@/Components/Button/Button";
import type { PrefabCall } from "@/Engine/Controls/PrefabCall";
import { Toggle } from "@/Engine/Controls/Toggle";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";
import { Image, type ImageAttributes } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";

interface ToggleAttributes extends ImageAttributes {
	isOn?: boolean;
	toggle?: Toggle;
	/** Functions that are called when the player taps the toggle. */
	toggled?: PrefabCall[];
}

/** Check box, radio button or switch, depending on `kind`. */
export function TickBox({
	kind = "box",
	children,
	...image
}: ToggleAttributes & { kind?: "box" | "choice" | "switch" }) {
	return (
		<TwoPictureToggle look={kind} {...image}>
			<ThumbArea />
			{children}
		</TwoPictureToggle>
	);
}

/**
 * Tab on the upper edge of a sheet. The parent node needs a `ToggleGroup`. Otherwise several tabs could be selected.
 */
export function Tab({ text, children, ...image }: ToggleAttributes & { text: LabelOrText }) {
	return (
		<TwoPictureToggle look="tab" sliced width={150} height={64} {...image}>
			<TitleLabel name="caption" size={26} y={-3} {...labelOf(text)} />
			{children}
		</TwoPictureToggle>
	);
}

/** Toggle with two pictures. The picture for "on" covers the picture for "off". */
function TwoPictureToggle({
	look,
	isOn = false,
	toggle,
	toggled = [],
	children,
	...image
}: ToggleAttributes & { look: string }) {
	const tick = ref(Node);
	const { sliced, width, height } = image;
	return (
		<Image path={`Toggle/${look}_off`} {...image}>
			<Button />
			<Toggle ref={toggle} tick={tick} isOn={isOn} toggled={toggled} />
			<Image ref={tick} name="on" path={`Toggle/${look}_on`} sliced={sliced} width={width} height={height} />
			{children}
		</Image>
	);
}
