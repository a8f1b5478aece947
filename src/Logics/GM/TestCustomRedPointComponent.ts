import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { ABS_RedPointControl } from "@/Logics/Managers/RedPointManager/Component/ABS_RedPointControl";

/** Logs the counters of the red points on its node and child nodes instead of showing them. Only used in tests. */
export class TestCustomRedPointComponent extends ABS_RedPointControl {
	@stored IsOpen = true;

	override Update(key: string, value: number): void {
		engine.platform.console.error(`${key}-----${value}`);
	}
}
