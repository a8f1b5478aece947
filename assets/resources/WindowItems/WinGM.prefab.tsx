/*
 * Builds the window for test commands, opened and closed around `nd_view`. Rows with an input box
 * hand their box and button to `WinGm` through `parts`. The plain command buttons instead call one
 * method of `WinGm` with their number as text.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { EditLine } from "@/Components/Pieces/EditLine";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { SymbolButton } from "@/Components/Pieces/SymbolButton";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { PrefabCall } from "@/Engine/Controls/PrefabCall";
import { TapButton } from "@/Engine/Controls/TapButton";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { WinGm } from "@/Logics/GM/WinGm";

/**
 * Reference to the component itself. Each `PrefabCall` needs it as the target for `OnGmButton`,
 * while `parts` covers just the fields of the component.
 */
const win = ref(WinGm);
const parts = partsOf(WinGm);

/**
 * Each entry pairs a caption with the box and button that belong together. Mixing up the
 * references of two entries would apply a value to the wrong setting.
 */
const ROWS = [
	{ text: "设置金币", box: parts.edit_gold, button: parts.btn_gold },
	{ text: "设置元宝", box: parts.edit_diamond, button: parts.btn_diamond },
	{ text: "增加能量", box: parts.edit_power, button: parts.btn_power },
	{ text: "设置等级", box: parts.edit_lv, button: parts.btn_lv },
	{ text: "设置广告卷", box: parts.edit_ad, button: parts.btn_ad },
];

/** Node names and captions of the command buttons. The order must match the numbers of the commands in `WinGm`. */
const COMMANDS = [
	["Btn_lvtask", "完成等级任务"],
	["Btn_achivetask", "完成成就任务"],
	["Btn_daytask", "完成每日任务"],
	["Btn_boxtask", "完成宝箱任务"],
	["Btn_guide", "关闭新手引导"],
	["btn_business", "填充神秘商人道具"],
	["btn_post", "填充驿站道具"],
	["btn_adcount", "周月卡广告次数"],
	["btn_severntask", "完成七日任务"],
];

/**
 * `btn_gm` lies outside `nd_view`, so hiding the view leaves this button in place. The commands
 * fill three columns: index 4 lands at x = 1 * 217 - 217 = 0 and y = -96 - 1 * 94 = -190, and it
 * sends "5". A tenth command would open a fourth row at y = -378 and collide with `btn_hide` at
 * -392.
 */
export default (
	<node name="WinGM">
		<Widget top={0} bottom={0} left={0} right={0} />
		<WinGm ref={win} parts={parts} />
		<SymbolButton name="btn_gm" button={parts.btn_gm} symbol="round_wood">
			<Widget left={4} verticalCenter={200} />
			<TitleLabel name="caption" text="GM" size={24} y={2} />
		</SymbolButton>
		<node name="nd_view" ref={parts.nd_view}>
			<WindowFrame title="GM" close="" height={960}>
				<SymbolButton name="btn_close" button={parts.btn_close} symbol="close" x={341} y={462} />
				{ROWS.map(({ text, box, button }, row) => (
					<Panel name="row" width={640} height={82} y={366 - row * 90}>
						<BodyLabel name="heading" text={text} size={28} x={-305} anchorX={0} />
						<EditLine box={box} text="0" x={10} width={260} />
						<ColourButton button={button} text="确定" x={230} width={140} height={66} />
					</Panel>
				))}
				{COMMANDS.map(([name, text], index) => (
					<Panel
						name={name}
						look="paper_dark"
						width={206}
						height={84}
						x={(index % 3) * 217 - 217}
						y={-96 - Math.floor(index / 3) * 94}
					>
						<TapButton clicked={[new PrefabCall(win, "OnGmButton", String(index + 1))]} />
						<BodyLabel name="caption" text={text} size={24} width={180} fit="shrink" />
					</Panel>
				))}
				<ColourButton
					name="btn_hide"
					button={parts.btn_hide}
					colour="blue"
					text="隐藏Gm按钮"
					width={300}
					height={76}
					y={-392}
				/>
			</WindowFrame>
		</node>
	</node>
);
