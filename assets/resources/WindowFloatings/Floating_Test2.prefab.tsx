/*
 * Shows a small panel with a single label that `Floating_Test2` receives through its parts.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { partsOf } from "@/Engine/Prefab/references";
import { Floating_Test2 } from "@/Logics/Windows/Floating/Floating_Test2";

const panel = partsOf(Floating_Test2);

/**
 * The label starts without text, so its content has to come from the component.
 */
export default (
	<Image name="Floating_Test2" path="Tip/talk" sliced width={240} height={130}>
		<Floating_Test2 parts={panel} />
		<BodyLabel name="Label" label={panel.Label} size={44} y={8} />
	</Image>
);
