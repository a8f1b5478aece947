/*
 * Lays out the window of a monster cave: a picture with monsters and level, a tip, and the staff
 * list. Shared pieces supply the level meter, the automatic slot counter, the skills button and
 * the list. The elements special to this window are marked with bind and a name.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";
import { AutoSlotCounter } from "@/Logics/Windows/Pieces/AutoSlotCounter";
import { CaveRow } from "@/Logics/Windows/Pieces/CaveRow";
import { LevelMeter, LevelUpAnimation } from "@/Logics/Windows/Pieces/LevelMeter";
import { SkillsButton } from "@/Logics/Windows/Pieces/SkillsButton";
import { StaffList } from "@/Logics/Windows/Pieces/StaffList";

/** Area of the cave's picture where the monsters walk, in design units. */
const GROUND = { x: -262, y: -116, width: 524, height: 80 };

/**
 * The Monster node is anchored at its lower left corner, so GROUND reaches from -262 to 262 across
 * and from -116 to -36 in height. The edge picture lies outside the masked view and is 1 larger on
 * each side, so it covers the cut border. CaveRow is inactive and stands outside the page as a
 * pattern for rows.
 */
export default (
	<node name="WinBuildCave">
		<WindowCommonAction />
		<PageFrame title={{ text: "", name: "LbInfoLv", bind: true }} close="Close">
			<node name="scene" width={666} height={316}>
				<Widget top={36} horizontalCenter={0} />
				<node name="view" width={664} height={314}>
					<Mask />
					<Image name="SpBg" bind scale={0.92} y={36} />
					<node name="Monster" bind {...GROUND} anchorX={0} anchorY={0} />
				</node>
				<Image name="edge" path="Window/picture_cut" sliced width={666} height={316} />
				<Panel name="InfoFrame" bind look="plank" width={330} height={70} x={-160} y={112}>
					<Image name="InfoSprite" bind scale={0.3} x={-116} y={6} />
					<LevelMeter colour="green" width={220} height={30} x={40} y={4} />
				</Panel>
				<Panel name="auto" look="plank" width={126} height={70} x={76} y={112}>
					<AutoSlotCounter symbol="SpRepeat" y={4} />
				</Panel>
				<SkillsButton text="建筑技能" width={164} x={236} y={114} />
			</node>
			<BodyLabel name="LbTip" bind text="捕捉到的怪物可以投放到斗兽场" size={23}>
				<Widget top={360} horizontalCenter={0} />
			</BodyLabel>
			<StaffList top={396} />
		</PageFrame>
		<LevelUpAnimation />
		<CaveRow name="WinBuildCaveItem" active={false} />
	</node>
);
