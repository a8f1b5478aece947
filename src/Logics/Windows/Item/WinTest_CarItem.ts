/*
 * Binds one car to the labels of a view component and opens a floating window for that car when
 * the row is tapped.
 */
import type { Node } from "@/Engine/Scene/Node";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { Managers } from "@/Logics/Managers/Managers";
import type { Car } from "@/Logics/MVCS/Model/M_Test";
import type { WinTest_CarItemBehavior } from "../ItemBehavior/WinTest_CarItemBehavior";

/** Row for one car in the sample window. */
export class WinTest_CarItem {
	private mCarId = 0;

	constructor(private readonly mBehavior: WinTest_CarItemBehavior) {
		// `mBehavior` is a parameter property and is assigned before the constructor's body runs,
		// so the `Node` getter already works here.
		this.Node.on("touch-end", this.ShowFloatingItem, this);
	}

	get Node(): Node {
		return this.mBehavior.node;
	}

	Show({ id, name }: Car): void {
		this.mBehavior.Label_Id.text = String(id);
		this.mBehavior.Label_Name.text = name;
		this.mCarId = id;
	}

	ShowFloatingItem(): void {
		Managers.FloatingMgr.Show(EnumPrefabUrl.eFloatingTest, this.mCarId);
	}
}
