/*
 * Lays out a speech bubble with three choices for an item: details, discard and automatic
 * production. The choices share one component, and the last one adds a ring of its own.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";

/** An icon on a round ground, with a word below. */
function Choice({ icon, text, children, ...node }: NodeAttributes & { icon: string; text: string }) {
	// The children come between the ground and the icon, so the ring never covers the icon. The
	// button is on the outer node, so picture and caption belong to it together.
	return (
		<node width={106} height={132} {...node}>
			<Button scale={PRESS} />
			<Image name="ground" path="Hud/round" scale={0.86} y={20} />
			{children}
			<Image name="icon" path={icon} width={54} height={54} y={22} />
			<BodyLabel name="caption" text={text} size={24} y={-42} />
		</node>
	);
}

export default (
	<Image name="Floating_ItemOp" path="Tip/panel" sliced width={336} height={148}>
		<Image name="tail" path="Tip/panel_tail" y={-76} />
		<Choice name="btn_detail" icon="Icon/detail" text="详情" x={-108} />
		<Choice name="btn_del" icon="Icon/delete" text="丢弃" />
		<Choice name="btn_repeat" icon="Mark/repeat" text="自动生产" x={108}>
			<Image name="nd_repeat_flash" path="Guide/ring" scale={0.66} y={20} />
		</Choice>
	</Image>
);
