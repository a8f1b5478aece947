import { Image } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

interface CounterAttributes extends NodeAttributes {
	/** Lies before the counter, from its front to the awning. */
	before?: NodeAttributes["children"];
}

/** A counter under an awning. Its children stand behind it, and look over it from -16 on. */
export function Counter({ before, children, ...node }: CounterAttributes) {
	return (
		<node width={172} height={186} {...node}>
			<Image name="awning" path="Store/valance" y={70} />
			{children}
			<Image name="counter" path="Store/counter" y={-50} />
			{before}
		</node>
	);
}
