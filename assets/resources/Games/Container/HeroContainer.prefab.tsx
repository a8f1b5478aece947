import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { HealthBar } from "@/Components/Pieces/roles";
import { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { HeroBehavior } from "@/Logics/Games/MainScene/Role/Hero/HeroBehavior";

const shadow = ref(Sprite);
const body = ref(Node);
const bubbleMove = ref(Node);
const bubble = ref(Node);
const target = ref(Sprite);
const notEnough = ref(Sprite);
const cd = ref(Node);
const seconds = ref(Label);
const hpMove = ref(Node);
const hp = ref(ProgressBar);

export default (
	<node name="HeroContainer">
		<HeroBehavior
			Shadow={shadow}
			Body={body}
			Hp={hp}
			Bubble={bubble}
			Sprite_Target={target}
			Sprite_NotEnough={notEnough}
			CD={cd}
			Label_CDTime={seconds}
			BubbleMove={bubbleMove}
			HpMove={hpMove}
		/>
		<Image name="Shadow" path="Guide/shadow" sprite={shadow} width={72} height={24} />
		<node name="Body" ref={body} />

		<node name="HpMove" ref={hpMove}>
			<HealthBar colour="green" bar={hp} y={122} />
		</node>

		<node name="BubbleMove" ref={bubbleMove}>
			<node name="Bubble" ref={bubble} active={false} y={100}>
				<Image name="ground" path="Tip/bubble" anchorY={0} />
				<Image name="Sprite_Target" sprite={target} y={44} width={46} height={46} />
				<Image name="Sprite_NotEnough" path="Mark/missed" sprite={notEnough} x={16} y={28} scale={0.7} />
			</node>
			<node name="CD" ref={cd} active={false} y={100}>
				<Image name="disc" path="Mark/level_disc_red" x={26} y={64} scale={0.8}>
					<TitleLabel name="Label_CDTime" label={seconds} size={25} />
				</Image>
			</node>
		</node>
	</node>
);
