import { ViewBinding } from "@/Engine/Prefab/ViewBinding";

/** The base of the generated classes that hold the bound nodes and components of a row, a cell or a card. */
export abstract class BFW_ItemBehavior extends ViewBinding {
	private mControl: unknown;

	/** The item's control: made at the first call, the same one afterwards. */
	Bind<T>(control: new (behavior: this) => T): T {
		this.mControl ??= new control(this);
		return this.mControl as T;
	}
}
