import { engine } from "@/Engine/Running";
import type { ISDKShare } from "../../Base/parts";
import type { ShareParam } from "../../Base/records";

/** What the platform offers for sharing. What it lacks is skipped. */
export interface PlatformShare {
	ShowShareMenu?(options: { withShareTicket: boolean }): void;
	/** What the platform's own menu shares. */
	OnShareAppMessage?(content?: () => ShareParam): void;
	ShareAppMessage?(param: ShareParam): void;
}

/** Platforms don't tell how a share went: it counts when the player was away for long enough. */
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

	/** The event part must be there already: a new one takes all listeners off. */
	RegisterShareEvent(): void {
		engine.appEvents.off("show", this.ShareComebackGame, this);
		engine.appEvents.on("show", this.ShareComebackGame, this);
	}

	/** The first return after a share answers it. */
	ShareComebackGame(): void {
		const away = engine.platform.clock.now() - this.mShareTimeStamp;
		const answer = this.mShareCb;
		this.mShareCb = null;
		answer?.(away >= this.mShareSuccessTime);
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

	/** For a platform that answers by itself. */
	protected AnswerShare(isShared: boolean): void {
		const answer = this.mShareCb;
		this.mShareCb = null;
		answer?.(isShared);
	}
}
