/*
 * Shows the button pieces in their colours, sizes and symbols, grouped on panels in one window.
 * Below them stand a label and a switch that belong to the ClickCounter on the root node. The
 * counter and these two pieces are joined by shared references, not by names or by their place in
 * the tree.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { SymbolButton } from "@/Components/Pieces/SymbolButton";
import { TickBox } from "@/Components/Pieces/toggles";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Toggle } from "@/Engine/Controls/Toggle";
import { ref } from "@/Engine/Prefab/references";
import { Label } from "@/Engine/Text/Label";
import { ClickCounter } from "@/Gallery/Components/ClickCounter";

/**
 * Given both to the counter and to the BodyLabel near the bottom, so that the counter reaches the
 * Label inside that piece.
 */
const label = ref(Label);
/**
 * Joins the switch to the counter's canPress. The switch starts on.
 */
const toggle = ref(Toggle);

/**
 * The counter stands before the pieces that take the same references, so it receives them before
 * those components exist. Texts, prices and icons can be a plain string or, where a size is
 * needed, an object, as on the large price button.
 */
export default (
	<node name="Buttons">
		<ClickCounter label={label} canPress={toggle} />
		<WindowFrame title="按钮">
			<Panel y={330} width={640} height={260}>
				<ColourButton colour="green" text="升级" x={-205} y={50}>
					<RedPoint x={72} y={26} />
				</ColourButton>
				<ColourButton colour="blue" text="更换" y={50} />
				<ColourButton colour="gold" text="领取" x={205} y={50} />
				<ColourButton colour="wood" text="设置" x={-100} y={-50} />
				<ColourButton colour="purple" text="广告" x={100} y={-50} />
			</Panel>
			<Panel y={60} width={640} height={220}>
				<PriceButton price="6.5万" x={-205} y={40} />
				<PriceButton colour="blue" icon="Icon/diamond" price="1280" y={40} />
				<PriceButton colour="green" icon="Icon/coin" price="20" x={205} y={40} />
				<SymbolButton symbol="add" x={-150} y={-50} />
				<SymbolButton symbol="add_ad" x={-50} y={-50} />
				<SymbolButton symbol="info" x={50} y={-50} />
				<SymbolButton symbol="close" x={150} y={-50} />
			</Panel>
			<PriceButton
				y={-130}
				width={300}
				height={76}
				icon={{ path: "Icon/money", width: 54, height: 54 }}
				price={{ text: "收取 3.6万", size: 32 }}
			/>
			<BodyLabel text="点击 0 次" label={label} size={34} y={-270} />
			<TickBox kind="switch" isOn toggle={toggle} x={-90} y={-380} />
			<BodyLabel text="可以点击" x={40} y={-380} />
		</WindowFrame>
	</node>
);
