/*
 * Lays out the frame that the activity pages share: a column of tabs on the left and a panel for
 * the caller's page. The fixed tabs and the caller's further ones are joined into one list, and
 * the place in that list decides both where a tab stands and whether it is lit. Nothing here
 * switches pages: the caller names the lit tab and hands over the page that belongs to it.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Widget } from "@/Engine/Layout/Widget";

const TABS = [
	{ icon: 7, name: "每日任务", hasNews: true },
	{ icon: 6, name: "七日目标", hasNews: true },
	{ icon: 1, name: "月卡周卡" },
	{ icon: 4, name: "成长基金" },
];

interface Tab extends NodeAttributes {
	icon: number;
	name: string;
	hasNews?: boolean;
	isChosen: boolean;
}

function ActivityTab({ icon, name, hasNews = false, isChosen, ...node }: Tab) {
	return (
		<Image name="BtnTemplate" path="Toggle/side_off" sliced width={140} height={136} {...node}>
			<Button scale={PRESS} />
			<Image name="sp_chose" path="Toggle/side_on" sliced width={140} height={136} active={isChosen} />
			<Image name="sp_icon" path={`Images/ActivityIcon/activity_icon_${icon}`} scale={1.06} x={2} y={16} />
			<TitleLabel name="caption" text={name} size={24} x={4} y={-42} />
			<RedPoint scale={1.2} x={-52} y={56} active={hasNews} />
		</Image>
	);
}

interface Hub {
	/** By its place; none when the page's tab is a further one. */
	chosen: number;
	/** Tabs that the shipped tables keep shut. */
	more?: { icon: number; name: string; hasNews?: boolean }[];
	children: NodeAttributes["children"];
}

/** The activity window with one of its pages, which is 524 wide. */
export function ActivityHub({ chosen, more = [], children }: Hub) {
	// 332 is half the column's 800 less half a tab's 136, and each tab stands 144 lower: 332, 188,
	// 44, -100. One further tab gets place 4 and y -244.
	return (
		<PageFrame>
			<node name="ScrollBtn" bind width={140} height={800}>
				<Widget top={56} left={30} />
				{[...TABS, ...more].map((tab, place) => (
					<ActivityTab {...tab} isChosen={place === chosen} y={332 - 144 * place} />
				))}
			</node>
			<Panel name="page" width={524}>
				<Widget top={34} bottom={44} left={164} />
				{children}
			</Panel>
		</PageFrame>
	);
}
