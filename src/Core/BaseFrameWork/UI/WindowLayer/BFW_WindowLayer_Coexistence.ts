import type { BFW_WindowRecord } from "../Window/BFW_WindowRecord";
import { BFW_ABS_WindowLayer } from "./BFW_ABS_WindowLayer";

/** Its windows are open side by side. The shared mask is there while one of them needs it. */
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
