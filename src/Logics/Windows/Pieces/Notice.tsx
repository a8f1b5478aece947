/*
 * Builds an inactive node with a speaker picture and a mirrored speech bubble that holds an icon
 * and a rich text. `partsOf(NoticeNode)` makes one set of references: the elements fill it, and
 * `NoticeNode` receives the same set to reach them. The attributes of the caller come after the
 * defaults, so they can replace the size or `active`.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { asset, partsOf } from "@/Engine/Prefab/references";
import { NoticeNode } from "@/Logics/Games/Notice/NoticeNode";

/**
 * Each name becomes a path under `Games/UI/`: "npc_show" refers to the clip `Games/UI/npc_show`.
 * An entry must therefore match the name of its asset.
 */
const CLIPS = ["npc_show", "npc_idle", "npc_change", "npc_hide"];

/** Girl on the HUD who tells the news of the town. Hidden while there is no news. */
export function Notice({ children, ...node }: NodeAttributes) {
	const parts = partsOf(NoticeNode);
	return (
		<node name="notice" bind ref={parts.nodeBg} width={300} height={120} active={false} {...node}>
			<NoticeNode parts={parts} />
			<Button scale={PRESS} />
			<Animation ref={parts.animateNode} clips={CLIPS.map((clip) => asset(Clip, `Games/UI/${clip}`))} />
			<node name="moveNode">
				<Image name="girl" path="Images/Speaker/speaker_1" scale={0.42} x={100} />
				<node name="hintBg" ref={parts.hintBg} x={58}>
					<Image
						name="ground"
						path="Tip/speech"
						sliced
						width={218}
						height={82}
						scaleX={-1}
						scaleY={1}
						x={-104}
						y={24}
					/>
					<Image name="icon" sprite={parts.spriteIcon} width={50} height={50} x={-179} y={30} />
					<RichWords name="hint" rich={parts.lblHint} onPaper size={22} align="center" x={-77} y={30} />
				</node>
			</node>
			{children}
		</node>
	);
}
