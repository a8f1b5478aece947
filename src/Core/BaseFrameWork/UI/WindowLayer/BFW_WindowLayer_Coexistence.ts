import type { BFW_WindowRecord } from "../Window/BFW_WindowRecord";
import { BFW_ABS_WindowLayer } from "./BFW_ABS_WindowLayer";

/** Layer that can show several windows at the same time. The layer's mask is on while a window needs it. */
export class WindowLayer_Coexistence extends BFW_ABS_WindowLayer {
	OpenWindow(record: BFW_WindowRecord): Promise<boolean> {
		const opening = this.DoOpenWindow(record, true);
		this.CheckLayerMaskEnableState();
		return opening;
	}

	protected Leave(): void {
		this.CheckLayerMaskEnableState();
	}

	private CheckLayerMaskEnableState(): void {
		this.LayerMask.enabled = [...this.WindowDic.values()].some((record) => record.HasShareMask);
	}
}
