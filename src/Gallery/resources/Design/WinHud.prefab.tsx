/*
 * Lays out the main screen's overlay as a static node tree: a bottom bar with four tabs and a
 * bell, two task strips, a find button and a speech notice. HudTab builds each tab from an icon
 * and a caption, so the default export holds just the places and sample texts. Widgets pin the
 * outer groups to the screen edges, while the x and y values place the pieces within their group.
 * States that do not show at first, such as the shut tab or the claim button, are already in the
 * tree with active set to false.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";

/**
 * The inherited attributes matter as much as the three own ones: name, x and the rest travel
 * through the spread in HudTab to the tab's outer node.
 */
interface TabAttributes extends NodeAttributes {
	icon: string;
	text: string;
	/**
	 * Shows the red point. Left out, it falls back to false, so the point is still built but stays
	 * inactive.
	 */
	hasNews?: boolean;
}

/** One of the four doors to the large windows. */
function HudTab({ icon, text, hasNews = false, children, ...node }: TabAttributes) {
	// The spread comes after width, height and y, so a caller can override these defaults. The
	// name arrives in the same spread and is read again for the lit ground: Node_team gives
	// Node_team_on. A tab without a name would therefore get undefined_on. SystemUnlockItem
	// carries the shut look and has its own Button at the tab's full 116 by 120; switching it on
	// needs no new nodes. Children go in last, after that shut layer.
	return (
		<node width={116} height={120} y={4} {...node}>
			<Button scale={PRESS} />
			<Image name="ground" path="Hud/round" y={12} />
			<Image name={`${node.name}_on`} path="Hud/round_on" y={12} scale={1.1} active={false} />
			<Image name="icon" path={icon} width={60} height={60} y={16} />
			<TitleLabel name="caption" text={text} size={25} y={-40} />
			<RedPoint x={34} y={46} scale={1.2} active={hasNews} />
			<node name="SystemUnlockItem" active={false} width={116} height={120}>
				<Button />
				<Image name="shut" path="Hud/round_shut" y={12}>
					<Image name="lock" path="Mark/lock" x={0} y={6} />
				</Image>
			</node>
			{children}
		</node>
	);
}

/**
 * The tabs stand 126 apart at 116 wide, leaving 10 between neighbours. The inner pair ends at 124
 * either side of the middle (182 - 58), which leaves 248 for the 150 wide bell; the outer pair
 * ends at 366, inside the bar's half width of 375. The task plank sits 152 above the bottom, 20
 * clear of the 132 high bar. In it btn_get and btn_go share one place and size, so just one of
 * them should be active. The notice mirrors hintBg with scaleX -1; its text is a sibling, not a
 * child, and so stays readable.
 */
export default (
	<node name="WinHud">
		<node name="bottom" bind width={750} height={132}>
			<Widget bottom={0} horizontalCenter={0} />
			<Image name="wood" path="Hud/bottom" />
			<node name="btn" bind>
				<HudTab name="Node_active" icon="Icon/activity" text="活动" x={-308} hasNews />
				<HudTab name="Node_team" icon="Icon/worker" text="团队" x={-182} />
				<HudTab name="Node_chest" icon="Icon/chest" text="宝箱" x={182} hasNews />
				<HudTab name="Node_store" icon="Icon/shop" text="商城" x={308} />
				<node name="Auto_find" width={150} height={160} y={22}>
					<node name="light">
						<Image name="glow" path="Guide/glow" scale={1.12} />
						<Image name="rays" path="Guide/rays" scale={0.72} />
					</node>
					<Image name="bell" path="Hud/find" />
					<Image name="sparkle" path="Guide/sparkle" scale={0.8} x={-58} y={52} />
					<Image name="sparkle" path="Guide/sparkle" scale={0.55} x={66} y={40} />
					<Image name="home" path="Hud/home" active={false} />
				</node>
			</node>
			<Image name="powerplate" path="Hud/pill" sliced width={216} height={46} y={-40}>
				<Image name="token" path="Images/CommonIcon/Item/item_icon_3" width={54} height={54} x={-96} y={2} />
				<node name="words" x={16}>
					<Layout resizes spacingX={6} />
					<TitleLabel name="power" bind text="18/20" size={27} color={0x9df07a} />
					<TitleLabel name="time" bind text="(06:42)" size={21} color={0xffe9c0} />
				</node>
			</Image>
		</node>

		<node name="task" bind>
			<Widget top={0} bottom={0} left={0} right={0} />
			<TapArea name="ChestTaskItem" width={440}>
				<Widget top={75} right={10} />
				<Image name="pill" path="Hud/pill" sliced width={440} height={54} />
				<Image name="chest" path="Images/Box/close_box_icon_4" scale={0.52} x={-206} y={4} />
				<RichWords
					name="info"
					text="召来12位英雄<color=#3fff83>(5/12)</color>"
					size={25}
					width={276}
					fit="shrink"
					x={-24}
					y={1}
				/>
				<Image name="clock" path="Mark/clock" scale={0.8} x={118} />
				<TitleLabel name="time" text="08:25" size={25} x={168} y={1} />
			</TapArea>
			<Panel name="NewPlayerTaskItem" look="plank" width={430} height={90}>
				<Widget bottom={152} left={8} />
				<Image name="icon" path="Images/CommonIcon/Item/item_icon_2" width={54} height={54} x={-176} y={10} />
				<TitleLabel name="reward" text="150" size={21} x={-176} y={-24} />
				<RichWords
					name="info"
					text="卖出8碗米酒<color=#3FFF83>（3/8）</color>"
					size={25}
					width={214}
					fit="wrap"
					x={-34}
					y={3}
				/>
				<ColourButton
					name="btn_get"
					text={{ text: "领取", size: 27 }}
					width={112}
					height={70}
					x={144}
					y={4}
					active={false}
				/>
				<ColourButton
					name="btn_go"
					colour="blue"
					text={{ text: "前往", size: 27 }}
					width={112}
					height={70}
					x={144}
					y={4}
				/>
				<Image name="nd_hand" path="Guide/hand" x={184} y={-16} active={false} />
			</Panel>
		</node>

		<ColourButton
			name="onefind"
			bind
			colour="gold"
			text={{ text: "一键寻找", size: 31 }}
			width={220}
			height={80}
			active={false}
		>
			<Widget bottom={158} horizontalCenter={0} />
		</ColourButton>

		<node name="notice" bind width={300} height={120}>
			<Widget bottom={122} right={0} />
			<node name="moveNode">
				<Image name="girl" path="Images/Speaker/speaker_1" scale={0.42} x={100} y={0} />
				<Image name="hintBg" path="Tip/speech" sliced width={210} height={82} scaleX={-1} x={-42} y={24} />
				<Image name="icon" path="Images/CommonIcon/Item/tips_icon_2" width={50} height={50} x={-114} y={30} />
				<BodyLabel name="hint" text="市场爆仓了！" size={23} x={-14} y={30} />
			</node>
		</node>
	</node>
);
