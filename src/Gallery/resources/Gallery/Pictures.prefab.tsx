/*
 * Shows what can be done with a picture, one captioned example for each feature: material, colour
 * and opacity, slicing, partial fill, drawn shapes and masks. Most examples reuse one building, so
 * the difference between them comes from the setting and not from the picture. Example supplies
 * the caption, and its children are the thing shown.
 */
import { picture } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { type FillStart, Sprite } from "@/Engine/Pictures/Sprite";
import { Mask } from "@/Engine/Shapes/Mask";
import { DrawnLantern } from "@/Gallery/Components/DrawnLantern";
import { RoundHole } from "@/Gallery/Components/RoundHole";

const TAVERN = picture("Images/Map/Build/tavern");
/**
 * The order decides the places in the fill example. An odd index goes to the right column and the
 * first two go to the upper row, so "left" and "right" stand above "top" and "bottom".
 */
const SIDES: FillStart[] = ["left", "right", "top", "bottom"];

/**
 * The text serves as the name of the node and as its caption. Position attributes go to the outer
 * node, so the content and the caption move together.
 */
function Example({ text, children, ...place }: NodeAttributes & { text: string }) {
	return (
		<node name={text} {...place}>
			{children}
			<BodyLabel text={text} size={22} y={-130} />
		</node>
	);
}

/**
 * Nesting decides what a mask affects. In the Mask example the picture of 380 by 400 is a child of
 * the masked node of 260 by 180, so only its middle remains visible. In the last example the
 * building stands outside the node with the RoundHole, which holds only the shade, so the building
 * is left whole behind it.
 */
export default (
	<node name="Pictures">
		<Example text="Sprite" x={-240} y={500}>
			<node width={209} height={220}>
				<Sprite picture={TAVERN} />
			</node>
		</Example>
		<Example text="sprite-gray" x={0} y={500}>
			<node width={209} height={220}>
				<Sprite picture={TAVERN} material="sprite-gray" />
			</node>
		</Example>
		<Example text="color, opacity" x={240} y={500}>
			<node width={209} height={220} color={0xffb0a0} opacity={150}>
				<Sprite picture={TAVERN} />
			</node>
		</Example>

		<Example text="isSliced" x={-240} y={200}>
			<Panel width={200} height={60} y={60} />
			<Panel width={70} height={120} x={-65} y={-40} />
			<Panel width={120} height={120} x={40} y={-40} />
		</Example>
		<Example text="fill" x={0} y={200}>
			{SIDES.map((side, index) => (
				<node width={110} height={116} x={index % 2 ? 55 : -55} y={index < 2 ? 55 : -50}>
					<Sprite picture={TAVERN} fill={0.6} fillStart={side} />
				</node>
			))}
		</Example>
		<Example text="Shapes" x={240} y={200}>
			<node>
				<DrawnLantern />
			</node>
		</Example>

		<Example text="Mask" x={-180} y={-120}>
			<node width={260} height={180}>
				<Mask />
				<node width={380} height={400}>
					<Sprite picture={TAVERN} />
				</node>
			</node>
		</Example>
		<Example text="isInverted" x={180} y={-120}>
			<node width={209} height={220}>
				<Sprite picture={TAVERN} />
			</node>
			<node>
				<RoundHole radius={60} />
				<Panel look="shade" width={300} height={230} />
			</node>
		</Example>
	</node>
);
