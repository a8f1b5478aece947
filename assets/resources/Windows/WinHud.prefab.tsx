/*
 * Lays out the main screen controls: a bottom bar with four tabs and a large button in the middle,
 * a layer for tasks, a button for finding heroes and a notice. The tabs come from one component,
 * which adds a lock and a red point to each. The middle button and the tabs share a toggle group,
 * so choosing one releases the one chosen before. References link toggles, buttons and texts to
 * the components that control them.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { EnumSystem, TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Toggle } from "@/Engine/Controls/Toggle";
import { ToggleGroup } from "@/Engine/Controls/ToggleGroup";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { asset, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { RichText } from "@/Engine/Text/RichText";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { EnumItemValueType } from "@/Logics/Components/EnumItemValueType";
import { ItemValueComponent } from "@/Logics/Components/ItemValueComponent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { SystemUnlockItem } from "@/Logics/Windows/Item/hud/SystemUnlockItem";
import { WinHudTask } from "@/Logics/Windows/Item/hud/WinHudTask";
import { Notice } from "@/Logics/Windows/Pieces/Notice";

/**
 * What differs between tabs. Other node attributes, such as name and x, go directly to the root
 * node of the tab.
 */
interface TabAttributes extends NodeAttributes {
	/**
	 * Path of the picture, drawn at 60 by 60 whatever its own size.
	 */
	icon: string;
	text: string;
	/** System that the player must unlock before using the tab. */
	system: EnumSystem;
	/**
	 * Handed to the RedPointComponent inside the red point, so it decides which state the point
	 * follows.
	 */
	redPointKey: EnumRedPointKey;
	/** Name of the node with the red point. */
	redPointName: string;
}

/**
 * Tab in the bottom bar that opens a large window, such as the shop. A lock covers the tab until the window is
 * available.
 */
function HudTab({ icon, text, system, redPointKey, redPointName, children, ...node }: TabAttributes) {
	// The toggle shows this node while the tab is chosen. It is larger than the plain ground and
	// lies over it, so the ground needs no hiding.
	const chosen = ref(Node);
	// Button of the lock, separate from the button of the tab. SystemUnlockItem gets this one, so
	// a tap on a locked tab reaches the unlock logic.
	const cover = ref(Button);
	// The cover has the full size of the tab, 116 by 120, and blocks input, so touches don't reach
	// the tab below it. Removing the blocker would let a locked tab open. The attributes of the
	// caller come after the defaults and can replace them. Children are added last, such as the
	// guide point of the chest tab.
	return (
		<node bind width={116} height={120} y={4} {...node}>
			<Button scale={PRESS} />
			<Toggle tick={chosen} />
			<Image name="ground" path="Hud/round" y={12} />
			<Image name="on" ref={chosen} path="Hud/round_on" y={12} scale={1.1} />
			<Image name="icon" path={icon} width={60} height={60} y={16} />
			<TitleLabel name="caption" text={text} size={25} y={-40} />
			<RedPoint name={redPointName} bind x={34} y={46} scale={1.2}>
				<RedPointComponent Key={redPointKey} />
			</RedPoint>
			<node name="SystemUnlockItem" width={116} height={120}>
				<Button ref={cover} scale={PRESS} />
				<InputBlocker />
				<SystemUnlockItem btn_unlock={cover} systemId={system} />
				<Image name="shut" path="Hud/round_shut" y={12}>
					<Image name="lock" path="Mark/lock" y={6} />
				</Image>
			</node>
			{children}
		</node>
	);
}

/**
 * Tick of the middle toggle. The find picture lies over the home picture and appears while the
 * toggle is on, so switching to a tab uncovers the home picture.
 */
const atHome = ref(Node);
/**
 * The text node fills this reference, and the ItemValueComponent on the same node writes the power
 * into it.
 */
const power = ref(RichText);

/**
 * The middle toggle starts on, which matches a screen without an open window. Neighbouring tabs
 * stand 126 units apart and are 116 wide, which leaves 10 between them. The clips for swing and
 * call have no playsOnLoad, so other code must start them, while the light and highlight clips run
 * by themselves. The normal power colour equals enoughCol, so the text changes colour only when
 * power is short. The task layer is stretched to all four edges, so its contents can be placed
 * against the whole screen.
 */
