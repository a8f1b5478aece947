import { Button } from "@/Components/Button/Button";
import { Widget } from "@/Components/Widget/Widget";
import { TitleLabel } from "./labels";
import type { NodeAttributes } from "./NodeAttributes";

/**
 * Button that fills the screen behind a small window. The window's class must handle the taps. Place this button before
 * the window's frame, otherwise the button would cover the frame.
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
