/*
 * Puts an `ItemValueComponent` inside the label of a `CountPill`, linking both through one label
 * reference.
 */
import { CountPill, type CountPillAttributes } from "@/Components/Pieces/CountPill";
import type { LabelAttributes } from "@/Components/Pieces/labels";
import { ref } from "@/Engine/Prefab/references";
import { Label } from "@/Engine/Text/Label";
import { ItemValueComponent } from "@/Logics/Components/ItemValueComponent";

interface ItemPillAttributes extends CountPillAttributes {
	item: number;
	/**
	 * Look of the number. `label` and `children` are left out because the pill sets them itself,
	 * after this spread.
	 */
	count?: Omit<LabelAttributes, "label" | "children">;
}

/** Shows how many of an item the player has. */
export function ItemPill({ item, count, ...pill }: ItemPillAttributes) {
	const label = ref(Label);
	const value = <ItemValueComponent key={item} label={label} isAnim />;
	return <CountPill {...pill} count={{ ...count, label, children: value }} />;
}
