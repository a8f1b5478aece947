import { Button } from "@/Components/Button/Button";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { PRESS } from "./ColourButton";
import { Image, type ImageAttributes } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";

interface WorkerCardAttributes extends ImageAttributes {
	/** Quality of the worker, from 1 to 4. */
	quality?: number;
	worker?: string;
	text?: LabelOrText;
	level?: LabelOrText;
	/** Height of the free space below the name, in which the window can show more about the worker. */
	foot?: number;
	/** Sprites that code can change: `icon` shows the worker, `plate` is the coloured background of the name. */
	icon?: Sprite;
	plate?: Sprite;
	button?: Button;
}

/** Card that shows a worker, in the colour of the worker's quality. */
export function WorkerCard({
	quality = 1,
	worker,
	text = "",
	level = "",
	width = 200,
	height = 230,
	foot = 0,
	icon,
	plate,
	button,
	children,
	...card
}: WorkerCardAttributes) {
	const size = (height - foot - 46) / 130;
	const nameY = foot - height / 2 + 34;
	return (
		<Image
			name="quality"
			path={`Images/WorkerQuality/quality${quality + 1}`}
			sliced
			width={width}
			height={height}
			{...card}
		>
			<Button ref={button} scale={PRESS} />
			<Image name="icon" sprite={icon} path={worker} y={nameY + 62 * size} scale={size} />
			<Image
				name="namequality"
				sprite={plate}
				path={`Images/WorkerQuality/qualityname${quality + 1}`}
				sliced
				width={width - 24}
				height={40}
				y={nameY}
			>
				<TitleLabel name="name" size={25} y={3} {...labelOf(text)} />
			</Image>
			<TitleLabel name="lv" size={25} anchorX={0} x={20 - width / 2} y={height / 2 - 30} {...labelOf(level)} />
			{children}
		</Image>
	);
}