export default (
	<node name="WinHud">
		<node name="bottom" bind width={750} height={132}>
			<Widget bottom={0} horizontalCenter={0} />
			<Image name="wood" path="Hud/bottom" />
			<node name="btn" bind>
				<ToggleGroup />
				<HudTab
					name="Node_active"
					icon="Icon/activity"
					text="活动"
					system={EnumSystem.eActivity}
					redPointKey={EnumRedPointKey.eActivity_HudBottom_Red}
					redPointName="activeRed"
					x={-308}
				/>
				<HudTab
					name="Node_team"
					icon="Icon/worker"
					text="团队"
					system={EnumSystem.eWorker}
					redPointKey={EnumRedPointKey.eWorker_red}
					redPointName="teamred"
					x={-182}
				/>
				<HudTab
					name="Node_chest"
					icon="Icon/chest"
					text="宝箱"
					system={EnumSystem.eChest}
					redPointKey={EnumRedPointKey.eChest_HudBottom_Red}
					redPointName="chestRed"
					x={182}
				>
					<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinHud_Box} />
				</HudTab>
				<HudTab
					name="Node_store"
					icon="Icon/shop"
					text="商城"
					system={EnumSystem.eShop}
					redPointKey={EnumRedPointKey.eShop_red}
					redPointName="storeRed"
					x={308}
				/>
				<node name="Auto_find" bind width={150} height={160} y={22}>
					<Button scale={PRESS} />
					<Toggle tick={atHome} isOn />
					<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinHud_FindHero} Corner={75} />
					<node name="light" bind>
						<Image name="glow" path="Guide/glow" scale={1.12} />
						<Image name="rays" path="Guide/rays" scale={0.72}>
							<Animation clips={[asset(Clip, "Games/UI/light")]} playsOnLoad />
						</Image>
					</node>
					<Image name="home" path="Hud/home" />
					<node ref={atHome} name="find">
						<Image name="bell" bind path="Hud/find">
							<Animation clips={[asset(Clip, "Games/UI/swing")]} />
						</Image>
						<Image name="sparkle" path="Guide/sparkle" scale={0.8} x={-58} y={52} />
						<Image name="sparkle" path="Guide/sparkle" scale={0.55} x={66} y={40} />
					</node>
					<node name="light_tip" bind active={false}>
						<node name="ring" scale={1.22}>
							<Image name="light" path="Guide/ring">
								<Animation clips={[asset(Clip, "Games/UI/highlight")]} playsOnLoad />
							</Image>
						</node>
						{/* Without this angle, the display of the player's power would cover the hand. */}
						<PointingHand active angle={84} />
					</node>
					<Image name="power_click" bind path="Guide/glow" active={false}>
						<Animation clips={[asset(Clip, "Games/UI/call")]} />
					</Image>
				</node>
				<node name="Auto_null" bind active={false}>
					<Toggle />
				</node>
			</node>
			<Image name="powerplate" path="Hud/pill" sliced width={216} height={46} y={-40}>
				<Image name="token" path="Images/CommonIcon/Item/item_icon_3" width={54} height={54} x={-96} y={2} />
				<node name="words" x={16}>
					<Layout resizes spacingX={6} />
					<RichWords name="power" bind rich={power} size={27} color={0x9df07a}>
						<ItemValueComponent
							key={EnumItemType.ePower}
							type={EnumItemValueType.percent}
							rich={power}
							hasColor
							enoughCol={0x9df07a}
							notEnoughCol={0xff7d6b}
						/>
					</RichWords>
					<TitleLabel name="time" bind size={21} color={0xffe9c0} />
				</node>
			</Image>
		</node>

		<node name="task" bind>
			<Widget top={0} bottom={0} left={0} right={0} />
			<WinHudTask
				prefab_chest={asset(Prefab, "WindowItems/hud/ChestTaskItem")}
				prefab_newPlayer={asset(Prefab, "WindowItems/hud/NewPlayerTaskItem")}
			/>
		</node>

		{/* Appears only after all novice tasks are done. Until then, their panel is in this place. */}
		<ColourButton
			name="onefind"
			bind
			colour="gold"
			text={{ text: "一键寻找", size: 31 }}
			width={220}
			height={80}
			active={false}
		>
			<Widget bottom={158} horizontalCenter={-152} />
		</ColourButton>

		<Notice>
			<Widget bottom={122} right={0} />
		</Notice>
	</node>
);
