import { Widget } from "@/Engine/Layout/Widget";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { Image, type ImageAttributes } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";
import { SymbolButton } from "./SymbolButton";

interface WindowFrameAttributes extends ImageAttributes {
	title: LabelOrText;
	/** Name of the close button. "" for a window without a close button. */
	close?: string;
}

/**
 * Frame of a window, with the title on a ribbon. Keep children at least 24 design units away from the left and right
 * edges. Otherwise they would cover the wood of the frame.
 */
export function WindowFrame({
	title,
	width = 710,
	height = 1100,
	close = "close",
	children,
	...image
}: WindowFrameAttributes) {
	const top = height / 2;
	return (
		<Image name="frame" path="Window/frame" sliced width={width} height={height} {...image}>
			<InputBlocker />
			{children}
			<Image name="ribbon" path="Window/ribbon">
				<Widget top={-52} horizontalCenter={0} />
				<TitleLabel name="title" size={40} y={4} {...labelOf(title)} />
			</Image>
			{close ? <SymbolButton name={close} bind symbol="close" x={width / 2 - 14} y={top - 18} /> : null}
		</Image>
	);
}
