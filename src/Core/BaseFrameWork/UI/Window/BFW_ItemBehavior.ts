import { ViewBinding } from "@/Engine/Prefab/ViewBinding";

/** Base class of the generated classes that hold the bound nodes and components of a prefab that is not a window. */
export abstract class BFW_ItemBehavior extends ViewBinding {
	private mControl: unknown;

	/** Returns the control of the item. The first call creates the control, later calls return the same one. */
	Bind<T>(control: new (behavior: this) => T): T {
		this.mControl ??= new control(this);
		return this.mControl as T;
	}
}
