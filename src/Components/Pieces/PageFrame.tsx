import { Widget } from "@/Engine/Layout/Widget";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { Image, type ImageAttributes } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";
import type { NodeAttributes } from "./NodeAttributes";
import { SymbolButton } from "./SymbolButton";

interface PageFrameAttributes extends ImageAttributes {
	/** Title on a ribbon. Undefined for a window without a ribbon. */
	title?: LabelOrText;
	/** Name of the close button. Undefined for a window without a close button. */
	close?: string;
	/** Additional components for the close button. */
	closeWith?: NodeAttributes["children"];
	/** Largest height of the frame, for a page with too little content for a tall screen. */
	maxHeight?: number;
}

/** Space that the top bar needs at the top of the screen, in design units. */
export const PAGE_TOP = 92;
/** Space for the bottom bar and the current task at the bottom of the screen, in design units. */
export const PAGE_BOTTOM = 250;
/**
 * Space above a frame with a ribbon, in design units. Includes room for the ribbon, which sticks out above the frame.
 */
export const TITLED_PAGE_TOP = PAGE_TOP + 50;

/**
 * Frame of the large windows. Its height depends on the screen. Children at the top or bottom therefore need a
 * `Widget`.
 */
export function PageFrame({
	title,
	close,
	closeWith,
	maxHeight,
	width = 714,
	children,
	...image
}: PageFrameAttributes) {
	return (
		<Image name="frame" path="Window/frame" sliced width={width} height={940} {...image}>
			<Widget
				top={title ? TITLED_PAGE_TOP : PAGE_TOP}
				bottom={PAGE_BOTTOM}
				horizontalCenter={0}
				maxHeight={maxHeight}
			/>
			<InputBlocker />
			{children}
			{title ? (
				<Image name="ribbon" path="Window/ribbon">
					<Widget top={-52} horizontalCenter={0} />
					<TitleLabel name="title" size={40} y={4} {...labelOf(title)} />
				</Image>
			) : null}
			{close ? (
				<SymbolButton name={close} bind symbol="close" scale={1.1}>
					<Widget top={-16} right={-12} />
					{closeWith}
				</SymbolButton>
			) : null}
		</Image>
	);
}
