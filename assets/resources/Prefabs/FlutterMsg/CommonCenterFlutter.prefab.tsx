import { INK, WHITE } from "@/Components/Pieces/colours";
import { Image } from "@/Components/Pieces/Image";
import { Layout } from "@/Engine/Layout/Layout";
import { asset, ref } from "@/Engine/Prefab/references";
import { Font } from "@/Engine/Text/Font";
import { RichText } from "@/Engine/Text/RichText";
import { FlutterMessageInCenter } from "@/Logics/Managers/FlutterMessageManager/FlutterMessageInCenter";

const text = ref(RichText);
const back = ref(Layout);

/**
 * Toast with a text in the middle of the screen. Its height is 50 design units, because the toasts of a reward list are
 * only 50 design units apart.
 */
export default (
	<node name="CommonCenterFlutter">
		<FlutterMessageInCenter Context={text} BackLayout={back} />
		<Image name="Back" path="Tip/toast" sliced height={50}>
			<Layout ref={back} paddingLeft={34} paddingRight={34} resizes />
			<node name="Context" color={WHITE} y={2}>
				<RichText
					ref={text}
					font={asset(Font, "Fonts/Title")}
					fontSize={31}
					pictureSize={54}
					outline={{ width: 3, color: INK }}
				/>
			</node>
		</Image>
	</node>
);
