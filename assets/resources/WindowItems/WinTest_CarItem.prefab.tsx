/*
 * Shows one list row with two labels, `Id` and `Name`, both marked with `bind`.
 */
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";

export default (
	<Panel name="WinTest_CarItem" width={600} height={88}>
		<BodyLabel name="Id" bind size={32} x={-240} />
		<BodyLabel name="Name" bind size={28} x={-170} anchorX={0} />
	</Panel>
);
