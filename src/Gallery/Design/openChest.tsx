/*
 * Draws the chest window in its two states from one flag. The stage keeps the same nodes in both
 * and only changes pictures, sizes and visibility, while the rewards are built only once the chest
 * is open. Their places come from `placeOf`, which reads the length of the reward list to centre a
 * row that isn't full.
 */
import { Button } from "@/Components/Button/Button";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { type Reward, RewardCell } from "./RewardCell";

const REWARDS: Reward[] = [
	{ item: 2, quality: 3, name: "金币", count: "12000" },
	{ item: 1, quality: 4, name: "元宝", count: "18" },
	{ item: 22, quality: 2, name: "蓝玉牌", count: "8" },
	{ item: 3, quality: 2, name: "召集令", count: "10" },
	{ item: 5003, quality: 3, name: "紫福袋", count: "1" },
	{ item: 8, quality: 1, name: "双倍金币", count: "2" },
];

const SPARKLES: [x: number, y: number, scale: number][] = [
	[-210, 60, 1.2],
	[214, 96, 1],
	[-150, 190, 0.8],
	[164, 204, 1.3],
	[250, -40, 0.7],
];

const IN_ROW = 4;
const SIZE = 124;
/**
 * A cell of size 124 is 132 by 160 in all, so this leaves a gap of 26 both ways.
 */
const PITCH = { x: SIZE + 34, y: SIZE + 62 };

/** In rows of four, each in the middle. */
function placeOf(index: number): { x: number; y: number } {
	const row = Math.floor(index / IN_ROW);
	// The last row may be shorter: with six rewards, row 1 holds min(4, 6 - 4) = 2.
	const inThisRow = Math.min(IN_ROW, REWARDS.length - row * IN_ROW);
	// Index 4 is the first of two in row 1: x = (0 - 0.5) * 158 = -79, y = -186 * 1.5 = -279. A
	// full row spans -237 to 237.
	return { x: ((index % IN_ROW) - (inThisRow - 1) / 2) * PITCH.x, y: -PITCH.y * (row + 0.5) };
}

/** A chest on the town's dark ground: shut, with the one who has the key; or open, and its treasures have flown out. */
export function openChest({ isOpen }: { isOpen: boolean }) {
	// The dusk comes before the rewards so that it lies behind them and their light names can be
	// read.
	return (
		<node name="WinOpenChest">
			<CloseArea name="close" active={isOpen} />
			<node name="stage" y={-200}>
				<Image name="glow" path="Guide/glow" scale={isOpen ? 3.4 : 2.5} y={30} />
				<Image name="rays" path="Guide/rays" scale={isOpen ? 2.1 : 1.5} y={30} />
				<Image name="shadow" path="Guide/shadow" scale={3.2} y={-112} />
				<Image name="chest" bind path={`Images/Box/${isOpen ? "open" : "close"}_box_icon_4`} scale={2} y={8}>
					<Button scale={PRESS} />
				</Image>
				<Image
					name="tovik"
					bind
					path={`Games/NPC/${isOpen ? "opener_cheer" : "opener_key"}`}
					scaleX={-1.5}
					scaleY={1.5}
					x={-222}
					y={-50}
				/>
				{SPARKLES.map(([x, y, scale]) => (
					<Image name="sparkle" path="Guide/sparkle" x={x} y={y} scale={scale} active={isOpen} />
				))}
			</node>
			<node name="reward" bind y={490}>
				{isOpen && <Image name="dusk" path="View/dusk" sliced width={1200} height={500} y={-182} />}
				{isOpen &&
					REWARDS.map((reward, index) => <RewardCell reward={reward} size={SIZE} onDark {...placeOf(index)} />)}
			</node>
		</node>
	);
}
