/*
 * Lays out one button for each kind of toast, on the same node as the ToastBoard.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { ToastBoard } from "@/Gallery/Components/ToastBoard";

/**
 * The key becomes the button's name and the value its text. The order here is the order in the
 * grid.
 */
const TOASTS = { message: "提示", rewards: "奖励", cost: "花费", task: "任务", chest: "宝箱" };

export default (
	<node name="Toasts" width={560} height={140} y={-420}>
		<ToastBoard />
		<Layout kind={LayoutKind.grid} columns={3} spacingX={20} spacingY={14} />
		{Object.entries(TOASTS).map(([name, text]) => (
			<ColourButton name={name} text={text} />
		))}
	</node>
);
