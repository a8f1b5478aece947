import { Button } from "@/Components/Button/Button";
import { Widget } from "@/Components/Widget/Widget";
import { TitleLabel } from "./labels";
import type { NodeAttributes } from "./NodeAttributes";

/** Closes a small window by a tap beside it. Stands before the window's frame, so that it lies beneath. */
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
