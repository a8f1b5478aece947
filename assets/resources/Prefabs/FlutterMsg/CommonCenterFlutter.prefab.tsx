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
 * Standard toast with a text. The background must not be higher than 50 design units. Otherwise the backgrounds of
 * several reward toasts would overlap.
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
