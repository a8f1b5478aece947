/*
 * Posts scores and ranking requests to the platform's open data context.
 */
import { engine } from "@/Engine/Running";
import type { ISDKRank } from "../../Base/parts";
import { type OpenDataContext, wx } from "./WXApi";

/** Ranking that the platform draws. The game sends scores, but gets no data back. */
export class WXRank implements ISDKRank {
	private mOpenDataContext: OpenDataContext | null = null;

	/**
	 * Type 3 with score 120 is posted as "3" and "120".
	 */
	Submit(type: number | string, score: number): void {
		this.post({ msgType: String(type), data: { score: String(score) } });
	}

	async RankData(type: number | string, shareTicket?: string): Promise<null> {
		// For type 3 this posts "3GroupRank" with a ticket and "3Rank" without one.
		if (shareTicket) this.post({ msgType: `${type}GroupRank`, data: { shareTicket } });
		else this.post({ msgType: `${type}Rank` });
		return null;
	}

	private post(message: { msgType: string; data?: object }): void {
		// Fetched at the first message and then kept. While it is null, each message tries again.
		this.mOpenDataContext ??= wx().getOpenDataContext?.() ?? null;
		if (this.mOpenDataContext) this.mOpenDataContext.postMessage(message);
		else engine.platform.console.warn("微信平台没有开放数据域，无法使用排行榜");
	}
}
