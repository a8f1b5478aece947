/*
 * Lays out the activity window's strip of tabs on the left. The strip is a masked ScrollView with
 * an empty content node, and a hidden BtnTemplate beside it is the pattern for a tab, tied to
 * ActivityTab by its parts.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { ScrollView } from "@/Components/ScrollView/ScrollView";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { ActivityTab } from "@/Logics/Windows/Item/Activity/ActivityTab";

const TAB = { width: 140, height: 136 };
const tab = partsOf(ActivityTab);
/**
 * Tells the ScrollView which node to move; the same reference is set on the content node.
 */
const content = ref(Node);

/**
 * The content is anchored at its top, so it grows downwards as tabs are added. Five tabs need 12 +
 * 5 * 136 + 4 * 8 = 724 and fit into a height of 860; six need 868 and have to scroll.
 */
export default (
	<node name="WinActivity">
		<PageFrame>
			<node name="ScrollBtn" bind width={TAB.width} height={860}>
				<Widget top={50} bottom={40} left={30} />
				<Mask />
				<ScrollView content={content} />
				<node name="content" ref={content} width={TAB.width} height={860} anchorY={1}>
					<Layout kind={LayoutKind.vertical} resizes spacingY={8} paddingTop={12} />
				</node>
			</node>
			<Image name="BtnTemplate" bind path="Toggle/side_off" sliced active={false} {...TAB}>
				<ActivityTab parts={tab} />
				<Button ref={tab.btn} scale={PRESS} />
				<Image name="sp_chose" ref={tab.sp_chose} path="Toggle/side_on" sliced active={false} {...TAB} />
				{/* Placeholder that loads the texture with all tab icons in advance. */}
				<Image
					name="sp_icon"
					sprite={tab.sp_icon}
					path="Images/ActivityIcon/activity_icon_1"
					scale={1.06}
					x={2}
					y={16}
				/>
				<TitleLabel name="caption" label={tab.lb_name} size={24} x={4} y={-42} />
				<RedPoint name="redPoint" scale={1.2} x={-52} y={56}>
					<RedPointComponent ref={tab.redPoint} />
				</RedPoint>
			</Image>
		</PageFrame>
	</node>
);
