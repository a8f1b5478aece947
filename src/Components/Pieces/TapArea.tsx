import { Button } from "@/Components/Button/Button";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";
import { PRESS } from "./ColourButton";
import type { NodeAttributes } from "./NodeAttributes";

/** Button without a picture. Its touch area is always large enough for a thumb. */
export function TapArea({ button, children, ...node }: NodeAttributes & { button?: Button }) {
	return (
		<node width={76} height={76} {...node}>
			<Button ref={button} scale={PRESS} />
			<ThumbArea />
			{children}
		</node>
	);
}
