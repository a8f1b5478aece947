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
 * The base of all windows: a screen or a dialog. Each class has one instance for the whole run, and a prefab by the name of its key.
 * The window manager calls the hooks: `OnLoad`; at every opening `OnOpen`, `OnAfterOpenAction` and `OnRegisterEvent`;
 * at every closing `OnUnregisterEvent`, `OnBeforeCloseAction` and `OnClose`.
 */
export abstract class BFW_Window<B extends BFW_WindowBehavior = BFW_WindowBehavior> {
	// The constructor sets these four; they count from the moment in which the window registers.
	protected mKey = "";
	protected mLayerType = EnumWindowLayerType.eFirstUI;
	protected mMaskType = EnumMaskType.eShare;
	protected mIsBlockInput = true;
	/** Each ends a listener of the present opening. */
	private mListenerEnds: (() => void)[] = [];

	// There from `OnLoad` on, until the window is released.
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

	// ---- for the window's own use. What it listens to ends when it closes or opens anew; what `OnLoad` listens to stays.

	protected onTap(button: Button, handler: () => void): void {
		button.on("touch-end", handler, this);
		this.endLater(() => button.off("touch-end", handler, this));
	}

	protected onEvent<Key extends EventKey>(key: Key, handler: Listener<Key>): void {
		BFW.EventMgr.On(key, handler, this);
		this.endLater(() => BFW.EventMgr.Off(key, handler, this));
	}

	/** For listeners of any other kind: `end` takes one off. */
	protected endLater(end: () => void): void {
		const isLoading = !this.Node.parent;
		if (!isLoading) this.mListenerEnds.push(end);
	}

	/** A button may be tapped while the window still swells up: it closes as soon as it can. */
	protected async close(): Promise<void> {
		while (this.Action.IsPlaying && !BFW.UIMgr.IsOpening(this.Key)) await engine.waits.nextFrame();
		await BFW.UIMgr.Close(this.Key);
	}

	// ---- for the window manager

	/** An opening or a closing begins. */
	EndListeners(): void {
		for (const end of this.mListenerEnds.splice(0)) end();
	}

	/** Only for windows that register before the window manager begins. */
	OnInit(): void {}

	/** After every instantiation of the prefab. Its components have not loaded yet. The first opening waits for the answer. */
	OnLoad(): Promise<void> | void {}

	/** The window is in its place and active. */
	OnOpen(_data: unknown): void {}

	/** The window counts as open. */
	OnAfterOpenAction(_data: unknown): void {}

	/** The last step of every opening, also when the window was open before. */
	OnRegisterEvent(): void {}

	/** From `OnOpen` to the end of the closing, also beneath other windows. */
	OnUpdate(_dt: number): void {}

	OnLateUpdate(): void {}

	/** Nobody calls these two: a window is not told when another one covers it. */
	OnCover(): void {}

	OnUncover(): void {}

	/** The first step of every closing. */
	OnUnregisterEvent(): void {}

	/** The data are those of the request to close; when a whole layer is closed, those of the opening. */
	OnBeforeCloseAction(_data: unknown): void {}

	OnClose(_data: unknown, _isDispose: boolean): void {}

	/** Nobody calls it: windows live as long as the game. */
	OnDispose(): void {}
}
