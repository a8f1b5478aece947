/*
 * Fills the shared `GiftPage` with the treasure offer. Two figures and a ribbon title go into the
 * picture, and below them come a hint, three panels with the contents, and the buy button.
 * `ActivityGoblinTreasure` receives the title, both buttons and the node with the marks for a
 * finished purchase.
 */
import { ChangingButton } from "@/Components/Pieces/ChangingButton";
import { Figure } from "@/Components/Pieces/Figure";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { SymbolButton } from "@/Components/Pieces/SymbolButton";
import { partsOf } from "@/Engine/Prefab/references";
import { ActivityGoblinTreasure } from "@/Logics/Windows/Item/Activity/ActivityGoblinTreasure";
import { GiftPage } from "@/Logics/Windows/Pieces/GiftPage";

/**
 * Used twice, as the still picture of the first figure and as the icon in the first panel, so both
 * show the same character.
 */
const OPENER = "Games/NPC/opener_cheer";
const page = partsOf(ActivityGoblinTreasure);

/** Panel for one of the things that the player gets with the treasure. */
function TreasurePart({ text, children, ...node }: NodeAttributes & { text: string }) {
	// The caller's icons are placed between the glow and the caption. `text` is taken out of the
	// attributes, and the rest, such as `x` and `y`, goes to the panel.
	return (
		<Panel name="part" width={160} height={176} {...node}>
			<Image name="glow" path="Guide/glow" scale={0.56} y={22} />
			{children}
			<BodyLabel name="words" text={text} size={21} y={-58} />
		</Panel>
	);
}

/**
 * The three `got` marks use the same x values as the three panels, -168, 0 and 168, so each mark
 * covers its own panel. Moving a panel means changing the array too. With a width of 160, the
 * panels leave gaps of 8. All marks share `nd_buy_show`, so one node shows or hides them together.
 */
export default (
	<GiftPage
		name="ActivityGoblinTreasure"
		scene="treasure"
		page={<ActivityGoblinTreasure parts={page} />}
		inPicture={
			<node name="words">
				<Figure name="opener" clips={["Games/NPC/tovikIdle"]} picture={picture(OPENER)} x={-84} y={-192} scale={1.5} />
				<Figure
					name="opener"
					clips={["Games/NPC/openBox2"]}
					picture={picture("Games/NPC/opener_key")}
					x={96}
					y={-192}
					scale={1.5}
				/>
				<Image name="ribbon" path="Window/ribbon" y={186} scale={0.94}>
					<TitleLabel name="lb_title" label={page.lb_title} size={38} y={4} />
				</Image>
			</node>
		}
	>
		<RichWords
			name="hint"
			onPaper
			text="多一个tovik，可以同时开启 <color=#ff3f68>两个宝箱</color>哟！"
			size={25}
			align="center"
			y={180}
		/>
		<TreasurePart text="开箱tovik+1" x={-168} y={56}>
			<Image name="icon" path={OPENER} scale={0.6} y={28} />
		</TreasurePart>
		<TreasurePart text="神秘宝箱" y={56}>
			<Image name="icon" path="Images/Box/close_box_icon_6" scale={0.82} y={24} />
			<SymbolButton symbol="info" name="btn_box_detail" button={page.btn_box_detail} scale={0.8} x={58} y={62} />
		</TreasurePart>
		<TreasurePart text="宝箱存储栏+3" x={168} y={56}>
			<Image name="shelf" path="Images/Box/close_box_icon_2" scale={0.44} x={-40} y={20} />
			<Image name="shelf" path="Images/Box/close_box_icon_4" scale={0.44} x={40} y={20} />
			<Image name="shelf" path="Images/Box/close_box_icon_5" scale={0.5} y={14} />
		</TreasurePart>
		<node name="nd_buy_show" ref={page.nd_buy_show} y={62}>
			{[-168, 0, 168].map((x) => (
				<Image name="got" path="Mark/got" x={x} />
			))}
		</node>
		<ChangingButton
			name="btn_buy"
			button={page.btn_buy}
			look={page.look_buy}
			colours={["gold", "blue"]}
			text={{ size: 36 }}
			width={300}
			height={92}
			y={-118}
		/>
	</GiftPage>
);
