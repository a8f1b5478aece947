/*
 * Shows three kinds of movement on one page: picture clips with a button for each, a skeleton and
 * particles. The clips and their buttons come from the same list of words, and the chooser reaches
 * the Animation through a shared reference.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Particles } from "@/Engine/Animation/Particles";
import { Skeleton } from "@/Engine/Animation/Skeleton";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { asset, ref } from "@/Engine/Prefab/references";
import { ClipChooser } from "@/Gallery/Components/ClipChooser";

/**
 * Set on the Animation and handed to the ClipChooser, which stands in another branch of the tree.
 */
const player = ref(Animation);
/**
 * Each word is part of a clip path and of a button name: "move" gives hero_10_move for both. A new
 * word therefore needs a clip of that name.
 */
const MOVES = ["idle", "move", "attack"];

/**
 * The buttons stand at (index - 1) * 190, so -190, 0 and 190, which is centred for three words
 * only.
 */
export default (
	<node name="Movement">
		<node y={300}>
			<Animation ref={player} clips={MOVES.map((move) => asset(Clip, `Games/Role/Hero/hero_10_${move}`))} playsOnLoad />
			<Image name="Figure" scale={1.5} />
		</node>
		<node y={100}>
			<ClipChooser player={player} />
			{MOVES.map((move, index) => (
				<ColourButton name={`hero_10_${move}`} text={move} x={(index - 1) * 190} />
			))}
		</node>

		<node y={-200} x={-180}>
			<SkeletonPlayer skeleton={asset(Skeleton, "Games/UI/level_up")} defaultAnimation="animation" />
			<BodyLabel text="SkeletonPlayer" y={-150} />
		</node>
		<node y={-260} x={180}>
			<Particles
				picture={picture("Guide/sparkle")}
				duration={-1}
				totalCount={24}
				speed={330}
				gravity={-420}
				spin={180}
				spread={45}
				lifetime={1.4}
				endScale={0.2}
			/>
			<BodyLabel text="Particles" y={-90} />
		</node>
	</node>
);
