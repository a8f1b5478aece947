import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { MVVM } from "@/Core/MVVM/QKL_MVVM";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { C_Test } from "@/Logics/MVCS/Control/C_Test";
import { type Car, M_Test } from "@/Logics/MVCS/Model/M_Test";
import type { WinTestBehavior } from "../Behavior/WinTestBehavior";
import { WinTest_CarItem } from "../Item/WinTest_CarItem";
import { WinTest_CarItemBehavior } from "../ItemBehavior/WinTest_CarItemBehavior";

/** Example window for developers. Its rows follow a list in a model. */
@BFW.Decorator.RegisterWindow
export class WinTest extends BFW_Window<WinTestBehavior> {
	protected override mKey: string = EnumWindowType.eTest;
	private mCarItemPrefab: Prefab | null = null;
	private mM_Test!: M_Test;
	private mC_Test!: C_Test;
	/** List of cars. The window watches the list only while the window is open. */
	private mVMCar!: MVVM.VM<Car[]>;
	/** All rows that have been created. Rows without a car are hidden. */
	private readonly mCarList: WinTest_CarItem[] = [];

	override OnLoad(): void {
		this.mM_Test = Get(M_Test);
		this.mC_Test = Get(C_Test);
		this.mVMCar = this.mM_Test.Car.Copy();
		this.mVMCar.BeginBind().AddCallback(this.OnVMCarChange).EndBind(this);
	}

	override OnRegisterEvent(): void {
		const { Button_AddCar, Button_ReduceCar, Button_close } = this.Behavior;
		this.onTap(Button_AddCar, this.ClickEndAddCar);
		this.onTap(Button_ReduceCar, this.ClickEndReduceCar);
		this.onTap(Button_close, this.close);
		this.mVMCar.Active(true);
	}

	override OnUnregisterEvent(): void {
		this.mVMCar.Active(false);
	}

	ClickEndAddCar(): void {
		this.mC_Test.AddCar();
	}

	ClickEndReduceCar(): void {
		this.mC_Test.RemoveCar();
	}

	private async OnVMCarChange(cars: Car[]): Promise<void> {
		const prefab = await this.LoadAsset();
		while (prefab && this.mCarList.length < cars.length) this.mCarList.push(this.newRow(prefab));
		for (const [index, row] of this.mCarList.entries()) {
			const car = cars[index];
			row.Node.active = car !== undefined;
			if (car) row.Show(car);
		}
	}

	/** Loads the prefab of the rows. Returns null if the loading fails. The next call then tries again. */
	private async LoadAsset(): Promise<Prefab | null> {
		this.mCarItemPrefab ??= await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset("WindowItems/WinTest_CarItem", Prefab);
		return this.mCarItemPrefab;
	}

	private newRow(prefab: Prefab): WinTest_CarItem {
		const behavior = prefab.instantiate().getComponent(WinTest_CarItemBehavior) as WinTest_CarItemBehavior;
		behavior.node.setParent(this.Behavior.Node_Container);
		behavior.node.setPosition(0, 0);
		return behavior.Bind(WinTest_CarItem);
	}
}
