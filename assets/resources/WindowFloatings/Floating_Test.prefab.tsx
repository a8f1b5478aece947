/*
 * Shows a small panel with one label and one button, both handed to `Floating_Test`.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { partsOf } from "@/Engine/Prefab/references";
import { Floating_Test } from "@/Logics/Windows/Floating/Floating_Test";

const panel = partsOf(Floating_Test);

/**
 * The label has no text of its own here, so it depends on the component, while the button caption
 * is fixed.
 */
export default (
	<Image name="Floating_Test" path="Tip/talk" sliced width={300} height={200}>
		<Floating_Test parts={panel} />
		<BodyLabel name="Label" label={panel.Label} size={44} y={40} />
		<ColourButton name="Button" button={panel.Button} text="道具详情" width={200} height={72} y={-36} />
	</Image>
);
