import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { ABS_RedPointControl } from "@/Logics/Managers/RedPointManager/Component/ABS_RedPointControl";

/**
 * Test component for developers. While `IsOpen` is true, the red points on its node and its child nodes do not change.
 * Their counters are logged instead.
 */
export class TestCustomRedPointComponent extends ABS_RedPointControl {
	@stored IsOpen = true;

	override Update(key: string, value: number): void {
		engine.platform.console.error(`${key}-----${value}`);
	}
}
