import type { TBuildingItemRow, TItemRow, TMonsterRow } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import { ABS_Floating } from "@/Logics/Managers/FloatingManager/ABS_Floating";

const BREAK = "<br/>";
const LETTERS_PER_LINE = 14;

/**
 * Floating panel with the description of an item, a store's goods or a monster. Also shows the price, if there is one.
 */
export class Floating_propInfo extends ABS_Floating<TItemRow | TBuildingItemRow | TMonsterRow> {
	@stored lblName!: Label;
	@stored richContent!: RichText;
	@stored nodeCost!: Node;
	@stored lblCost!: Label;
	@stored icon!: Sprite;

	override OnShowBeforeAction(row: TItemRow | TBuildingItemRow | TMonsterRow): void {
		const price = "price" in row ? row.price : 0;
		this.lblName.text = row.name;
		this.richContent.text = row.desc.split(BREAK).map(breakInTwo).join(BREAK);
		this.nodeCost.active = price > 0;
		if (price > 0) this.lblCost.text = String(price);
	}
}

/**
 * Breaks a long text into two lines at a punctuation mark. Otherwise the second line could contain only one letter.
 * Returns the text unchanged if there is no suitable place.
 */
function breakInTwo(text: string): string {
	if (text.length <= LETTERS_PER_LINE || text.includes("<")) return text;

	const pauses = [...text.matchAll(/[，。：；！？](?=.)/g)].map(({ index }) => index + 1);
	const longerHalf = (pause: number) => Math.max(pause, text.length - pause);
	const [best] = pauses.sort((a, b) => longerHalf(a) - longerHalf(b));
	return best && longerHalf(best) <= LETTERS_PER_LINE ? text.slice(0, best) + BREAK + text.slice(best) : text;
}
