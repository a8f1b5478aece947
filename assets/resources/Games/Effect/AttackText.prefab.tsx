/*
 * Shows a short outlined text that the `damage` clip animates.
 */
import { TitleLabel } from "@/Components/Pieces/labels";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { asset, ref } from "@/Engine/Prefab/references";
import { Label } from "@/Engine/Text/Label";
import { AttackText } from "@/Logics/Games/MainScene/Other/AttackText";

const text = ref(Label);
/**
 * Shared by the `Animation`, which fills it, and by `AttackText`, which receives it and can start
 * the clip on this node.
 */
const player = ref(Animation);

export default (
	<node name="AttackText">
		<Animation ref={player} clips={[asset(Clip, "Games/Effect/damage")]} />
		<AttackText Text={text} Animation={player} />
		<TitleLabel name="text" label={text} text="-25" size={34} color={0xffe14d} outline={0xb02010} />
	</node>
);
