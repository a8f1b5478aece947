import type { TBuildingItemRow, TItemRow, TMonsterRow } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import { ABS_Floating } from "@/Logics/Managers/FloatingManager/ABS_Floating";

/** What an item, a store's goods or a monster is good for. */
export class Floating_propInfo extends ABS_Floating<TItemRow | TBuildingItemRow | TMonsterRow> {
	@stored lblName!: Label;
	@stored richContent!: RichText;
	@stored nodeCost!: Node;
	@stored lblCost!: Label;
	@stored icon!: Sprite;

	override OnShowBeforeAction(row: TItemRow | TBuildingItemRow | TMonsterRow): void {
		const price = "price" in row ? row.price : 0;
		this.lblName.text = row.name;
		this.richContent.text = row.desc;
		this.nodeCost.active = price > 0;
		if (price > 0) this.lblCost.text = String(price);
	}
}
