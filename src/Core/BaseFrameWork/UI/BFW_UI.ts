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
import { attachInstance, dropInstance } from "./Window/instance";
import { WindowEvent, type WindowHandler } from "./WindowEvent";
import type { BFW_ABS_WindowLayer } from "./WindowLayer/BFW_ABS_WindowLayer";
import { WindowLayer_Coexistence } from "./WindowLayer/BFW_WindowLayer_Coexistence";
import { WindowLayer_Mutex } from "./WindowLayer/BFW_WindowLayer_Mutex";
import { WindowNodes } from "./WindowNodes";
import type { BehaviorOf, DataOf, OpenArguments, WindowOf } from "./Windows";

export * from "./Define_UI";

/** Opens and closes the game's windows, each in its layer. A request that cannot be met is logged and ends; nothing is thrown. */
export class BFW_UI extends WindowNodes {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.UIConfig)
	static Debug: BFW_Debug;

	/** By window key, in the order in which they registered. Windows register before the manager exists. */
	private static readonly sWindowDic = new Map<string, BFW_WindowRecord>();
	private static readonly sWindowLayerDic = new Map<EnumWindowLayerType, BFW_ABS_WindowLayer>();

	private mUIRoot!: Node;
	private readonly mLoader = new BFW_Load();
	private readonly mBeforeOpen = new WindowEvent();
	private readonly mAfterOpen = new WindowEvent();
	private readonly mBeforeClose = new WindowEvent();
	private readonly mAfterClose = new WindowEvent();
	/** Windows with an opening or closing under way. */
	private readonly mOperationWinKeySet = new Set<string>();
	private readonly mOperationLayerKeySet = new Set<EnumWindowLayerType>();

	/** Makes the one instance of the class. */
	static RegisterWindow(type: new () => BFW_Window): void {
		const window = new type();
		if (BFW_UI.sWindowDic.has(window.Key)) BFW_UI.Debug.Error(`重复添加<${window.Key}>`);
		else BFW_UI.sWindowDic.set(window.Key, new BFW_WindowRecord(window));
	}

	OnInit(): void {
		this.mLoader.OnInit();
		const { canvas } = engine.scene;
		this.mUIRoot = childOf(canvas, "[UIRoot]");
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

	/** From the next frame on. A window that is open opens anew. */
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
		// When the layer was closed meanwhile, the rest belongs to whoever opens the window next.
		if (!(await layer.OpenWindow(record)) || !record.isOpening) return;

		record.openingWindowLayerType = layer.LayerType;
		this.mAfterOpen.Emit(key);
		this.mOperationWinKeySet.delete(key);
	}

	/** The parameter is data for the closing hooks, or a record like `WindowCloseParam`. */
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
		// A listener may have closed the whole layer.
		if (!record.isOpening || !(await layer.CloseWindow(record))) return;

		record.openingWindowLayerType = EnumWindowLayerType.eInvalid;
		this.mAfterClose.Emit(key);
		this.mOperationWinKeySet.delete(key);
	}

	/** Closes all windows of the layer but the spared ones: at once and without their actions. */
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

	/** Whether the window can be opened now. */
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

	/** Callers at the same time share one load. */
	LoadWindowPrefab(key: string): Promise<unknown> {
		const record = BFW_UI.sWindowDic.get(key);
		if (!record) return Promise.resolve();

		return new Promise((resolve) => {
			record.loadingCbList.push(resolve);
			if (!record.isLoading) this.load(record);
		});
	}

	/** Gives the prefab back when the window has closed. A window may ask for it in `OnClose`. */
	async ReleaseWindow(key: string): Promise<void> {
		await BFW_UI.AwaitOneFrame();
		await BFW_UI.AwaitOneFrame();
		const record = BFW_UI.sWindowDic.get(key);
		if (!record) return;

		if (record.isLoading) BFW_UI.Debug.Error(`加载中<${key}>，不卸载`);
		else if (!record.isLoaded) BFW_UI.Debug.Warn(`未加载过<${key}>，不卸载`);
		// A window on its way to being open doesn't count as open yet.
		else if (record.isOpening || this.mOperationWinKeySet.has(key)) BFW_UI.Debug.Error(`未关闭<${key}>，不卸载`);
		else this.release(record);
	}

	// ---- what is open

	/** Open, from the end of its open action to the end of its close action. */
	IsOpening(key: string): boolean {
		return BFW_UI.sWindowDic.get(key)?.isOpening ?? false;
	}

	/** Has been open in this run. */
	IsOpened(key: string): boolean {
		return BFW_UI.sWindowDic.get(key)?.isOpened ?? false;
	}

	/** Open, and not hidden beneath another window. */
	IsShowing(key: string): boolean {
		return BFW_UI.sWindowDic.get(key)?.isShowing ?? false;
	}

	/** The window's data while it is open. */
	GetOpenParam<Key extends string>(key: Key): DataOf<Key> | undefined {
		const record = BFW_UI.sWindowDic.get(key);
		return record?.isOpening ? (record.Data as DataOf<Key>) : undefined;
	}

	/** Beneath a window of a higher layer. */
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

	/** Only before the first window opens. */
	SetWindowLayerRelationType(layerType: EnumWindowLayerType, relation: EnumWindowRelationType): void {
		const isLate = [...BFW_UI.sWindowDic.values()].some((record) => record.isOpened);
		if (isLate) BFW_UI.Debug.Error(`设置窗口层<${layerType}>必须在没有打开界面前设置`);
		else this.CreateWindowLayer(layerType, relation);
	}

	/** 0 to 1. The own masks of windows that are loaded stay as they are. */
	set SetMaskAlpha(value: number) {
		const alpha = Math.max(0, Math.min(1, value));
		if (alpha === WindowNodes.sMaskAlpha) return;

		const picture = BFW_UI.GenerateMaskSpriteFrame(alpha);
		WindowNodes.sMaskAlpha = alpha;
		for (const { LayerMask } of BFW_UI.sWindowLayerDic.values()) LayerMask.picture = picture;
	}

	// ---- who is told; each handler is called on its target with the window's key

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

	private CreateWindowLayer(layerType: EnumWindowLayerType, relation: EnumWindowRelationType): void {
		const layer = new LAYERS[relation](layerType);
		layer.LayerNode = childOf(this.mUIRoot, `[${EnumWindowLayerType[layerType]}]`);
		layer.LayerMask = BFW_UI.AddMaskComponent(layer.LayerNode);
		BFW_UI.AddWidgetComponent(layer.LayerNode, engine.scene.canvas);
		BFW_UI.sWindowLayerDic.set(layerType, layer);
	}

	/** A window that fails to load gives everything back, and the next opening tries again. */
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
		for (const goOn of record.loadingCbList.splice(0)) goOn(window);
	}

	private release(record: BFW_WindowRecord): void {
		dropInstance(record.window);
		this.mLoader.ReleaseAsset(record.prefab);
		record.prefab = null;
		record.isLoaded = false;
	}
}

const LAYERS = {
	[EnumWindowRelationType.eCoexistence]: WindowLayer_Coexistence,
	[EnumWindowRelationType.eMutex]: WindowLayer_Mutex,
};

function childOf(parent: Node, name: string): Node {
	const present = parent.find(name);
	if (present) return present;

	const child = new Node(name);
	child.setParent(parent);
	return child;
}
