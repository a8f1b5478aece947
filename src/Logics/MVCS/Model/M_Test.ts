import { M } from "@/Core/MVVM/MVCS/MVCS";
import { MVVM } from "@/Core/MVVM/QKL_MVVM";

export interface Car {
	name: string;
	id: number;
}

/** Example model for developers, with a list that windows can listen to. */
export class M_Test extends M {
	readonly Car = new MVVM.VM<Car[]>([]);

	override async OnInitData(): Promise<void> {
		this.Car.Value.push({ name: "测试车1", id: 0 }, { name: "测试车2", id: 1 });
	}
}
