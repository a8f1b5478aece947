import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { ABS_RedPointControl } from "@/Logics/Managers/RedPointManager/Component/ABS_RedPointControl";

/** For developers: the badges on its node and below tell the console what they would show, and stay as they are. */
export class TestCustomRedPointComponent extends ABS_RedPointControl {
	@stored IsOpen = true;

	override Update(key: string, value: number): void {
		engine.platform.console.error(`${key}-----${value}`);
	}
}
