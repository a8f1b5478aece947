import { Image } from "@/Components/Pieces/Image";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Widget } from "@/Engine/Layout/Widget";
import { ActivityPage } from "./ActivityPage";

interface GiftPageAttributes {
	name: string;
	scene: string;
	/** The page's component. */
	page: NodeAttributes["children"];
	/** On the picture. */
	show: NodeAttributes["children"];
	/** Below it. */
	children: NodeAttributes["children"];
}

/** A page that offers a bundle: a large picture, what is in it, and one button. */
export function GiftPage({ name, scene, page, show, children }: GiftPageAttributes) {
	return (
		<ActivityPage name={name}>
			{page}
			<Image name="scene" path={`Images/Scene/${scene}`}>
				<Widget top={9} horizontalCenter={0} />
				{show}
			</Image>
			<node name="offer" width={506} height={424}>
				<Widget top={482} bottom={8} horizontalCenter={0} />
				{children}
			</node>
		</ActivityPage>
	);
}
