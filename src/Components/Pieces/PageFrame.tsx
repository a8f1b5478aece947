import { Widget } from "@/Engine/Layout/Widget";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { Image, type ImageAttributes } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";
import type { NodeAttributes } from "./NodeAttributes";
import { SignButton } from "./SignButton";

interface PageFrameAttributes extends ImageAttributes {
	/** Hub windows have none: their tabs and headings speak for themselves. */
	title?: LabelOrText;
	/** The name of the close button. */
	close?: string;
	/** More components for that button. */
	closeWith?: NodeAttributes["children"];
	/** For a page that has nothing to fill a tall screen with. */
	maxHeight?: number;
}

/** Where the bar above ends, and how much the bar below and the shelf over it take. */
export const PAGE_TOP = 92;
export const PAGE_BOTTOM = 250;
/** Where a frame with a ribbon begins, which looks out over it. What opens over such a window begins there too, so that one ribbon covers the other. */
export const TITLED_PAGE_TOP = PAGE_TOP + 50;

/** The frame of the large windows, between the bar above and the shelf with the task. It grows with the screen: hold what is inside by its edges. */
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
				<SignButton name={close} bind sign="close" scale={1.1}>
					<Widget top={-16} right={-12} />
					{closeWith}
				</SignButton>
			) : null}
		</Image>
	);
}
