import { Button } from "@/Components/Button/Button";
import { Widget } from "@/Components/Widget/Widget";
import { TitleLabel } from "./labels";
import type { NodeAttributes } from "./NodeAttributes";

/**
 * Area behind a small window. A tap on this area closes the window. Must come before the window's frame in the prefab,
 * otherwise the area would cover the frame.
 */
export function CloseArea({ children, ...node }: NodeAttributes) {
	return (
		<node name="close" bind {...node}>
			<Widget top={0} bottom={0} left={0} right={0} />
			<Button />
			<TitleLabel name="hint" text="点击空白处关闭" size={24}>
				<Widget bottom={90} horizontalCenter={0} />
			</TitleLabel>
			{children}
		</node>
	);
}
