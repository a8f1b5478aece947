/*
 * Describes a hero on the map: a shadow, an empty node for the body, a health bar and two signs
 * above the head. HeroBehavior gets the parts it works with through one set of references, which
 * the nodes below fill in.
 */
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { HealthBar } from "@/Components/Pieces/roles";
import { partsOf } from "@/Engine/Prefab/references";
import { HeroBehavior } from "@/Logics/Games/MainScene/Role/Hero/HeroBehavior";

const hero = partsOf(HeroBehavior);

/**
 * The health bar and the signs have separate parents, so each group can move without the other.
 * Both signs start inactive at the same height, 100.
 */
export default (
	<node name="HeroContainer">
		<HeroBehavior parts={hero} />
		<Image name="Shadow" path="Guide/shadow" sprite={hero.Shadow} width={72} height={24} />
		<node name="Body" ref={hero.Body} />

		<node name="HpMove" ref={hero.HpMove}>
			<HealthBar colour="green" bar={hero.Hp} y={122} />
		</node>

		<node name="BubbleMove" ref={hero.BubbleMove}>
			<node name="Bubble" ref={hero.Bubble} active={false} y={100}>
				<Image name="ground" path="Tip/bubble" anchorY={0} />
				<Image name="Sprite_Target" sprite={hero.Sprite_Target} y={44} width={46} height={46} />
				<Image name="Sprite_NotEnough" path="Mark/missed" sprite={hero.Sprite_NotEnough} x={16} y={28} scale={0.7} />
			</node>
			<node name="CD" ref={hero.CD} active={false} y={100}>
				<Image name="disc" path="Mark/level_disc_red" x={26} y={64} scale={0.8}>
					<TitleLabel name="Label_CDTime" label={hero.Label_CDTime} size={25} />
				</Image>
			</node>
		</node>
	</node>
);
