import { M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, TShopConfig, TShopRecharge } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { ABS_Res, Res_OpenShopChest } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { ShopChestInfo } from "./ShopChestInfo";
import { ShopRechargeInfo } from "./ShopRechargeInfo";

/** Id of the row in `TShopConfig` that contains the number of ad chests. */
const AD_CHEST_CONFIG_ID = 4;

/** Model of the shop, which offers chests for free, for diamonds and for watched ads. */
export class M_Shop extends M {
	readonly rechargeDic = new Map<number, ShopRechargeInfo>();
	freeChest!: ShopChestInfo;
	diamondChests: ShopChestInfo[] = [];
	/** Chests that open after an ad, in the order of the save data. */
	adChests: ShopChestInfo[] = [];

	override OnInitData(): Promise<void> {
		const { rechargeIds, freeChest, diamondChest, adChest } = NetData.StorageData.shopInfo;
		for (const { id } of TShopRecharge.rows()) {
			this.rechargeDic.set(id, new ShopRechargeInfo(id, rechargeIds.includes(id)));
		}
		this.freeChest = new ShopChestInfo(freeChest.id, EnumShopChestType.eFree, freeChest.openTime);
		this.diamondChests = diamondChest.map((id) => new ShopChestInfo(id, EnumShopChestType.eDiamond, 0));
		for (let index = 0; index < TShopConfig.row(AD_CHEST_CONFIG_ID).box_num; index++) {
			adChest[index] ??= { id: index + 1, openTime: 0 };
			const { id, openTime } = adChest[index];
			this.adChests.push(new ShopChestInfo(id, EnumShopChestType.eAd, openTime));
		}
		return Promise.resolve();
	}

	/** Returns an empty list, because the game does not sell diamonds. */
	GetRechargeList(): ShopRechargeInfo[] {
		return [];
	}

	GetCenterLsit(): ShopChestInfo[] {
		return [this.freeChest, ...this.diamondChests];
	}

	async Recharge(id: number): Promise<ABS_Res> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eRecharge, id);
		if (!result.IsSuccess) return result;

		const tier = this.rechargeDic.get(id);
		if (tier) tier.hasRecharge = true;
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(CommonHelper.ChangeToItemList(result.RewardList));
		return result;
	}

	/**
	 * Opens a chest. A new chest takes its place. The caller must show the reward. `index` is the index in `adChests`,
	 * and is only used for ad chests.
	 */
	async OpenChest(chest: ShopChestInfo, index: number): Promise<Res_OpenShopChest> {
		const { id, type } = chest;
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eGetShopChest, { id, type, index });
		if (!result.IsSuccess) return result;

		chest.Reset(result.id ?? id, result.openTime ?? 0);
		if (type === EnumShopChestType.eFree) RedPointManager.UpdateRedPointValue(EnumRedPointKey.eShop_red, 0);
		if (type === EnumShopChestType.eDiamond) Managers.ReportMgr.Report(EnumReport.e扣钱_商城宝箱);
		return result;
	}

	/** Makes an ad chest ready to open. This costs one ad card. */
	async LookAd(chest: ShopChestInfo, index: number): Promise<void> {
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eShopAd, index);
		if (IsSuccess) chest.openTime = -1;
	}
}
