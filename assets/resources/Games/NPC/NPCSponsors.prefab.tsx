/*
 * Builds the sponsor character with a shadow and a money bubble, and gives its button to
 * `NpcSponsors`.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Figure } from "@/Components/Pieces/Figure";
import { Image } from "@/Components/Pieces/Image";
import { ref } from "@/Engine/Prefab/references";
import { NpcSponsors } from "@/Logics/Games/MainScene/Npc/NpcSponsors";

const click = ref(Button);

/**
 * The button sits on the figure itself, so its area is 130 by 190 before the root scale of 0.8,
 * which makes it 104 by 152.
 */
export default (
	<node name="NPCSponsors" scale={0.8}>
		<NpcSponsors Button_click={click} />
		<Image name="shadow" path="Guide/shadow" width={76} height={24} />
		<Figure name="click" clips={["Games/NPC/sponsor_idle"]} width={130} height={190} anchorY={0.12}>
			<Button ref={click} scale={PRESS} />
			<Image name="bubble" path="Tip/bubble" anchorY={0} y={112}>
				<Image name="coin" path="Icon/money" width={40} height={40} y={44} />
			</Image>
		</Figure>
	</node>
);
