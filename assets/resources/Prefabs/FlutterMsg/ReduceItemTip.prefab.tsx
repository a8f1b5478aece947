/*
 * Shows an outlined rich text that `FlutterMessageInPosition` receives along with its own flight
 * time and height.
 */
import { INK } from "@/Components/Pieces/colours";
import { asset, ref } from "@/Engine/Prefab/references";
import { Font } from "@/Engine/Text/Font";
import { RichText } from "@/Engine/Text/RichText";
import { FlutterMessageInPosition } from "@/Logics/Managers/FlutterMessageManager/FlutterMessageInPosition";

/**
 * Links the text to the component. Without this link the component would have no text to write the
 * amount into.
 */
const text = ref(RichText);

/** Toast with the amount that the player has paid. */
export default (
	<node name="ReduceItemTip">
		<FlutterMessageInPosition Context={text} flyTime={0.8} flyHeight={70} />
		<node name="Context" color={0xfff1c4}>
			<RichText ref={text} font={asset(Font, "Fonts/Title")} fontSize={34} outline={{ width: 5, color: INK }} />
		</node>
	</node>
);
