import { Image } from "@/Components/Pieces/Image";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Widget } from "@/Engine/Layout/Widget";
import { ActivityPage } from "./ActivityPage";

interface GiftPageAttributes {
	name: string;
	scene: string;
	/** Component of the page, derived from `ActivityChild`. */
	page: NodeAttributes["children"];
	/** Nodes in front of the picture. */
	inPicture: NodeAttributes["children"];
	/** Nodes below the picture. */
	children: NodeAttributes["children"];
}

/** Page of the activity window that offers a gift. Has a large picture at the top. */
export function GiftPage({ name, scene, page, inPicture, children }: GiftPageAttributes) {
	return (
		<ActivityPage name={name}>
			{page}
			<Image name="scene" path={`Images/Scene/${scene}`}>
				<Widget top={9} horizontalCenter={0} />
				{inPicture}
			</Image>
			<node name="offer" width={506} height={424}>
				<Widget top={482} bottom={8} horizontalCenter={0} />
				{children}
			</node>
		</ActivityPage>
	);
}
