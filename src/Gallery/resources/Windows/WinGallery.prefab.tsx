/*
 * Builds a small window with a greeting and one button to confirm it.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { BodyLabel } from "@/Components/Pieces/labels";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";

/**
 * The CloseArea comes before the frame and so lies behind it, which keeps it from covering the
 * button.
 */
export default (
	<node name="WinGallery">
		<WindowCommonAction />
		<CloseArea />
		<WindowFrame title="提示" width={580} height={420} close="">
			<BodyLabel text="欢迎来到灯火镇！" size={32} y={40} />
			<ColourButton name="sure" bind text="确定" width={200} height={70} y={-110} />
		</WindowFrame>
	</node>
);
