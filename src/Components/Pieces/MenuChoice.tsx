import { Button } from "@/Components/Button/Button";
import type { Label } from "@/Engine/Text/Label";
import { PRESS } from "./ColourButton";
import { Image } from "./Image";
import { BodyLabel } from "./labels";
import type { NodeAttributes } from "./NodeAttributes";

interface MenuChoiceAttributes extends NodeAttributes {
	button: Button;
	text: string;
	label?: Label;
}

/** Entry of a small menu: an icon on a round background, with a caption below. */
export function MenuChoice({ button, text, label, children, ...node }: MenuChoiceAttributes) {
	return (
		<node width={106} height={132} {...node}>
			<Button ref={button} scale={PRESS} />
			<Image name="ground" path="Hud/round" scale={0.86} y={20} />
			{children}
			<BodyLabel name="caption" label={label} text={text} size={24} y={-42} />
		</node>
	);
}
