import { Widget } from "@/Engine/Layout/Widget";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import type { Node } from "@/Engine/Scene/Node";
import type { EnumWindowLayerType } from "../Define_UI";
import type { BFW_WindowRecord } from "../Window/BFW_WindowRecord";

/** The windows that are open on one level of the screen, and the steps of every opening and closing. */
export abstract class BFW_ABS_WindowLayer {
	// Set by the window manager.
	LayerNode!: Node;
	LayerMask!: Sprite;
	/** From the first step of an opening to the last of the closing, in the order in which they came. */
	protected readonly WindowDic = new Map<string, BFW_WindowRecord>();

	constructor(private readonly mLayerType: EnumWindowLayerType) {}

	get LayerType(): EnumWindowLayerType {
		return this.mLayerType;
	}

	/** One of its windows darkens what lies beneath, be it still opening or closing. */
	get IsDarkening(): boolean {
		return [...this.WindowDic.values()].some((record) => record.HasShareMask || record.IsSelfMask);
	}

	/** False when the layer was closed before the window was open. */
	abstract OpenWindow(record: BFW_WindowRecord): Promise<boolean>;

	/** The window has closed or is about to be opened anew: what depends on it follows. */
	protected abstract Leave(record: BFW_WindowRecord): void;

	/** Forgets a window that is about to be opened again, here or elsewhere. */
	RemoveWindow(record: BFW_WindowRecord): void {
		if (this.WindowDic.delete(record.window.Key)) this.Leave(record);
	}

	/** False when the layer was closed before the close action had ended. */
	async CloseWindow(record: BFW_WindowRecord, isPlay = true): Promise<boolean> {
		const isClosed = await this.DoCloseWindow(record, isPlay);
		if (isClosed) this.Leave(record);
		return isClosed;
	}

	/** Closes all but the spared windows within the call, those that are opening or closing too, and gives their keys. */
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
		const goesOn = record.BeginSequence();
		this.WindowDic.set(record.window.Key, record);
		this.show(record);
		record.Call("OnOpen", record.Data);
		if (isPlay && record.IsPlayAnimation && goesOn()) await record.Play("PlayOpenAction");
		if (!goesOn()) return false;

		record.isOpened = true;
		record.isOpening = true;
		record.isShowing = !record.isCovered;
		record.window.Action.IsPlaying = false;
		record.Call("OnAfterOpenAction", record.Data);
		if (goesOn()) record.Call("OnRegisterEvent");
		return goesOn();
	}

	/** Without the action the whole closing happens within the call. */
	protected async DoCloseWindow(record: BFW_WindowRecord, isPlay: boolean): Promise<boolean> {
		const goesOn = record.BeginSequence();
		// The layer may close a window whose close action is still running.
		if (!record.isClosing) {
			record.isClosing = true;
			record.Call("OnUnregisterEvent");
			record.Call("OnBeforeCloseAction", record.Data);
		}
		if (isPlay && record.IsPlayAnimation && goesOn()) await record.Play("PlayCloseAction");
		if (!goesOn()) return false;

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
