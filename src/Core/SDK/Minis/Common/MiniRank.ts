/*
 * Drops submitted scores with a warning. `RankData` resolves to null instead of rejecting, so
 * callers must handle null.
 */
import type { ISDKRank } from "../../Base/parts";
import { warnMissing } from "../../Helper/warnMissing";

export class MiniRank implements ISDKRank {
	Submit(_type: number | string, _score: number): void {
		warnMissing("小游戏环境提交排行榜数据方法");
	}

	async RankData(_type: number | string, _shareTicket?: string): Promise<unknown> {
		warnMissing("小游戏环境获取排行榜数据方法");
		return null;
	}
}
