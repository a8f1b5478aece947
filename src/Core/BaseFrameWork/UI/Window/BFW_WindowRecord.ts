import { logFailure } from "@/Engine/Log";
import type { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { EnumMaskType, EnumWindowLayerType, type WindowCloseParam, type WindowOpenParam } from "../Define_UI";
import type { BFW_Window } from "./BFW_Window";
import type { WindowAction } from "./WindowAction";

type Hook = Exclude<{ [K in keyof BFW_Window]: K extends `On${string}` ? K : never }[keyof BFW_Window], "OnLoad">;

/** What the window manager knows of a window. */
export class BFW_WindowRecord {
	/** The prefab is instantiated, and `OnLoad` has finished. */
	isLoaded = false;
	isLoading = false;
	/** Who waits for the load. */
	loadingCbList: ((window: BFW_Window) => void)[] = [];
	prefab: Prefab | null = null;
	/** The root's opacity as the prefab has it. */
	alpha = 0;

	/** From the end of the open action to the end of the close action. */
	isOpening = false;
	/** Has been open in this run. */
	isOpened = false;
	/** Open, and not beneath another window of a mutex layer. */
	isShowing = false;
	/** Beneath another window of a mutex layer, open or still opening. */
	isCovered = false;
	isClosing = false;
	openingWindowLayerType = EnumWindowLayerType.eInvalid;

	// The last request.
	controlWindowLayerType = EnumWindowLayerType.eInvalid;
	controlIsPlayAnimation = true;
	controlData: unknown;

	readonly defaultWindowLayerType: EnumWindowLayerType;
	readonly defaultMaskType: EnumMaskType;
	readonly defaultIsBlockInput: boolean;
	private mSequence = 0;

	constructor(readonly window: BFW_Window) {
		this.defaultWindowLayerType = window.LayerType;
		this.defaultMaskType = window.MaskType;
		this.defaultIsBlockInput = window.IsBlockInput;
	}

	get WindowLayer(): EnumWindowLayerType {
		return this.controlWindowLayerType || this.defaultWindowLayerType;
	}

	get HasShareMask(): boolean {
		return this.defaultMaskType === EnumMaskType.eShare;
	}

	get IsSelfMask(): boolean {
		return this.defaultMaskType === EnumMaskType.eSelf;
	}

	get IsBlockInput(): boolean {
		return this.defaultIsBlockInput;
	}

	get Data(): unknown {
		return this.controlData;
	}

	get IsPlayAnimation(): boolean {
		return this.controlIsPlayAnimation;
	}

	/** Takes a parameter record, or anything else as the window's data. */
	SetOpenParam(param: unknown): void {
		const isRecord = hasAnyOf(param, ["LayerType", "IsPlayAnimation", "Data"]);
		const { Data, LayerType, IsPlayAnimation } = (isRecord ? param : { Data: param }) as Partial<WindowOpenParam>;
		this.controlWindowLayerType = LayerType ?? EnumWindowLayerType.eInvalid;
		this.controlIsPlayAnimation = IsPlayAnimation ?? true;
		this.controlData = Data;
	}

	SetCloseParam(param: unknown): void {
		const isRecord = hasAnyOf(param, ["IsPlayAnimation", "Data"]);
		const { Data, IsPlayAnimation } = (isRecord ? param : { Data: param }) as Partial<WindowCloseParam>;
		this.controlIsPlayAnimation = IsPlayAnimation ?? true;
		this.controlData = Data;
	}

	/** An opening or a closing begins. The answer tells whether it still counts: a later one overtakes it. */
	BeginSequence(): () => boolean {
		this.window.EndListeners();
		const sequence = ++this.mSequence;
		return () => sequence === this.mSequence;
	}

	/** A hook that fails is named in the log and locks nothing. */
	Call(hook: Hook, ...args: unknown[]): void {
		try {
			(this.window[hook] as (...args: unknown[]) => void)(...args);
		} catch (error) {
			logFailure(`${hook} of window <${this.window.Key}>`, error);
		}
	}

	async Play(name: "PlayOpenAction" | "PlayCloseAction"): Promise<void> {
		const action: WindowAction = this.window.Action;
		action.IsPlaying = true;
		try {
			await action[name]();
		} catch (error) {
			logFailure(`${name} of window <${this.window.Key}>`, error);
		}
	}

	/** Whatever fades the window stops first. */
	SetOpacity(opacity: number): void {
		engine.tweens.stopAllOf(this.window.Node);
		this.window.Node.opacity = opacity;
	}
}

function hasAnyOf(param: unknown, keys: readonly string[]): boolean {
	return typeof param === "object" && param !== null && keys.some((key) => key in param);
}
