import { logFailure } from "@/Engine/Log";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_Load } from "../Load/BFW_Load";
import { EnumWindowLayerType, EnumWindowRelationType } from "./Define_UI";
import type { BFW_Window } from "./Window/BFW_Window";
import { BFW_WindowRecord } from "./Window/BFW_WindowRecord";
import { attachInstance, destroyInstance } from "./Window/instance";
import { WindowEvent, type WindowHandler } from "./WindowEvent";
import type { BFW_ABS_WindowLayer } from "./WindowLayer/BFW_ABS_WindowLayer";
import { WindowLayer_Coexistence } from "./WindowLayer/BFW_WindowLayer_Coexistence";
import { WindowLayer_Mutex } from "./WindowLayer/BFW_WindowLayer_Mutex";
import { WindowNodes } from "./WindowNodes";
import type { BehaviorOf, DataOf, OpenArguments, WindowOf } from "./Windows";

export * from "./Define_UI";

/** Window manager: opens and closes the game's windows, each in its layer. */
export class BFW_UI extends WindowNodes {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.UIConfig)
	static Debug: BFW_Debug;

	/** Registered windows by their key. Static, because windows register before the window manager exists. */
	private static readonly sWindowDic = new Map<string, BFW_WindowRecord>();
	private static readonly sWindowLayerDic = new Map<EnumWindowLayerType, BFW_ABS_WindowLayer>();

	private mUIRoot!: Node;
	private readonly mLoader = new BFW_Load();
	private readonly mBeforeOpen = new WindowEvent();
	private readonly mAfterOpen = new WindowEvent();
	private readonly mBeforeClose = new WindowEvent();
	private readonly mAfterClose = new WindowEvent();
	/** Keys of the windows that are opening or closing now. */
	private readonly mOperationWinKeySet = new Set<string>();
	private readonly mOperationLayerKeySet = new Set<EnumWindowLayerType>();

	/** Creates the only instance of the window class and registers it. */
	static RegisterWindow(type: new () => BFW_Window): void {
		const window = new type();
		if (BFW_UI.sWindowDic.has(window.Key)) BFW_UI.Debug.Error(`重复添加<${window.Key}>`);
		else BFW_UI.sWindowDic.set(window.Key, new BFW_WindowRecord(window));
	}

	OnInit(): void {
		this.mLoader.OnInit();
		const { canvas } = engine.scene;
		this.mUIRoot = findOrCreateChild(canvas, "[UIRoot]");
		engine.scene.persist(this.mUIRoot);
		BFW_UI.AddWidgetComponent(this.mUIRoot);
		for (let layer = EnumWindowLayerType.eFirstUI; layer <= EnumWindowLayerType.eTop; layer++) {
			this.AddWindowLayer(layer, EnumWindowRelationType.eCoexistence);
		}
		for (const record of BFW_UI.sWindowDic.values()) record.Call("OnInit");
	}

	OnUpdate(dt: number): void {
		for (const layer of BFW_UI.sWindowLayerDic.values()) layer.UpdateWindow(dt);
	}

	OnLateUpdate(): void {
		for (const layer of BFW_UI.sWindowLayerDic.values()) layer.LateUpdateWindow();
	}

	OnDispose(): void {
		BFW_UI.sWindowDic.clear();
		BFW_UI.sWindowLayerDic.clear();
		for (const event of [this.mBeforeOpen, this.mAfterOpen, this.mBeforeClose, this.mAfterClose]) event.Clear();
		this.mOperationWinKeySet.clear();
		this.mOperationLayerKeySet.clear();
		this.mLoader.OnDispose();
		this.mUIRoot.destroy();
	}

	// ---- opening and closing

	/** Opens the window, and loads it first if needed. An open window is opened again with the new data. */
	async Open<Key extends string>(key: Key, ...[param]: OpenArguments<Key>): Promise<void> {
		await BFW_UI.AwaitOneFrame();
		const record = BFW_UI.sWindowDic.get(key);
		if (!record) {
			BFW_UI.Debug.Error(`未注册窗口<${key}>,在窗口类添加装饰器：@BFW_Decorator.RegisterWindow`);
			return;
		}
		if (!record.isLoaded && !(await this.LoadWindow(key))) {
			BFW_UI.Debug.Error(`打开窗口<${key}>加载失败`);
			return;
		}
		if (record.window.Action.IsPlaying) {
			BFW_UI.Debug.Warn(`打开<${key}>时，该页面正在播放动画`);
			return;
		}
		if (this.mOperationWinKeySet.has(key)) return;

		record.SetOpenParam(param);
		const layer = BFW_UI.sWindowLayerDic.get(record.WindowLayer);
		if (!layer) {
			BFW_UI.Debug.Error(`打开窗口<${key}>找不到窗口层<${record.WindowLayer}>`);
			return;
		}
		this.mOperationWinKeySet.add(key);
		BFW_UI.sWindowLayerDic.get(record.openingWindowLayerType)?.RemoveWindow(record);
		this.mBeforeOpen.Emit(key);
		// If the layer was closed while the window was opening, the window is not open now. `mAfterOpen` must not report
		// it.
		if (!(await layer.OpenWindow(record)) || !record.isOpening) return;

		record.openingWindowLayerType = layer.LayerType;
		this.mAfterOpen.Emit(key);
		this.mOperationWinKeySet.delete(key);
	}

	/** Closes the window. `param` is the data for `OnClose`, or an object like `WindowCloseParam`. */
	async Close(key: string, param?: unknown): Promise<void> {
		const record = BFW_UI.sWindowDic.get(key);
		if (!record?.isOpening) return;
		if (record.window.Action.IsPlaying) {
			BFW_UI.Debug.Warn(`关闭<${key}>时，该页面正在播放动画`);
			return;
		}
		if (this.mOperationWinKeySet.has(key) || record.isClosing) return;

		record.SetCloseParam(param);
		const layer = BFW_UI.sWindowLayerDic.get(record.openingWindowLayerType);
		if (!layer) {
			BFW_UI.Debug.Error(`关闭窗口<${key}>找不到窗口层<${record.openingWindowLayerType}>`);
			return;
		}
		this.mOperationWinKeySet.add(key);
		this.mBeforeClose.Emit(key);
		// A listener of the event above may have closed the whole layer.
		if (!record.isOpening || !(await layer.CloseWindow(record))) return;

		record.openingWindowLayerType = EnumWindowLayerType.eInvalid;
		this.mAfterClose.Emit(key);
		this.mOperationWinKeySet.delete(key);
	}

	/**
	 * Closes the layer's windows immediately, without close actions. `spared` contains the keys of windows that stay
	 * open.
	 */
	CloseWindowLayer(layerType: EnumWindowLayerType, spared: readonly string[] = []): void {
		if (this.mOperationLayerKeySet.has(layerType)) return;

		this.mOperationLayerKeySet.add(layerType);
		for (const key of BFW_UI.sWindowLayerDic.get(layerType)?.CloseLayerWindow(spared) ?? []) {
			this.mOperationWinKeySet.delete(key);
			this.mBeforeClose.Emit(key);
			this.mAfterClose.Emit(key);
		}
		this.mOperationLayerKeySet.delete(layerType);
	}

	// ---- loading

	/** Loads the window if it is not loaded yet. Returns whether the window is loaded now. */
	async LoadWindow(key: string): Promise<boolean> {
		const record = BFW_UI.sWindowDic.get(key);
		if (record && !record.isLoaded) await this.LoadWindowPrefab(key);
		return record?.isLoaded ?? false;
	}

	async LoadWindowList(keys: readonly string[], onProgress?: (progress: number) => void): Promise<void> {
		let finished = 0;
		const load = async (key: string) => {
			await this.LoadWindow(key);
			onProgress?.(++finished / keys.length);
		};
		await Promise.all(keys.map(load));
	}

	/** Loads the window's prefab and creates its node. Resolves even if this fails. */
	LoadWindowPrefab(key: string): Promise<unknown> {
		const record = BFW_UI.sWindowDic.get(key);
		if (!record) return Promise.resolve();

		return new Promise((resolve) => {
			record.loadingCbList.push(resolve);
			if (!record.isLoading) this.load(record);
		});
	}

	/** Unloads the window if it is closed. Waits two frames first, so that `OnClose` can call `ReleaseWindow`. */
	async ReleaseWindow(key: string): Promise<void> {
		await BFW_UI.AwaitOneFrame();
		await BFW_UI.AwaitOneFrame();
		const record = BFW_UI.sWindowDic.get(key);
		if (!record) return;

		if (record.isLoading) BFW_UI.Debug.Error(`加载中<${key}>，不卸载`);
		else if (!record.isLoaded) BFW_UI.Debug.Warn(`未加载过<${key}>，不卸载`);
		// `isOpening` only becomes true when the window has opened. Before that, `mOperationWinKeySet` contains the key.
		else if (record.isOpening || this.mOperationWinKeySet.has(key)) BFW_UI.Debug.Error(`未关闭<${key}>，不卸载`);
		else this.release(record);
	}

	// ---- state of windows and layers

	/** Returns whether the window is open: from the end of its open action to the end of its close action. */
	IsOpening(key: string): boolean {
		return BFW_UI.sWindowDic.get(key)?.isOpening ?? false;
	}

	/** Returns whether the window has been open at least once since the game started. */
	IsOpened(key: string): boolean {
		return BFW_UI.sWindowDic.get(key)?.isOpened ?? false;
	}

	/** Returns whether the window is open and not hidden by another window of its layer. */
	IsShowing(key: string): boolean {
		return BFW_UI.sWindowDic.get(key)?.isShowing ?? false;
	}

	/** Returns the data of the latest `Open` or `Close` call. Returns undefined if the window is not open. */
	GetOpenParam<Key extends string>(key: Key): DataOf<Key> | undefined {
		const record = BFW_UI.sWindowDic.get(key);
		return record?.isOpening ? (record.Data as DataOf<Key>) : undefined;
	}

	/** Returns whether a higher layer contains a window with a mask. */
	IsDark(layerType: EnumWindowLayerType): boolean {
		return [...BFW_UI.sWindowLayerDic.values()].some((layer) => layer.LayerType > layerType && layer.IsDarkening);
	}

	GetOpeningWindowKeyList(): string[] {
		return [...BFW_UI.sWindowDic.keys()].filter((key) => this.IsOpening(key));
	}

	GetShowingWindowKeyList(): string[] {
		return [...BFW_UI.sWindowDic.keys()].filter((key) => this.IsShowing(key));
	}

	GetWindow<Key extends string>(key: Key): WindowOf<Key> | undefined {
		return BFW_UI.sWindowDic.get(key)?.window as WindowOf<Key> | undefined;
	}

	GetWindowBehavior<Key extends string>(key: Key): BehaviorOf<Key> | undefined {
		return this.GetWindow(key)?.Behavior;
	}

	GetLayerNode(layerType: EnumWindowLayerType): Node | undefined {
		return BFW_UI.sWindowLayerDic.get(layerType)?.LayerNode;
	}

	// ---- layers and masks

	AddWindowLayer(layerType: EnumWindowLayerType, relation: EnumWindowRelationType): void {
		if (BFW_UI.sWindowLayerDic.has(layerType)) BFW_UI.Debug.Error(`重复添加窗口层 <${layerType}>`);
		else this.CreateWindowLayer(layerType, relation);
	}

	/** Sets whether the layer shows only its top window. Has no effect after the first window was opened. */
	SetWindowLayerRelationType(layerType: EnumWindowLayerType, relation: EnumWindowRelationType): void {
		const hasOpenedWindow = [...BFW_UI.sWindowDic.values()].some((record) => record.isOpened);
		if (hasOpenedWindow) BFW_UI.Debug.Error(`设置窗口层<${layerType}>必须在没有打开界面前设置`);
		else this.CreateWindowLayer(layerType, relation);
	}

	/** Opacity of new masks and of the layers' masks, from 0 to 1. */
	set SetMaskAlpha(value: number) {
		const alpha = Math.max(0, Math.min(1, value));
		if (alpha === WindowNodes.sMaskAlpha) return;

		const picture = BFW_UI.GenerateMaskSpriteFrame(alpha);
		WindowNodes.sMaskAlpha = alpha;
		for (const { LayerMask } of BFW_UI.sWindowLayerDic.values()) LayerMask.picture = picture;
	}

	// ---- listeners; each handler receives the window's key and is called with `target` as `this`

	RegisterBeforeOpenWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mBeforeOpen.Register(handler, target);
	}

	UnregisterBeforeOpenWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mBeforeOpen.Unregister(handler, target);
	}

	RegisterAfterOpenWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mAfterOpen.Register(handler, target);
	}

	UnregisterAfterOpenWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mAfterOpen.Unregister(handler, target);
	}

	RegisterBeforeCloseWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mBeforeClose.Register(handler, target);
	}

	UnregisterBeforeCloseWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mBeforeClose.Unregister(handler, target);
	}

	RegisterAfterCloseWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mAfterClose.Register(handler, target);
	}

	UnregisterAfterCloseWindowEvent(handler: WindowHandler, target?: unknown): void {
		this.mAfterClose.Unregister(handler, target);
	}

	// ---- private helpers

	private CreateWindowLayer(layerType: EnumWindowLayerType, relation: EnumWindowRelationType): void {
		const layer = new LAYER_CLASSES[relation](layerType);
		layer.LayerNode = findOrCreateChild(this.mUIRoot, `[${EnumWindowLayerType[layerType]}]`);
		layer.LayerMask = BFW_UI.AddMaskComponent(layer.LayerNode);
		BFW_UI.AddWidgetComponent(layer.LayerNode, engine.scene.canvas);
		BFW_UI.sWindowLayerDic.set(layerType, layer);
	}

	/** Loads the window. Cleans up after an error, so that the next opening can try again. */
	private async load(record: BFW_WindowRecord): Promise<void> {
		const { window } = record;
		const { WindowBundleName, WindowUrl } = BFW_Config.WindowConfig;
		record.isLoading = true;
		try {
			record.prefab = await this.mLoader.AsyncLoadAsset(WindowBundleName, WindowUrl + window.Key, Prefab);
			if (record.prefab) {
				attachInstance(window, record.prefab.instantiate(), this.mUIRoot);
				record.alpha = window.Node.opacity;
				await window.OnLoad();
				record.isLoaded = true;
			}
		} catch (error) {
			logFailure(`loading window <${window.Key}>`, error);
			this.release(record);
		}
		record.isLoading = false;
		for (const callback of record.loadingCbList.splice(0)) callback(window);
	}

	private release(record: BFW_WindowRecord): void {
		destroyInstance(record.window);
		this.mLoader.ReleaseAsset(record.prefab);
		record.prefab = null;
		record.isLoaded = false;
	}
}

const LAYER_CLASSES = {
	[EnumWindowRelationType.eCoexistence]: WindowLayer_Coexistence,
	[EnumWindowRelationType.eMutex]: WindowLayer_Mutex,
};

function findOrCreateChild(parent: Node, name: string): Node {
	const present = parent.find(name);
	if (present) return present;

	const child = new Node(name);
	child.setParent(parent);
	return child;
}
