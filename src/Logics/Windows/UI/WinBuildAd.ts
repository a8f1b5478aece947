import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TBuilding } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { Server_Global } from "@/Logics/Managers/NetManager/ServerLogic/Server_Global";
import { M_Build } from "@/Logics/MVCS/Model/M_Build";
import { COUNT_DOWN_INTERVAL_MS } from "@/Logics/Windows/countDownInterval";
import type { WinBuildAdBehavior } from "../Behavior/WinBuildAdBehavior";

/** Window that offers to finish a building immediately for an ad. */
@BFW.Decorator.RegisterWindow
export class WinBuildAd extends BFW_Window<WinBuildAdBehavior> {
	protected override mKey: string = EnumWindowType.eBuildAd;
	protected override mLayerType = EnumWindowLayerType.eThirdFixedUI;
	private mBuildTid = 0;

	override OnOpen(buildTid: number): void {
		this.mBuildTid = buildTid;
		this.Behavior.ADStateComponent_sure.adEndCallback = () => this.AdOver(buildTid);
		this.Behavior.Label_desc.text = `广告之后，立马修建好【${TBuilding.row(buildTid).name}】！`;
		this.onTap(this.Behavior.Button_close, this.close);
		this.onEvent(EnumGlobalEvent.eBuildLockStateChange, this.LockStateChange);

		const showTime = () => {
			this.Behavior.Label_count_down.text = Get(M_Build).GetUnlockingTime(buildTid);
		};
		showTime();
		const timer = engine.timers.setInterval(showTime, COUNT_DOWN_INTERVAL_MS);
		this.runOnClose(() => engine.timers.clear(timer));
	}

	/** Closes the window when its building is ready. The event itself may be about another building. */
	private LockStateChange(): void {
		if (CommonHelper.IsUnlockBuilding(this.mBuildTid)) this.close();
	}

	/** Finishes the building and takes an ad card. If the building is already finished, the player keeps the card. */
	private AdOver(buildTid: number): void {
		if (CommonHelper.IsUnlockBuilding(buildTid)) return;

		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		Get(M_Build).UnlockBuild(buildTid);
	}
}
