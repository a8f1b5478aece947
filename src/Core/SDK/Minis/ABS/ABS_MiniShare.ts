import { engine } from "@/Engine/Running";
import type { ISDKShare } from "../../Base/parts";
import type { ShareParam } from "../../Base/records";

/** Sharing functions of a mini-game platform. Functions that the platform lacks are skipped. */
export interface PlatformShare {
	ShowShareMenu?(options: { withShareTicket: boolean }): void;
	/** Sets the content that the platform's own share menu sends. */
	OnShareAppMessage?(content?: () => ShareParam): void;
	ShareAppMessage?(param: ShareParam): void;
}

/**
 * Base class for sharing on a mini-game platform. Normally, a share counts as done if the player was away long enough.
 */
export abstract class ABS_MiniShare implements ISDKShare {
	private readonly mShare: PlatformShare;
	private mShareTimeStamp = 0;
	private readonly mShareSuccessTime: number;
	private mShareCb: ShareParam["Callback"] | null = null;

	constructor(withShareTicket = true, menuContent?: () => ShareParam, successTime = 2000) {
		this.mShare = this.CreatShare();
		this.mShareSuccessTime = successTime > 0 ? successTime : 2000;
		if (successTime > 0) this.RegisterShareEvent();
		this.SetRightTopShareMenu(withShareTicket, menuContent);
	}

	protected abstract CreatShare(): PlatformShare;

	/**
	 * Listens for the player's return. Must be called after the creation of `ABS_Event`, which removes earlier listeners.
	 */
	RegisterShareEvent(): void {
		engine.appEvents.off("show", this.ShareComebackGame, this);
		engine.appEvents.on("show", this.ShareComebackGame, this);
	}

	/** Reports the latest share's result when the player returns. Reports each share only once. */
	ShareComebackGame(): void {
		const timeAway = engine.platform.clock.now() - this.mShareTimeStamp;
		const callback = this.mShareCb;
		this.mShareCb = null;
		callback?.(timeAway >= this.mShareSuccessTime);
	}

	SetRightTopShareMenu(withShareTicket: boolean, content?: () => ShareParam): void {
		this.mShare.ShowShareMenu?.({ withShareTicket });
		this.mShare.OnShareAppMessage?.(content);
	}

	Share(param: ShareParam): void {
		this.mShareCb = param.Callback;
		this.mShareTimeStamp = engine.platform.clock.now();
		this.mShare.ShareAppMessage?.(param);
	}

	/** Reports the result of the latest share immediately, without waiting for the player's return. */
	protected AnswerShare(isShared: boolean): void {
		const callback = this.mShareCb;
		this.mShareCb = null;
		callback?.(isShared);
	}
}
