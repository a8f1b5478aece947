/*
 * Lays out the language window: a plank that names the current language, and three rows of which
 * one can be picked. Each row joins a button, a toggle and a highlighted version of itself, and
 * the rows sit under one node with a `ToggleGroup`. The note at the bottom tells the player that a
 * switch restarts the game.
 */
import { Button } from "@/Components/Button/Button";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Toggle } from "@/Engine/Controls/Toggle";
import { ToggleGroup } from "@/Engine/Controls/ToggleGroup";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";

/**
 * Shared by the row, its ground and its highlight, so the three keep the same size.
 */
const ROW = { width: 520, height: 92 };

/** Row for one language. The whole row is a button. */
function LanguageRow({ text, ...node }: NodeAttributes & { text: string }) {
	// Created inside the function, so each row has its own reference. At file level, the three
	// toggles would share one `tick` node.
	const tick = ref(Node);
	// The `on` node repeats the ground and puts its mark at the same place as `off` (-212, 2), so
	// it covers the unpicked look without hiding it. The text comes last and stays above both
	// looks.
	return (
		<node {...ROW} {...node}>
			<Panel name="ground" {...ROW} />
			<Image name="off" path="Toggle/choice_off" x={-212} y={2} />
			<Button />
			<Toggle tick={tick} />
			<node ref={tick} name="on">
				<Image name="ground" path="Images/WorkerQuality/quality5" sliced {...ROW} />
				<Image name="choice" path="Toggle/choice_on" x={-212} y={2} />
			</node>
			<BodyLabel name="text" text={text} size={32} y={4} />
		</node>
	);
}

/**
 * Rows of height 92 stand 108 apart, which leaves gaps of 16. The names `cn`, `cn_old` and `en`
 * tell the rows apart.
 */
export default (
	<node name="WinLanguage">
		<WindowCommonAction />
		<CloseArea />
		<WindowFrame title="语言切换" close="" width={640} height={590} y={20}>
			<Panel name="plank" look="plank" width={440} height={60} y={190}>
				<Image name="globe" path="Icon/language" width={88} height={88} x={-204} y={4} />
				<TitleLabel name="now" bind text="当前语言：简体中文" size={27} x={16} y={4} />
			</Panel>
			<node name="tgl" bind y={-8}>
				<ToggleGroup />
				<LanguageRow name="cn" text="简体中文" y={108} />
				<LanguageRow name="cn_old" text="繁体中文" />
				<LanguageRow name="en" text="英文" y={-108} />
			</node>
			<TextLabel name="note" text="*切换语言将自动重启游戏！" size={23} color={0xd8432e} y={-210} />
		</WindowFrame>
	</node>
);
