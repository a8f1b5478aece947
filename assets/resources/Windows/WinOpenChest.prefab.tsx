/*
 * Lays out the scene in which the player opens a chest. The `stage` group holds the light, the
 * closed chest with its button, a figure beside it, a pointing hand and sparkles. Above it are a
 * dark band and an empty `reward` node, which has no content until code adds some.
 */
import { Button } from "@/Components/Button/Button";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Figure } from "@/Components/Pieces/Figure";
import { Image } from "@/Components/Pieces/Image";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";

/**
 * Positions count from the centre of `stage`, which is 200 below the window's centre: the first
 * sparkle, at y 60, appears at -140.
 */
const SPARKLES: [x: number, y: number, scale: number][] = [
	[-210, 60, 1.2],
	[214, 96, 1],
	[-150, 190, 0.8],
	[164, 204, 1.3],
	[250, -40, 0.7],
];

/**
 * The dusk band hangs from 558 down to 58, so it lies behind whatever is put into `reward` at 490.
 */
export default (
	<node name="WinOpenChest">
		<WindowCommonAction />
		<CloseArea />
		<node name="stage" y={-200}>
			<node name="shine" bind y={30}>
				<Image name="glow" path="Guide/glow" scale={2.5} />
				<Figure name="turning" clips={["Games/UI/light"]}>
					<Image name="rays" path="Guide/rays" scale={1.5} />
				</Figure>
			</node>
			<Image name="shadow" path="Guide/shadow" scale={3.2} y={-112} />
			<Image name="chest" bind path="Images/Box/close_box_icon_1" scale={2} y={8}>
				<Button scale={PRESS} />
			</Image>
			<Figure
				name="tovik"
				bind
				clips={["Games/NPC/openBox2", "Games/NPC/tovikIdle"]}
				scaleX={-1.5}
				scaleY={1.5}
				x={-222}
				y={-131}
			/>
			<PointingHand bind y={-20} scale={1.3} />
			<node name="sparkles" bind>
				{SPARKLES.map(([x, y, scale]) => (
					<Image name="sparkle" path="Guide/sparkle" x={x} y={y} scale={scale} />
				))}
			</node>
		</node>
		<Image name="dusk" bind path="View/dusk" sliced width={1200} height={500} anchorY={1} y={558} />
		<node name="reward" bind y={490} />
	</node>
);
