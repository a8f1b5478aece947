import { Image } from "@/Components/Pieces/Image";
import { HealthBar } from "@/Components/Pieces/roles";
import { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { MonsterBehavior } from "@/Logics/Games/MainScene/Role/Monster/MonsterBehavior";

const shadow = ref(Sprite);
const body = ref(Node);
const hpMove = ref(Node);
const hp = ref(ProgressBar);

export default (
	<node name="MonsterContainer">
		<MonsterBehavior Shadow={shadow} Body={body} Hp={hp} HpMove={hpMove} />
		<Image name="Shadow" path="Guide/shadow" sprite={shadow} width={72} height={24} />
		<node name="Body" ref={body} />
		<node name="HpMove" ref={hpMove}>
			<HealthBar colour="red" bar={hp} y={88} />
		</node>
	</node>
);
