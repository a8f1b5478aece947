import { Image } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

interface CounterAttributes extends NodeAttributes {
	/** Nodes that are drawn in front of the counter and the awning. */
	inFront?: NodeAttributes["children"];
}

/** Sales counter with an awning. The children stand behind the counter, which hides everything below y = -16. */
export function Counter({ inFront, children, ...node }: CounterAttributes) {
	return (
		<node width={172} height={186} {...node}>
			<Image name="awning" path="Store/valance" y={70} />
			{children}
			<Image name="counter" path="Store/counter" y={-50} />
			{inFront}
		</node>
	);
}
