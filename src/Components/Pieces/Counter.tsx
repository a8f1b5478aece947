import { Image } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

interface CounterAttributes extends NodeAttributes {
	/** Nodes in front of the counter. */
	inFront?: NodeAttributes["children"];
}

/** Sales counter with an awning. The children appear behind the counter. */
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
