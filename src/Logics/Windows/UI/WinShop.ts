import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import type { Component, ComponentClass } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { M_Shop } from "@/Logics/MVCS/Model/M_Shop";
import type { ShopChestInfo } from "@/Logics/MVCS/Model/ShopChestInfo";
import type { WinShopBehavior } from "../Behavior/WinShopBehavior";
import { ShopChestItem } from "../Item/shop/ShopChestItem";
import { ShopRechargeItem } from "../Item/shop/ShopRechargeItem";

/** Window of the shop. Offers a free chest, chests for diamonds, and chests for ads. */
@BFW.Decorator.RegisterWindow
export class WinShop extends BFW_Window<WinShopBehavior> {
	protected override mKey: string = EnumWindowType.eShop;
	private mM_Shop!: M_Shop;
	/** Template from which the chests are copied. */
	private prefab_chest!: ShopChestItem;
	/** Template from which the offers of diamonds are copied. Null if the shop has no such offers. */
	private prefab_recharge: ShopRechargeItem | null = null;

	override async OnLoad(): Promise<void> {
		this.mM_Shop = Get(M_Shop);
		this.prefab_chest = await loadRow(EnumPrefabUrl.eShopChestItemPerfab, ShopChestItem);
		if (this.mM_Shop.GetRechargeList().length === 0) return;
		this.prefab_recharge = await loadRow(EnumPrefabUrl.eShopRechargeItemPerfab, ShopRechargeItem);
	}

	/** Shows the chests. Waits one frame before the second list, so that the window opens smoothly. */
	override async OnOpen(): Promise<void> {
		const { Node_top, Node_diamondlist, Node_center, Node_centerlist, Node_free, Node_freelist } = this.Behavior;
		const tiers = this.mM_Shop.GetRechargeList();
		Node_top.active = tiers.length > 0;
		if (this.prefab_recharge) {
			const list = { template: this.prefab_recharge, parent: Node_diamondlist, name: "tier" };
			showRows(list, tiers, (row, tier) => row.Show(tier));
		}
		this.showChests(Node_center, Node_centerlist, this.mM_Shop.GetCenterLsit());
		await engine.waits.nextFrame();
		this.showChests(Node_free, Node_freelist, this.mM_Shop.adChests);
	}

	private showChests(section: Node, parent: Node, chests: readonly ShopChestInfo[]): void {
		section.active = chests.length > 0;
		showRows({ template: this.prefab_chest, parent, name: "chest" }, chests, (row, chest, index) => {
			row.Show(chest, index);
		});
	}
}

/**
 * Loads the template of a row. Rejects if this fails. The window then stays closed, and its next opening tries again.
 */
async function loadRow<Row extends Component>(url: EnumPrefabUrl, type: ComponentClass<Row>): Promise<Row> {
	const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(url, Prefab);
	const row = prefab?.instantiate().getComponent(type);
	if (!row) throw new Error(`"${url}" is missing`);
	return row;
}
