import { Widget } from "@/Engine/Layout/Widget";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import type { Node } from "@/Engine/Scene/Node";
import type { EnumWindowLayerType } from "../Define_UI";
import type { BFW_WindowRecord } from "../Window/BFW_WindowRecord";

/** Base class of the window layers. Opens and closes the windows of one layer. */
export abstract class BFW_ABS_WindowLayer {
	// The window manager sets these two fields.
	LayerNode!: Node;
	LayerMask!: Sprite;
	/** Windows that are opening, open or closing, by their key. */
	protected readonly WindowDic = new Map<string, BFW_WindowRecord>();

	constructor(private readonly mLayerType: EnumWindowLayerType) {}

	get LayerType(): EnumWindowLayerType {
		return this.mLayerType;
	}

	/** True if a window of this layer has a mask, even while that window is still opening or closing. */
	get IsDarkening(): boolean {
		return [...this.WindowDic.values()].some((record) => record.HasShareMask || record.IsSelfMask);
	}

	/** Opens the window. Returns false if the layer was closed before the window was open. */
	abstract OpenWindow(record: BFW_WindowRecord): Promise<boolean>;

	/** Updates the layer after this window has left it. */
	protected abstract Leave(record: BFW_WindowRecord): void;

	/** Removes the window from this layer without closing it. Called before the window is opened again. */
	RemoveWindow(record: BFW_WindowRecord): void {
		if (this.WindowDic.delete(record.window.Key)) this.Leave(record);
	}

	/** Closes the window. Returns false if the layer was closed before the close action had ended. */
	async CloseWindow(record: BFW_WindowRecord, isPlay = true): Promise<boolean> {
		const isClosed = await this.DoCloseWindow(record, isPlay);
		if (isClosed) this.Leave(record);
		return isClosed;
	}

	/** Closes all windows immediately, except windows with a key in `spared`. Returns the keys of the closed windows. */
	CloseLayerWindow(spared: readonly string[]): string[] {
		const closed: string[] = [];
		for (const [key, record] of this.WindowDic) {
			if (spared.includes(key)) continue;

			this.DoCloseWindow(record, false);
			this.Leave(record);
			closed.push(key);
		}
		return closed;
	}

	UpdateWindow(dt: number): void {
		for (const record of this.WindowDic.values()) record.Call("OnUpdate", dt);
	}

	LateUpdateWindow(): void {
		for (const record of this.WindowDic.values()) record.Call("OnLateUpdate");
	}

	protected async DoOpenWindow(record: BFW_WindowRecord, isPlay: boolean): Promise<boolean> {
		const isCurrent = record.BeginSequence();
		this.WindowDic.set(record.window.Key, record);
		this.show(record);
		record.Call("OnOpen", record.Data);
		if (isPlay && record.IsPlayAnimation && isCurrent()) await record.Play("PlayOpenAction");
		if (!isCurrent()) return false;

		record.isOpened = true;
		record.isOpening = true;
		record.isShowing = !record.isCovered;
		record.window.Action.IsPlaying = false;
		record.Call("OnAfterOpenAction", record.Data);
		if (isCurrent()) record.Call("OnRegisterEvent");
		return isCurrent();
	}

	/** Closes the window. If no close action is played, the window is closed before this function returns. */
	protected async DoCloseWindow(record: BFW_WindowRecord, isPlay: boolean): Promise<boolean> {
		const isCurrent = record.BeginSequence();
		// If the close action is already running, the two functions below were called before it began.
		if (!record.isClosing) {
			record.isClosing = true;
			record.Call("OnUnregisterEvent");
			record.Call("OnBeforeCloseAction", record.Data);
		}
		if (isPlay && record.IsPlayAnimation && isCurrent()) await record.Play("PlayCloseAction");
		if (!isCurrent()) return false;

		record.isClosing = false;
		record.isOpening = false;
		record.isShowing = false;
		record.window.Action.IsPlaying = false;
		this.WindowDic.delete(record.window.Key);
		record.Call("OnClose", record.Data, false);
		this.hide(record);
		return true;
	}

	private show(record: BFW_WindowRecord): void {
		const { Node, BlockInput, SelfMask } = record.window;
		record.isCovered = false;
		record.SetOpacity(record.alpha);
		Node.setParent(this.LayerNode);
		Node.moveToLast();
		BlockInput.enabled = record.IsBlockInput;
		SelfMask.enabled = record.IsSelfMask;
		Node.active = true;
		Node.getComponent(Widget)?.alignNow();
	}

	private hide(record: BFW_WindowRecord): void {
		const { Node, BlockInput } = record.window;
		Node.active = false;
		BlockInput.enabled = false;
		Node.index = 0;
		record.SetOpacity(record.alpha);
	}
}
