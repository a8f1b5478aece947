import { Button } from "@/Components/Button/Button";
import { Image } from "@/Components/Pieces/Image";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { TapArea } from "@/Components/Pieces/TapArea";
import { CoverScreen } from "@/Components/Widget/CoverScreen";
import { Widget } from "@/Components/Widget/Widget";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { asset } from "@/Engine/Prefab/references";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";

/** Positions of the panels on each page, relative to the middle of the page, in design units. */
const PAGES = [
	[
		[0, 423],
		[-176, 25],
		[176, 25],
		[0, -398],
	],
	[
		[0, 456],
		[-176, 137],
		[176, 137],
		[0, -162],
		[0, -451],
	],
];

const CLIPS = PAGES.flat().map((_, panel) => asset(Clip, `Games/Story/panel_${panel + 1}`));

const PAGE_SIZE = { width: 738, height: 1250 };
/** Scale of the book. Leaves some space above and below. */
const SCALE = 0.92;

interface PageAttributes extends NodeAttributes {
	page: 1 | 2;
	/** True if the panels are hidden at first, because the clips show them one after another. */
	isEmpty?: boolean;
}

function Page({ page, isEmpty = false, ...node }: PageAttributes) {
	const first = page === 1 ? 1 : 1 + PAGES[0].length;
	return (
		<node {...node}>
			{PAGES[page - 1].map(([x, y], index) => (
				<Image
					name={`panel_${first + index}`}
					path={`Images/Story/panel_${first + index}`}
					x={x}
					y={y}
					opacity={isEmpty ? 0 : 255}
				/>
			))}
		</node>
	);
}

export default (
	<node name="WinGameCG">
		<WindowCommonAction />
		<Image name="night" path="Images/Story/night">
			<CoverScreen />
			<Widget horizontalCenter={0} verticalCenter={0} />
		</Image>
		<node name="next" bind>
			<Widget top={0} bottom={0} left={0} right={0} />
			<Button />
			<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinGameCG_Click} />
			<node name="sign" width={72} height={72}>
				<Widget bottom={10} horizontalCenter={0} />
				<Animation clips={[asset(Clip, "Games/UI/finger")]} playsOnLoad />
				<Image name="arrow" path="Images/Story/next" scale={1.3} />
			</node>
		</node>
		<Image name="pile" path="Images/Story/leaf" sliced {...PAGE_SIZE} scale={SCALE} angle={-1.4} />
		<Image name="GameCG" bind path="Images/Story/leaf" sliced {...PAGE_SIZE} scale={SCALE}>
			<Widget horizontalCenter={0} verticalCenter={0} />
			<Animation clips={CLIPS} />
			<Page name="page_1" page={1} isEmpty />
			<Page name="page_2" page={2} isEmpty />
			{/* Copy of the complete first page. The first clip of the second page moves this copy away. */}
			<Image name="turning" path="Images/Story/leaf" sliced {...PAGE_SIZE} opacity={0}>
				<Page name="panels" page={1} />
			</Image>
		</Image>
		<TapArea name="jump" bind>
			<Widget top={4} right={26} />
			<Image name="ground" path="Images/Story/round">
				<Image name="sign" path="Images/Story/skip" x={1} y={2} />
			</Image>
		</TapArea>
	</node>
);
