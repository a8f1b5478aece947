/*
 * Describes the launch screen as a tree of nodes: an animated background with heroes and lanterns,
 * a logo, a loading bar, a login button, lines of small text and a notice about age. Widgets tie
 * the main parts to edges or the centre of the screen, so these keep their distances when its size
 * changes. Children of a part use positions relative to that part.
 */
import { Button } from "@/Components/Button/Button";
import { AGE_NOTICE } from "@/Components/Pieces/ageNotice";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { BUTTON_OUTLINES, INK } from "@/Components/Pieces/colours";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel, TitleLabel } from "@/Components/Pieces/labels";
import { CoverScreen } from "@/Components/Widget/CoverScreen";
import { MachineWidget } from "@/Components/Widget/MachineWidget";
import { Widget } from "@/Components/Widget/Widget";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { asset } from "@/Engine/Prefab/references";

/**
 * The line break inside the template is part of the text and starts the second line of the label.
 * Indenting that line would add spaces to it.
 */
const ADVICE = `抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。
适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。`;

/**
 * The background has its anchor at the bottom and is tied to the lower edge, so the heroes'
 * heights count up from there. The fill of the bar is 10 smaller than its trough both ways, which
 * leaves a rim of 5. The notice starts inactive and comes last, over everything else. Its button
 * is on the large outer node, not on the cross, so a tap anywhere in 2000 by 3000 counts, and the
 * cross is only a picture.
 */
export default (
	<node name="WinLaunch">
		<Image name="background" path="Images/Launch/background" anchorY={0}>
			<CoverScreen />
			<Widget bottom={0} horizontalCenter={0} />
			<node name="life" bind>
				<Animation clips={[asset(Clip, "Games/Launch/evening")]} />
				<Image name="lantern_1" path="Images/Launch/sky_lantern" x={-334} scale={0.8} />
				<Image name="lantern_2" path="Images/Launch/sky_lantern" x={332} scale={0.65} />
				<Image name="hero_1" path="Images/Launch/hero_1" anchorY={0.1} x={-150} y={240} />
				<Image name="hero_2" path="Images/Launch/hero_2" anchorY={0.1} y={262} />
				<Image name="hero_3" path="Images/Launch/hero_3" anchorY={0.1} x={152} y={238} scaleX={-1} />
			</node>
		</Image>
		<Image name="logo" path="Images/Launch/logo">
			<Widget verticalCenter={367} horizontalCenter={0} />
		</Image>

		<node name="stage">
			<Widget bottom={140} horizontalCenter={0} />
			<node name="LoadContainer" bind>
				<Image name="trough" path="Images/Launch/bar" sliced width={560} height={36} />
				<Image name="Load" bind path="Images/Launch/bar_fill" sliced width={550} height={26}>
					<ProgressBar />
				</Image>
				<TitleLabel name="Progress" bind text="加载中" size={28} outline={INK} y={44} />
			</node>
		</node>
		<node name="Login" bind width={300} height={100}>
			<Button scale={PRESS} />
			<Widget bottom={116} horizontalCenter={0} />
			<MachineWidget />
			<Image name="face" path="Images/Launch/button" sliced width={300} height={100} />
			<TitleLabel name="caption" text="登入" size={46} outline={BUTTON_OUTLINES.gold} y={5} />
		</node>

		<TextLabel name="Version" bind text="App: -.-.-" size={20} color={0xffffff} outline={INK} anchorX={0}>
			<Widget top={24} left={24} />
		</TextLabel>
		<TextLabel name="BuildTime" bind text="-.-.-" size={20} color={0xffffff} outline={INK} anchorX={0}>
			<Widget top={56} left={24} />
		</TextLabel>
		<TextLabel name="Tip" bind text={ADVICE} size={20} color={0xffffff} outline={INK}>
			<Widget bottom={36} horizontalCenter={0} />
		</TextLabel>

		<node name="corner" width={92} height={118}>
			<Widget top={24} right={24} />
			<Image name="OpenAgeTip" bind path="Images/Launch/age_badge">
				<Button scale={PRESS} />
			</Image>
		</node>
		<node name="CloseAgeTip" bind active={false} width={2000} height={3000}>
			<Button />
			<Image name="paper" path="Images/Launch/notice" sliced width={640} height={460}>
				<BodyLabel name="title" text="适龄提示" size={40} y={150} />
				<TextLabel name="text" text={AGE_NOTICE} size={26} width={530} fit="wrap" align="left" y={-24} />
				<Image name="cross" path="Images/Launch/close" x={296} y={208} />
			</Image>
		</node>
	</node>
);
