/*
 * Defines a burst of nine coins that `GoldReward` controls through a reference to the particles.
 */
import { picture } from "@/Components/Pieces/Image";
import { Particles } from "@/Engine/Animation/Particles";
import { ref } from "@/Engine/Prefab/references";
import { GoldReward } from "@/Logics/Games/MainScene/Other/GoldReward";

/**
 * The particles do not play on load, so they stay still until code holding this reference starts
 * them.
 */
const gold = ref(Particles);

export default (
	<node name="GoldReward">
		<GoldReward Particle_Gold={gold} />
		<Particles
			ref={gold}
			picture={picture("Icon/coin")}
			playsOnLoad={false}
			isBurst
			totalCount={9}
			duration={1}
			lifetime={0.75}
			speed={260}
			spread={38}
			gravity={-620}
			spin={200}
			startScale={0.45}
			endScale={0.35}
		/>
	</node>
);
