/*
 * Lays out the window for `DemoNetManager`, which shares the root node with the components
 * `LaunchSetting` and `GameSetting`. The label over the dark panel is handed to it as its part
 * `Label_Message`; the text here is only a placeholder.
 */
import { TextLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { partsOf } from "@/Engine/Prefab/references";
import { DemoNetManager } from "@/Gallery/Demos/DemoNetManager";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { LaunchSetting } from "@/mains/Scripts/LaunchSetting";

const parts = partsOf(DemoNetManager);

export default (
	<node name="DemoNetManager">
		<LaunchSetting />
		<GameSetting />
		<DemoNetManager parts={parts} />
		<WindowFrame title="本地服务器" close="" height={860}>
			<TextLabel text="请求A写入的数据" size={28} y={330} />
			<Panel look="well" width={620} height={620} y={-30} />
			<TextLabel name="message" label={parts.Label_Message} size={26} align="left" y={-30} />
		</WindowFrame>
	</node>
);
