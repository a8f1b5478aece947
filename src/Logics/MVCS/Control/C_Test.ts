/*
 * Logs the model's list during initialisation, and adds or removes entries at its end.
 */
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { engine } from "@/Engine/Running";
import { M_Test } from "@/Logics/MVCS/Model/M_Test";

/** Example control for developers, which changes the list of `M_Test`. */
export class C_Test extends C {
	private mM_Test!: M_Test;

	override OnObtainMVCS(): void {
		this.mM_Test = Get(M_Test);
	}

	override async OnInitData(): Promise<void> {
		engine.platform.console.log(this.cars);
	}

	AddCar(): void {
		// With three cars the new id is 3. `RemoveCar` drops the last entry, so a removed id can
		// be given out again.
		const id = this.cars.length;
		this.cars.push({ name: `测试添加车${id}`, id });
	}

	RemoveCar(): void {
		this.cars.pop();
	}

	private get cars() {
		return this.mM_Test.Car.Value;
	}
}
