import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Toggle } from "@/Engine/Controls/Toggle";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";

const HOME: string = EnumWindowType.eHud;

interface TabEvents {
	/** Called when a large window covers the town, and when the town is visible again. */
	onChange(): void;
	/** Called when the player taps the home button while the town is already visible. */
	onHomeAgain(): void;
}

/**
 * Buttons at the bottom of the HUD that open the large windows. Also notices large windows that other buttons have
 * opened.
 */
export class HudTabs {
	/** Keys of the windows, by the names of their toggles. */
	private readonly winInfo: Readonly<Record<string, string>> = {
		Auto_find: HOME,
		Node_active: EnumWindowType.eActivity,
		Node_team: EnumWindowType.eWorker,
		Node_chest: EnumWindowType.eTaskBox,
		Node_store: EnumWindowType.eShop,
	};
	private readonly hudWins = Object.values(this.winInfo).filter((key) => key !== HOME);
	private readonly buildWins: readonly string[] = [
		EnumWindowType.eAchive,
		EnumWindowType.eBuildStore,
		EnumWindowType.eBuildCave,
		EnumWindowType.ePost,
		EnumWindowType.eMarket,
	];
	/** Key of the large window that was opened last. The HUD's own key after that window has closed. */
	private mNowWin = HOME;
	private mIsChanging = false;
	private mLastToggle = "";
	/** Name of the toggle that was tapped while another window was opening or closing. Empty if there is none. */
	private mNextToggle = "";

	constructor(
		private readonly toggles: Node,
		private readonly events: TabEvents,
	) {
		for (const toggle of toggles.children) toggle.on("toggle", () => this.OnToggle(toggle.name), this);
	}

	get isHome(): boolean {
		return this.mNowWin === HOME;
	}

	/** Handles a tap on a toggle. After several quick taps, the last tap decides which window is open. */
	async OnToggle(name: string): Promise<void> {
		const key = this.winInfo[name];
		if (!key) return;
		if (!BFW.UIMgr.GetWindow(key)) {
			Managers.FlutterMsgMgr.ShowOneInCenter("暂未开放");
			this.ChooseNode(this.mNowWin);
			return;
		}
		this.mLastToggle = name;
		// Loads the window before `mIsChanging` is set. Otherwise a slow download would block the other toggles.
		if (!BFW.UIMgr.IsOpened(key)) await BFW.UIMgr.LoadWindow(key);
		if (this.mLastToggle !== name) return;
		if (this.mIsChanging) {
			this.mNextToggle = key === this.mNowWin ? "" : name;
			return;
		}
		if (key === this.mNowWin) {
			if (key === HOME) this.events.onHomeAgain();
			return;
		}
		this.mIsChanging = true;
		try {
			await (key === HOME ? this.goHome() : this.openTab(key));
		} finally {
			this.mIsChanging = false;
		}
		const next = this.mNextToggle;
		this.mNextToggle = "";
		if (next && this.winInfo[next] !== this.mNowWin) await this.OnToggle(next);
	}

	/**
	 * Closes the previous large window after a new large window has opened. A building's window stays open under a tab's
	 * window.
	 */
	OnWinOpen(key: string): void {
		const previous = this.mNowWin;
		const isBuilding = this.buildWins.includes(key);
		const isNew = key !== previous;
		if (!isBuilding && !(this.hudWins.includes(key) && isNew)) return;

		this.setNowWin(key);
		if (isNew && (this.hudWins.includes(previous) || (isBuilding && previous !== HOME))) BFW.UIMgr.Close(previous);
	}

	/** Selects the home button again when the window that covers the town closes. */
	OnWinClose(key: string): void {
		if (key === this.mNowWin && key !== HOME) this.setNowWin(HOME);
	}

	/** Closes all large windows, because a building's window can be open under a tab's window. */
	private async goHome(): Promise<void> {
		this.setNowWin(HOME);
		await Promise.all([...this.hudWins, ...this.buildWins].map((key) => BFW.UIMgr.Close(key)));
	}

	/** Opens a tab's window, then closes the previous window. In the other order, the town would appear for a moment. */
	private async openTab(key: string): Promise<void> {
		const previous = this.mNowWin;
		this.setNowWin(key);
		// The window may still be closing, and cannot open during that time.
		while (BFW.UIMgr.GetWindow(key)?.Action?.IsPlaying) await engine.waits.nextFrame();
		await BFW.UIMgr.Open(key);
		// True if the window has not opened, for example after a failed download.
		const hasFailed = this.mNowWin === key && !BFW.UIMgr.IsOpening(key);
		if (hasFailed) this.setNowWin(previous);
		else if (previous !== HOME) await BFW.UIMgr.Close(previous);
	}

	private setNowWin(key: string): void {
		this.mNowWin = key;
		this.ChooseNode(key);
		Get(C_Global).isInHud = key === HOME;
		const bell = this.toggles.find("Auto_find");
		// In the town, this button calls heroes. In a window, it leads back to the town. A double tap must not do both.
		if (bell) engine.touches.ignoreDoubleTap(bell);
		this.events.onChange();
	}

	/** Selects the toggle of a window. For a window without a toggle, selects an invisible toggle. */
	private ChooseNode(key: string): void {
		const name = Object.keys(this.winInfo).find((toggle) => this.winInfo[toggle] === key) ?? "Auto_null";
		const toggle = this.toggles.find(name)?.getComponent(Toggle);
		if (toggle) toggle.isOn = true;
	}
}
