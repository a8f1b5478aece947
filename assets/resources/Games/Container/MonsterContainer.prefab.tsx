/*
 * Builds the frame around a monster: shadow, empty `Body` node and red health bar, all handed to
 * `MonsterBehavior`.
 */
import { Image } from "@/Components/Pieces/Image";
import { HealthBar } from "@/Components/Pieces/roles";
import { partsOf } from "@/Engine/Prefab/references";
import { MonsterBehavior } from "@/Logics/Games/MainScene/Role/Monster/MonsterBehavior";

const monster = partsOf(MonsterBehavior);

/**
 * The bar hangs under `HpMove`, so moving that node carries the bar without touching `Body`.
 */
export default (
	<node name="MonsterContainer">
		<MonsterBehavior parts={monster} />
		<Image name="Shadow" path="Guide/shadow" sprite={monster.Shadow} width={72} height={24} />
		<node name="Body" ref={monster.Body} />
		<node name="HpMove" ref={monster.HpMove}>
			<HealthBar colour="red" bar={monster.Hp} y={88} />
		</node>
	</node>
);
