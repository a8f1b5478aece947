import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PAGE_BOTTOM, PAGE_TOP } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { Widget } from "@/Engine/Layout/Widget";

const ACTIVITY_PAGE_WIDTH = 524;

/** Page of the activity window. The children must include a component derived from `ActivityChild`. */
export function ActivityPage({ children, ...node }: NodeAttributes & { name: string }) {
	return (
		<Panel width={ACTIVITY_PAGE_WIDTH} height={906} {...node}>
			<Widget top={PAGE_TOP + 34} bottom={PAGE_BOTTOM + 44} horizontalCenter={69} />
			{children}
		</Panel>
	);
}
