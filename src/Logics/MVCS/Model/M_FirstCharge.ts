/*
 * Keeps a copy of the two flags in the save data's `firstCharge` section, together with the gift's
 * table row and its items. The flags go stale until `InitData` runs again, which happens on
 * `ePlayerFirstCharge` and after a claim. The row and the items are read once, in `OnInitData`.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, TActivityFirstRechangeBox, type TActivityFirstRechangeBoxRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** Model of the gift for the player's first payment. */
export class M_FirstCharge extends M {
	isCharge = false;
	/** True if the player has taken the gift. */
	isGet = false;
	config!: TActivityFirstRechangeBoxRow;
	reward: Item[] = [];

	override OnInitData(): Promise<void> {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerFirstCharge, this.PlayerFirstCharge, this);
		this.InitData();
		this.config = TActivityFirstRechangeBox.row(1);
		this.reward = CommonHelper.ChangeToItemList(this.config.reward);
		return Promise.resolve();
	}

	InitData(): void {
		const { isCharge, isGet } = NetData.StorageData.firstCharge;
		this.isCharge = isCharge;
		this.isGet = isGet;
	}

	PlayerFirstCharge(): void {
		this.InitData();
	}

	async GetReward(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eActivityFirstChargeGetReward);
		// Copy the flags before the event goes out, so that listeners reading `isGet` find the
		// stored state.
		this.InitData();
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateActivityFirstCharge);
	}
}
