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
	/** Another window covers the town, or none. */
	onChange(): void;
	/** The way home has been tapped by somebody who is there. */
	onHomeAgain(): void;
}

/** Of the large windows one at a time covers the town, whoever opens it. Four have a toggle, and the fifth leads home. */
export class HudTabs {
	/** By the names of the toggles. */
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
	/** The tab or building that covers the town, or the HUD. */
	private mNowWin = HOME;
	private mIsChanging = false;
	private mLastToggle = "";
	/** Tapped while the tab before was still opening. */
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

	/** The one that is tapped last wins; one after the other they open and close. */
	async OnToggle(name: string): Promise<void> {
		const key = this.winInfo[name];
		if (!key) return;
		if (!BFW.UIMgr.GetWindow(key)) {
			Managers.FlutterMsgMgr.ShowOneInCenter("暂未开放");
			this.ChooseNode(this.mNowWin);
			return;
		}
		this.mLastToggle = name;
		// The first time its files may be long in coming. Until then the other toggles do their work.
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

	/** After any window has opened. */
	OnWinOpen(key: string): void {
		const before = this.mNowWin;
		const isBuilding = this.buildWins.includes(key);
		const isOther = key !== before;
		if (!isBuilding && !(this.hudWins.includes(key) && isOther)) return;

		this.setNowWin(key);
		if (isOther && (this.hudWins.includes(before) || (isBuilding && before !== HOME))) BFW.UIMgr.Close(before);
	}

	/** Before any window closes. */
	OnWinClose(key: string): void {
		if (key === this.mNowWin && key !== HOME) this.setNowWin(HOME);
	}

	/** A building may still be open beneath a tab. */
	private async goHome(): Promise<void> {
		this.setNowWin(HOME);
		await Promise.all([...this.hudWins, ...this.buildWins].map((key) => BFW.UIMgr.Close(key)));
	}

	/** The new window covers the old one before that closes. */
	private async openTab(key: string): Promise<void> {
		const before = this.mNowWin;
		this.setNowWin(key);
		while (BFW.UIMgr.GetWindow(key)?.Action?.IsPlaying) await engine.waits.nextFrame(); // it may just be closing
		await BFW.UIMgr.Open(key);
		const isLost = this.mNowWin === key && !BFW.UIMgr.IsOpening(key); // it could not be loaded
		if (isLost) this.setNowWin(before);
		else if (before !== HOME) await BFW.UIMgr.Close(before);
	}

	private setNowWin(key: string): void {
		this.mNowWin = key;
		this.ChooseNode(key);
		Get(C_Global).isInHud = key === HOME;
		const bell = this.toggles.find("Auto_find");
		if (bell) engine.touches.renew(bell); // it calls heroes, or leads home
		this.events.onChange();
	}

	/** A building has no toggle: then one is chosen that nobody sees. */
	private ChooseNode(key: string): void {
		const name = Object.keys(this.winInfo).find((toggle) => this.winInfo[toggle] === key) ?? "Auto_null";
		const toggle = this.toggles.find(name)?.getComponent(Toggle);
		if (toggle) toggle.isOn = true;
	}
}
