import type { BFW_WindowRecord } from "../Window/BFW_WindowRecord";
import { BFW_ABS_WindowLayer } from "./BFW_ABS_WindowLayer";

/** A stack of windows of which only the top one is seen. The others stay active, but clear as glass; the mask follows the top. */
export class WindowLayer_Mutex extends BFW_ABS_WindowLayer {
	/** The lowest first. */
	private mWindowStack: BFW_WindowRecord[] = [];

	OpenWindow(record: BFW_WindowRecord): Promise<boolean> {
		if (record !== this.mCurWindow) {
			this.HideWindow(this.mCurWindow);
			this.mWindowStack.push(record);
		}
		this.CheckLayerMaskEnableState();
		return this.DoOpenWindow(record, true);
	}

	/** It leaves the stack at once; the window beneath appears when the close action has ended. A covered window has none. */
	override CloseWindow(record: BFW_WindowRecord): Promise<boolean> {
		const isTop = record === this.mCurWindow;
		this.take(record);
		return super.CloseWindow(record, isTop);
	}

	protected Leave(record: BFW_WindowRecord): void {
		this.take(record);
		this.CheckLayerMaskEnableState();
		this.ShowWindow(this.mCurWindow);
	}

	private get mCurWindow(): BFW_WindowRecord | undefined {
		return this.mWindowStack.at(-1);
	}

	private take(record: BFW_WindowRecord): void {
		this.mWindowStack = this.mWindowStack.filter((other) => other !== record);
	}

	private CheckLayerMaskEnableState(): void {
		this.LayerMask.enabled = this.mCurWindow?.HasShareMask ?? false;
	}

	private HideWindow(record: BFW_WindowRecord | undefined): void {
		if (!record) return;

		record.isCovered = true;
		record.isShowing = false;
		record.SetOpacity(0);
	}

	/** Leaves alone what was never covered: it may be fading in. */
	private ShowWindow(record: BFW_WindowRecord | undefined): void {
		if (!record?.isCovered) return;

		record.isCovered = false;
		record.isShowing = record.isOpening;
		record.SetOpacity(255);
	}
}
