/*
 * Lays out the window with the details of one worker: card, building, description, level and
 * skills in the head, and the hire buttons in the foot. The two groups are fixed to opposite edges
 * of the frame, so a change of its height moves them apart or together.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Widget } from "@/Engine/Layout/Widget";
import { HireButtons } from "@/Logics/Windows/Pieces/HireButtons";
import { WorkerLevel } from "@/Logics/Windows/Pieces/WorkerLevel";
import { WorkerSkills } from "@/Logics/Windows/Pieces/WorkerSkills";

/**
 * Positions in `head` count down from the top edge. The card reaches from -62 to -338 and the text
 * panel from -199 to -337, so their lower edges line up just above the level.
 */
export default (
	<node name="WinWorkerInfo">
		<WindowCommonAction />
		<CloseArea name="close" />
		<WindowFrame bind title={{ name: "name", bind: true }} close="" width={710} height={936} y={-8}>
			<node name="head">
				<Widget top={0} horizontalCenter={0} />
				<Image name="card" bind path="Images/WorkerQuality/quality2" sliced width={262} height={276} x={-190} y={-200}>
					<Image name="rays" path="Guide/rays" scale={0.58} y={4} />
					<Image name="icon" bind scale={1.32} x={8} y={2} />
				</Image>
				<Image name="buildicon" bind scale={0.38} x={24} y={-122} />
				<BodyLabel name="build" bind size={32} anchorX={0} x={106} y={-134} />
				<Panel name="words" look="well" width={358} height={138} x={136} y={-268}>
					<TextLabel name="Info" bind size={25} width={310} fit="wrap" align="left" />
				</Panel>
				<WorkerLevel y={-385} />
				<node name="below" y={-393}>
					<WorkerSkills />
				</node>
			</node>
			<node name="foot">
				<Widget bottom={0} horizontalCenter={0} />
				<HireButtons y={110} />
			</node>
		</WindowFrame>
	</node>
);
