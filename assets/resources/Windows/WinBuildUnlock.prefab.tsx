/*
 * Lays out the window in which the player confirms a new building. The upper part shows the
 * building on a ground picture, the lower part shows its description, cost and building time, and
 * a green button confirms. Labels such as title, lb_desc and lb_cost have no text here and need it
 * from other code.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { INK } from "@/Components/Pieces/colours";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Layout } from "@/Engine/Layout/Layout";
import { NumberColor } from "@/Logics/Components/NumberColor";

/**
 * Each entry serves twice, as the name of a state and as the file name of its picture. Because
 * arr_frame is mapped from this list, both arrays keep the same order: plg1 gets
 * Images/Map/Meadow/plg1.
 */
const MEADOWS = ["normal", "plg1", "xwt1", "lys1", "zqt1"];

/**
 * The terms panel reaches from y -223 to 27 and the button from -318 to -234, which leaves 11
 * units between them. A taller panel needs a lower button.
 */
export default (
	<node name="WinBuildUnlock">
		<WindowCommonAction />
		<CloseArea name="btn_close" />
		<WindowFrame title="建筑解锁" close="" width={680} height={740}>
			<Image name="nd_bg" bind path="Images/Map/Meadow/normal" y={166}>
				<StateSpriteFrame
					arr_name={MEADOWS}
					arr_frame={MEADOWS.map((state) => picture(`Images/Map/Meadow/${state}`))}
				/>
				<Image name="sp_build" bind width={380} height={400} scale={0.72} y={20} />
				<Panel name="frame" look="picture_frame" width={624} height={254} />
			</Image>
			<Panel name="terms" width={620} height={250} y={-98}>
				<BodyLabel name="title" bind size={40} y={84} />
				<TextLabel name="lb_desc" bind size={24} width={560} fit="wrap" y={36} />
				<node name="cost" y={-34}>
					<Layout resizes spacingX={8} />
					<Image name="sp_money" bind path="Icon/coin" width={48} height={48} />
					<BodyLabel name="lb_cost" bind size={34}>
						<NumberColor color1={INK} color_red={0xff3f68} />
					</BodyLabel>
				</node>
				<node name="nd_build_time" bind y={-86}>
					<Layout resizes spacingX={4} />
					<BodyLabel name="lb_time_desc" bind text="建造时间：" size={26} />
					<BodyLabel name="lb_time" bind size={26} />
				</node>
			</Panel>
			<ColourButton
				name="btn_sure"
				bind
				colour="green"
				text={{ text: "建造", size: 34 }}
				width={260}
				height={84}
				y={-276}
			/>
		</WindowFrame>
	</node>
);
