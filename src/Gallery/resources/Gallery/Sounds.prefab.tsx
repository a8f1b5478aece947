/*
 * Builds a sound page with a volume bar and a switch each for music and effects, and a grid with
 * one button for each effect. The SoundBoard on the root receives references to all of these
 * controls and to the node that holds the buttons, so the controls themselves carry no sound
 * settings.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { SlideBar } from "@/Components/Pieces/SlideBar";
import { TickBox } from "@/Components/Pieces/toggles";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Slider } from "@/Engine/Controls/Slider";
import { Toggle } from "@/Engine/Controls/Toggle";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { SoundBoard } from "@/Gallery/Components/SoundBoard";

/**
 * Each word becomes the name and the visible text of a button, in this order. A change here
 * therefore also changes the name under which the button can be found.
 */
const EFFECTS = [
	"tap_screen",
	"tap_findhero",
	"tap_takemoney",
	"get_money",
	"openbox",
	"levelup",
	"levelup_skill",
	"mission_completed",
	"change",
	"buy",
	"build",
	"put_in",
	"tip",
	"tap_pub",
	"tap_alchemy",
	"tap_smithy",
	"tap_general",
	"tap_stable",
	"tap_clinic",
	"tap_armour",
	"tap_antique",
	"tap_statue",
	"tap_market",
	"tap_post",
	"tap_cave",
	"tap_trader",
	"strike_1",
	"beaten",
	"sale",
	"arrival",
	"ready",
	"page",
	"talk",
];

/**
 * Points to the parent of the effect buttons, so the list can grow without a reference for each
 * button.
 */
const effects = ref(Node);
/**
 * The order in the pair matters: music comes first here and in the line below. Both switches start
 * on.
 */
const [musicSwitch, effectSwitch] = [ref(Toggle), ref(Toggle)];
/**
 * Both bars start at a progress of 1, the full length.
 */
const [musicVolume, effectVolume] = [ref(Slider), ref(Slider)];

/**
 * The short spread passes each reference under its own variable name, so renaming a variable also
 * renames the attribute that the SoundBoard receives. Three buttons of 206 and two gaps of 11 fill
 * the width of 640 exactly, so wider buttons would not fit in three columns.
 */
export default (
	<node name="Sounds">
		<SoundBoard {...{ effects, musicSwitch, effectSwitch, musicVolume, effectVolume }} />
		<WindowFrame title="音乐">
			<Panel y={350} width={640} height={220}>
				<BodyLabel text="音乐" x={-255} y={45} />
				<SlideBar progress={1} slider={musicVolume} x={-20} y={45} />
				<TickBox kind="switch" isOn toggle={musicSwitch} x={230} y={45} />
				<BodyLabel text="音效" x={-255} y={-45} />
				<SlideBar progress={1} slider={effectVolume} x={-20} y={-45} />
				<TickBox kind="switch" isOn toggle={effectSwitch} x={230} y={-45} />
			</Panel>
			<node name="effects" ref={effects} width={640} height={700} y={-140}>
				<Layout kind={LayoutKind.grid} columns={3} spacingX={11} spacingY={14} />
				{EFFECTS.map((name) => (
					<ColourButton name={name} colour="wood" text={{ text: name, size: 20 }} width={206} />
				))}
			</node>
		</WindowFrame>
	</node>
);
