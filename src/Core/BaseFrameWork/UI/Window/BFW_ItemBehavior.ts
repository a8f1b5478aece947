import { ViewBinding } from "@/Engine/Prefab/ViewBinding";

/**
 * Base class of the generated classes that hold the bound nodes and components of a prefab. Windows use
 * `BFW_WindowBehavior` instead.
 */
export abstract class BFW_ItemBehavior extends ViewBinding {
	private mControl: unknown;

	/** Returns the item's control. The first call creates the control. */
	Bind<T>(control: new (behavior: this) => T): T {
		this.mControl ??= new control(this);
		return this.mControl as T;
	}
}
