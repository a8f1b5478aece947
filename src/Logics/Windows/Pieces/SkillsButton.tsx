/*
 * Wraps a blue `ColourButton` and puts a red point on its upper right corner, with
 * `RedPointComponent` inside that point.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";

/** Button that opens the skills of a store or cave. */
export function SkillsButton({ text, width = 150, children, ...node }: NodeAttributes & { text: string }) {
	// The red point follows the width: at the default 150 its x is 150 / 2 - 7 = 68.
	return (
		<ColourButton
			name="SpecialFunction"
			bind
			colour="blue"
			text={{ text, size: 27 }}
			width={width}
			height={76}
			{...node}
		>
			<RedPoint name="skillred" bind scale={1.2} x={Number(width) / 2 - 7} y={32}>
				<RedPointComponent />
			</RedPoint>
			{children}
		</ColourButton>
	);
}
