/*
 * Offers two choices, details and discarding, in a panel whose buttons go to
 * `Floating_Item_Info_Discarded`.
 */
import { Image } from "@/Components/Pieces/Image";
import { MenuChoice } from "@/Components/Pieces/MenuChoice";
import { partsOf } from "@/Engine/Prefab/references";
import { Floating_Item_Info_Discarded } from "@/Logics/Windows/Floating/Floating_Item_Info_Discarded";

/**
 * The root has its anchor at the bottom, so the menu grows upwards from its position. The panel is
 * centred at 128 and 148 high, so it reaches from 54 to 202, the full height of the root.
 */
const menu = partsOf(Floating_Item_Info_Discarded);

/** Menu above spoils in the market. */
export default (
	<node name="Floating_Item_Info_Discarded" width={244} height={202} anchorY={0}>
		<Floating_Item_Info_Discarded parts={menu} />
		<Image name="panel" path="Tip/panel" sliced width={244} height={148} y={128}>
			<Image name="tail" path="Tip/panel_tail" y={-76} />
			<MenuChoice name="Detail" button={menu.Button_Detail} text="详情" x={-54}>
				<Image name="icon" path="Icon/detail" width={54} height={54} y={22} />
			</MenuChoice>
			<MenuChoice name="Delete" button={menu.Button_Delete} text="丢弃" x={54}>
				<Image name="icon" path="Icon/delete" width={54} height={54} y={22} />
			</MenuChoice>
		</Image>
	</node>
);
