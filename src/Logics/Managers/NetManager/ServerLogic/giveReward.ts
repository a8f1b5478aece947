import type { Amount } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { Server_Global } from "./Server_Global";

/** Gives the player a reward and returns the received items. Packs of fragments are opened first. */
export function giveReward(reward: Amount | Amount[]): Item[] {
	const items = CommonHelper.ElaborationItemList(CommonHelper.ChangeToItemList(reward));
	Server_Global.AddItem(items);
	return items;
}
