/*
 * Passes three prefab names with the same fields through `bindingFile`, then checks the output
 * folder of each and the class text of the item.
 */
import { expect, test } from "vitest";
import { bindingFile } from "./bindingFile";

test("each binding is written to the folder of its bundle and kind", () => {
	// The second name has no `Windows` folder after its bundle, so it becomes an item; `files[1]`
	// below depends on this order.
	const prefabs = ["main_resources/Windows/WinLaunch", "resources/WindowItems/shop/Row", "resources/Windows/WinShop"];
	const fields = [
		{ field: "Node_time", type: "Node" },
		{ field: "Label_time", type: "Label" },
	];
	const files = prefabs.map((name) => bindingFile({ name, fields }, (type) => `@/${type}`));
	expect(files.map(({ path }) => path)).toEqual([
		"src/mains/Scripts/WinLaunchBehavior.ts",
		"src/Logics/Windows/ItemBehavior/RowBehavior.ts",
		"src/Logics/Windows/Behavior/WinShopBehavior.ts",
	]);
	expect(files[1].text).toContain(`
@binds("resources/WindowItems/shop/Row")
export class RowBehavior extends BFW_ItemBehavior {
	Node_time!: Node;
	Label_time!: Label;
}
`);
});
