import { Button } from "@/Components/Button/Button";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";
import { PRESS } from "./ColourButton";
import type { NodeAttributes } from "./NodeAttributes";

/** A button without a look of its own: whatever lies within is pressed, and a thumb finds it, however small that is. */
export function TapArea({ button, children, ...node }: NodeAttributes & { button?: Button }) {
	return (
		<node width={76} height={76} {...node}>
			<Button ref={button} scale={PRESS} />
			<ThumbArea />
			{children}
		</node>
	);
}
