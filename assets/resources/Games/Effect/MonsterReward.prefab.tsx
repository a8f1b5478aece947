/*
 * Shows a single icon of 52 by 52 units, whose sprite `MonsterReward` receives so that it can set
 * the picture.
 */
import { Image } from "@/Components/Pieces/Image";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { ref } from "@/Engine/Prefab/references";
import { MonsterReward } from "@/Logics/Games/MainScene/Other/MonsterReward";

const icon = ref(Sprite);

export default (
	<node name="MonsterReward">
		<MonsterReward Icon={icon} />
		<Image name="Icon" sprite={icon} width={52} height={52} />
	</node>
);
