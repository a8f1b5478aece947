import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Item } from "@/Logics/Commons/Item";
import type { WinRewardPreviewBehavior } from "../Behavior/WinRewardPreviewBehavior";
import { RewardItem } from "../Item/RewardItem";

/** Height of the window's frame without the rewards, in design units. */
const FRAME_HEIGHT = 240;

/** Window that shows the contents of a chest or a gift before the player gets them. */
@BFW.Decorator.RegisterWindow
export class WinRewardPreview extends BFW_Window<WinRewardPreviewBehavior> {
	protected override mKey: string = EnumWindowType.eRewardPreview;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;

	override OnOpen(items: readonly Item[]): void {
		const { Node_RewardList: parent, Node_RewardItem, Button_Close } = this.Behavior;
		for (const { id, tableInfo } of items) {
			if (!tableInfo) engine.platform.console.error("道具不存在id:", id);
		}
		const known = items.filter(({ tableInfo }) => tableInfo);
		const template = Node_RewardItem.getComponent(RewardItem) as RewardItem;
		showRows({ template, parent, name: "RewardItem" }, known, (row, item) => row.UpdateItem(item));
		this.centre(known.length);
		this.onTap(Button_Close, this.close);
	}

	/** Centres the rewards in rows of up to three. Four rewards stand in two rows of two. */
	private centre(count: number): void {
		const { Node_frame, Node_RewardList, Node_RewardItem, Layout_RewardList: layout } = this.Behavior;
		layout.columns = count === 4 ? 2 : Math.max(1, Math.min(count, 3));
		const rows = Math.ceil(count / layout.columns);
		Node_RewardList.width = layout.columns * (Node_RewardItem.width + layout.spacingX) - layout.spacingX;
		Node_RewardList.height = rows * (Node_RewardItem.height + layout.spacingY) - layout.spacingY;
		Node_frame.height = Node_RewardList.height + FRAME_HEIGHT;
	}
}
