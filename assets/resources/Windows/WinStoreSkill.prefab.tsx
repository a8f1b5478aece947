/*
 * Lays out the window that lists the special functions of a store, each of which can be locked,
 * ready to buy or active. One row is described by SkillRow and given to ScrollList as its
 * template, together with a reference to the row's root node. Inside the row, a second set of
 * references connects WinStoreSkillListItem to what it has to change.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { INK } from "@/Components/Pieces/colours";
import { Image, picture } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import { TITLED_PAGE_TOP } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { WinStoreSkillListItem } from "@/Logics/Windows/Item/BuildStore/WinStoreSkillListItem";

/**
 * Size of a row, also used for the veil that covers a locked one: 650 - 8 by 128 - 12, or 642 by
 * 116, so a rim of the panel stays visible.
 */
const ROW = { width: 650, height: 128 };

/**
 * Set on the root panel in SkillRow and read by ScrollList, so both must use this same reference.
 */
const skill = ref(Node);

/**
 * Describes a single row, used once as the list's template. Name, picture and price come in
 * through the references of its component.
 */
function SkillRow() {
	// One entry for each part that the component controls, including the button and the state
	// sprite.
	const row = partsOf(WinStoreSkillListItem);
	// The activated mark, the button and the lock share the right end of the row, at x 228 to 236,
	// so a row should show just the one that fits its state. The unlock node comes last, which
	// puts its veil over the other parts. The cost is a child of the button yet lies above it: -17
	// + 55 = 38, while the button's upper edge is at 19.
	return (
		<Panel name="WinStoreSkillListItem" ref={skill} {...ROW}>
			<WinStoreSkillListItem parts={row} />
			<Image name="nd_ligth" ref={row.nd_ligth} path="Guide/rays" scale={0.36} x={-256} y={4} />
			<ItemCell name="quality" quality={2} size={96} icon={{ sprite: row.sp_icon }} x={-256} y={4}>
				<StateSpriteFrame ref={row.sp_quality} arr_frame={[picture("Cell/quality_2"), picture("Cell/quality_4")]} />
			</ItemCell>
			<BodyLabel name="info" label={row.lb_info} size={26} anchorX={0} align="left" x={-190} y={3} />
			<Image name="nd_active" ref={row.nd_active} path="Mark/activated" scale={1.1} x={228} y={3} />
			<ColourButton
				name="btn_active"
				button={row.btn_active}
				text={{ text: "激活", size: 29 }}
				width={144}
				height={72}
				x={236}
				y={-17}
			>
				<node name="cost" x={-8} y={55}>
					<Layout resizes spacingX={5} />
					<Image name="sp_need_icon" path="Icon/coin" width={32} height={32} />
					<BodyLabel name="lb_cost" label={row.lb_cost} size={26}>
						<NumberColor color1={INK} />
					</BodyLabel>
				</node>
				<RedPoint name="nd_red" ref={row.nd_red} scale={1.15} x={68} y={23} />
			</ColourButton>
			<node name="nd_unlock" ref={row.nd_unlock}>
				<Panel name="veil" look="veil" width={ROW.width - 8} height={ROW.height - 12} opacity={150} y={3} />
				<Image name="lock" ref={row.nd_lock} path="Mark/lock" scale={1.15} x={236} y={4} />
				<BodyLabel
					name="lb_unlock"
					label={row.lb_unlock}
					size={23}
					color={0xb5452f}
					width={188}
					height={70}
					fit="shrink"
					x={224}
					y={3}
				/>
			</node>
		</Panel>
	);
}

/**
 * A row and its spacing take 138, so the height of 862 has room for six full rows and the start of
 * a seventh. The guide for closing gets its own 240 by 64 node near the bottom, which marks a
 * small spot instead of the whole close area.
 */
export default (
	<node name="WinStoreSkill">
		<WindowCommonAction />
		<CloseArea name="close">
			<node name="beside" width={240} height={64}>
				<Widget bottom={74} horizontalCenter={0} />
				<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinStoreSkill_Close} />
			</node>
		</CloseArea>
		<WindowFrame title="特殊功能" close="" width={710} height={980}>
			<Widget top={TITLED_PAGE_TOP} />
			<ScrollList name="List" bind row={skill} template={<SkillRow />} spacing={10} width={660} height={862} y={-8} />
		</WindowFrame>
	</node>
);
