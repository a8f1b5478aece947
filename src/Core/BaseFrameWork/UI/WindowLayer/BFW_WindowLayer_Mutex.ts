import type { BFW_WindowRecord } from "../Window/BFW_WindowRecord";
import { BFW_ABS_WindowLayer } from "./BFW_ABS_WindowLayer";

/** Layer that shows only its top window. The other windows stay active, but are fully transparent. */
export class WindowLayer_Mutex extends BFW_ABS_WindowLayer {
	/** Windows of the layer that are opening or open. The top window is the last. */
	private mWindowStack: BFW_WindowRecord[] = [];

	OpenWindow(record: BFW_WindowRecord): Promise<boolean> {
		if (record !== this.mCurWindow) {
			this.HideWindow(this.mCurWindow);
			this.mWindowStack.push(record);
		}
		this.CheckLayerMaskEnableState();
		return this.DoOpenWindow(record, true);
	}

	/** Closes the window. Only the top window plays its close action. */
	override CloseWindow(record: BFW_WindowRecord): Promise<boolean> {
		const isTop = record === this.mCurWindow;
		this.removeFromStack(record);
		return super.CloseWindow(record, isTop);
	}

	protected Leave(record: BFW_WindowRecord): void {
		this.removeFromStack(record);
		this.CheckLayerMaskEnableState();
		this.ShowWindow(this.mCurWindow);
	}

	private get mCurWindow(): BFW_WindowRecord | undefined {
		return this.mWindowStack.at(-1);
	}

	private removeFromStack(record: BFW_WindowRecord): void {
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

	/** Makes a covered window visible again. Does nothing for other windows, because they may still be fading in. */
	private ShowWindow(record: BFW_WindowRecord | undefined): void {
		if (!record?.isCovered) return;

		record.isCovered = false;
		record.isShowing = record.isOpening;
		record.SetOpacity(255);
	}
}
