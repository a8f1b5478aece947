/*
 * Shows a building above a button, with the WindowOpener placed inside the button itself.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { WindowOpener } from "@/Gallery/Components/WindowOpener";

export default (
	<node name="Windows">
		<Image path="Images/Map/Build/tavern" y={150} />
		<ColourButton text="打开" y={-180} width={220} height={76}>
			<WindowOpener />
		</ColourButton>
	</node>
);
