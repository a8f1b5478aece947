import { Image } from "@/Components/Pieces/Image";
import { TextLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Label } from "@/Engine/Text/Label";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";

interface DemoFrameAttributes {
	title: string;
	/** Instructions for the player. */
	hint: string;
	/** Height of the panel that contains the controls. */
	height?: number;
	/** Label that shows the messages of the demo. */
	message?: Label;
	children?: NodeAttributes["children"];
}

/** Frame for a demo that fills the screen. The children are the controls in the panel at the bottom. */
export function DemoFrame({ title, hint, height = 240, message = ref(Label), children }: DemoFrameAttributes) {
	return (
		<>
			<Image name="ribbon" path="Window/ribbon">
				<Widget top={16} horizontalCenter={0} />
				<TitleLabel name="title" text={title} size={40} y={4} />
			</Image>
			<Panel name="controls" width={714} height={height}>
				<Widget bottom={18} horizontalCenter={0} />
				<InputBlocker />
				<TextLabel name="hint" text={hint} size={23} y={height / 2 - 30} />
				<TextLabel name="message" label={message} size={23} y={-height / 2 + 24} />
				{children}
			</Panel>
		</>
	);
}

/** Round handle. The demo itself must move the handle when the player drags it. */
export function Handle({ children, ...node }: NodeAttributes) {
	return (
		<Image path="Button/round_gold" {...node}>
			{children}
		</Image>
	);
}
