/*
 * Lays out the window with the earnings from the time the player was away. A group named `party`
 * holds fireworks, a line of guests and the window frame, so they move as one. The frame shows the
 * time, a reward and two ways to claim it: a plain button and one tied to an ad for the double
 * amount. Positions in the frame are given from its upper or lower edge.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { EnumAdType } from "@/Datas/TableConfig";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Layout } from "@/Engine/Layout/Layout";
import { asset, partsOf } from "@/Engine/Prefab/references";
import { OfflineRewardItem } from "@/Logics/Windows/Item/OfflineRewardItem";
import { AdRewardButton } from "@/Logics/Windows/Pieces/AdRewardButton";

/**
 * References for the one reward item in the window. Its icon and count fill them, and
 * `OfflineRewardItem` receives them as `parts`.
 */
const reward = partsOf(OfflineRewardItem);

/**
 * `TOP` is half the height, as the frame's origin is its centre: 790 gives edges at 395 and -395.
 * `TOP - 96` puts the time at 299, and `138 - TOP` puts the buttons at -257. After a change of
 * `HEIGHT` the parts keep their distance to their edge, but the space between the two groups
 * changes.
 */
const HEIGHT = 790;
const TOP = HEIGHT / 2;

/** Heroes who welcome the player back. They look over the upper edge of the window. */
function Guests() {
	// The two arrays go together by index and form an arch: the third guest stands at x 0 and y
	// 40, the outer ones at y 0. A sixth x without a sixth y would leave that guest's `y`
	// undefined. The outer node holds the place and the inner `hop` the picture, so moving `hop`
	// does not disturb the arch.
	return (
		<node name="guests" y={TOP + 70}>
			<Animation clips={[asset(Clip, "Games/Scene/cheer")]} playsOnLoad />
			{[-262, -134, 0, 134, 262].map((x, index) => (
				<node name={`guest_${index + 1}`} x={x} y={[0, 14, 40, 14, 0][index]}>
					<Image name="hop" path={`Images/Scene/guest_${index + 1}`} scale={1.14} />
				</node>
			))}
		</node>
	);
}

/**
 * `colour` is part of two asset paths. For `red` these are `Effect/firework_red_4` and
 * `Games/UI/firework_red`, so a new colour needs both a picture and a clip.
 */
function Firework({ colour, x, y, scale }: { colour: string; x: number; y: number; scale: number }) {
	return (
		<Image name="firework" path={`Effect/firework_${colour}_4`} x={x} y={y} scale={scale}>
			<Animation clips={[asset(Clip, `Games/UI/firework_${colour}`)]} playsOnLoad />
		</Image>
	);
}

/**
 * The guests come before the frame, so it covers their lower part. The buttons reach from -307 to
 * -37 and from -13 to 317, which leaves a gap of 24 between them.
 */
export default (
	<node name="WinOffline">
		<WindowCommonAction />
		<CloseArea />
		<node name="party" y={-104}>
			<Firework colour="red" x={-262} y={TOP + 216} scale={1.25} />
			<Firework colour="blue" x={244} y={TOP + 226} scale={1.35} />
			<Guests />
			<WindowFrame title="离线收益" close="" width={700} height={HEIGHT}>
				<Panel name="time" look="plank" width={500} height={60} y={TOP - 96}>
					<TitleLabel name="offlineTime" bind size={29} y={4} />
				</Panel>
				<BodyLabel name="finish" bind size={26} width={620} fit="shrink" y={TOP - 152} />
				<Image name="scene" path="Images/Scene/homecoming" y={TOP - 368} />
				<node name="rewardList" bind y={TOP - 346}>
					<Layout resizes spacingX={54} />
					<node name="rewardItem" bind width={250} height={200}>
						<OfflineRewardItem parts={reward} />
						<Image name="rays" path="Guide/rays" scale={0.86} y={34}>
							<Animation clips={[asset(Clip, "Games/UI/light")]} playsOnLoad />
						</Image>
						<Image name="icon" sprite={reward.Sprite_rewardItem} width={156} height={156} y={34} />
						<TitleLabel name="count" label={reward.lb_count} size={50} y={-74} />
					</node>
				</node>
				<AdRewardButton
					name="doubleGet"
					bind
					type={EnumAdType.eAd_offline}
					text={{ text: "双倍领取", size: 38 }}
					width={330}
					height={100}
					x={152}
					y={138 - TOP}
				>
					<Image name="sparkle" path="Guide/sparkle" x={-154} y={44} />
					<Image name="sparkle" path="Guide/sparkle" scale={0.7} x={150} y={-36} />
				</AdRewardButton>
				<ColourButton
					name="get"
					bind
					text={{ text: "领取", size: 38 }}
					width={270}
					height={100}
					x={-172}
					y={138 - TOP}
				/>
				<TextLabel name="hint" bind size={22} color={0xa0622c} width={620} fit="wrap" y={56 - TOP} />
			</WindowFrame>
		</node>
	</node>
);
