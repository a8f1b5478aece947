import type { Button } from "@/Components/Button/Button";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import type { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { BFW } from "../../BFW";
import type { EventKey, Listener } from "../../Event/BFW_Event";
import { EnumMaskType, EnumWindowLayerType } from "../Define_UI";
import type { BFW_WindowBehavior } from "./BFW_WindowBehavior";
import type { WindowAction } from "./WindowAction";

/**
 * Base class of all windows. Each window class has only one instance. `mKey` is the name of the window's prefab.
 * Opening calls `OnOpen`, `OnAfterOpenAction` and `OnRegisterEvent`, in this order.
 * Closing calls `OnUnregisterEvent`, `OnBeforeCloseAction` and `OnClose`, in this order.
 */
export abstract class BFW_Window<B extends BFW_WindowBehavior = BFW_WindowBehavior> {
	// Subclasses set these four fields. The fields must not change after the window has been registered.
	protected mKey = "";
	protected mLayerType = EnumWindowLayerType.eFirstUI;
	protected mMaskType = EnumMaskType.eShare;
	protected mIsBlockInput = true;
	/** Functions registered with `runOnClose`. */
	private mListenerEnds: (() => void)[] = [];

	// These fields can be used from `OnLoad` until the window is released.
	Node!: Node;
	SelfMask!: Sprite;
	BlockInput!: InputBlocker;
	Behavior!: B;
	Action!: WindowAction;

	get Key(): string {
		return this.mKey;
	}

	get LayerType(): EnumWindowLayerType {
		return this.mLayerType;
	}

	get MaskType(): EnumMaskType {
		return this.mMaskType;
	}

	get IsBlockInput(): boolean {
		return this.mIsBlockInput;
	}

	// ---- for subclasses. Closing the window removes the listeners, except listeners added in `OnLoad`.

	protected onTap(button: Button, handler: () => void): void {
		button.on("touch-end", handler, this);
		this.runOnClose(() => button.off("touch-end", handler, this));
	}

	protected onEvent<Key extends EventKey>(key: Key, handler: Listener<Key>): void {
		BFW.EventMgr.On(key, handler, this);
		this.runOnClose(() => BFW.EventMgr.Off(key, handler, this));
	}

	/** Registers a function that runs when the window closes or opens again. Has no effect in `OnLoad`. */
	protected runOnClose(end: () => void): void {
		const isLoading = !this.Node.parent;
		if (!isLoading) this.mListenerEnds.push(end);
	}

	/** Closes the window. Waits until it is open, because a window that is still opening cannot be closed. */
	protected async close(): Promise<void> {
		while (this.Action.IsPlaying && !BFW.UIMgr.IsOpening(this.Key)) await engine.waits.nextFrame();
		await BFW.UIMgr.Close(this.Key);
	}

	// ---- for the window manager

	/** Calls the functions registered with `runOnClose`, for example to remove listeners. */
	EndListeners(): void {
		for (const end of this.mListenerEnds.splice(0)) end();
	}

	/** Called when the window manager starts. Not called for windows that register later. */
	OnInit(): void {}

	/**
	 * Called when the window is loaded, before `onLoad` of its components. The opening waits for the returned promise.
	 */
	OnLoad(): Promise<void> | void {}

	/** Called at every opening, before the open action. The window's node is already active. */
	OnOpen(_data: unknown): void {}

	/** Called after the open action. The window counts as open from now on. */
	OnAfterOpenAction(_data: unknown): void {}

	/** Called as the last step of an opening, even if the window was already open before. */
	OnRegisterEvent(): void {}

	/** Called in each frame between `OnOpen` and `OnClose`, even if another window hides this window. */
	OnUpdate(_dt: number): void {}

	OnLateUpdate(): void {}

	/** `OnCover` and `OnUncover` are never called: a window is not told when another window hides it. */
	OnCover(): void {}

	OnUncover(): void {}

	/** Called when the window begins to close. */
	OnUnregisterEvent(): void {}

	/** Called before the close action. `_data` comes from `Close`, or from `Open` if the whole layer is closed. */
	OnBeforeCloseAction(_data: unknown): void {}

	OnClose(_data: unknown, _isDispose: boolean): void {}

	/** Never called, because windows exist as long as the game runs. */
	OnDispose(): void {}
}
