import type { BFW_WindowRecord } from "../Window/BFW_WindowRecord";
import { BFW_ABS_WindowLayer } from "./BFW_ABS_WindowLayer";

/** Its windows are open side by side. The shared mask is there while one of them needs it. */
export class WindowLayer_Coexistence extends BFW_ABS_WindowLayer {
	private mMaskCount = 0;

	OpenWindow(record: BFW_WindowRecord): Promise<boolean> {
		this.CheckLayerMaskEnableState(record, true);
		return this.DoOpenWindow(record, true);
	}

	protected Leave(record: BFW_WindowRecord): void {
		this.CheckLayerMaskEnableState(record, false);
	}

	private CheckLayerMaskEnableState(record: BFW_WindowRecord, isOpen: boolean): void {
		if (!record.HasShareMask) return;

		this.mMaskCount += isOpen ? 1 : -1;
		this.LayerMask.enabled = this.mMaskCount > 0;
	}
}
