import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumConfig, EnumNotice, EnumSystem, EnumWindowType, TNoticeInfo } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { NoticeData, NoticeParam } from "@/Logics/Games/Notice/NoticeData";
import { NoticeNode } from "@/Logics/Games/Notice/NoticeNode";
import { Managers } from "../Managers";
import { TownNotices } from "./TownNotices";

/** Duration of the animations of the girl who shows the notices, in seconds. */
const [APPEAR_S, DISAPPEAR_S] = [0.5, 0.3];

/**
 * Shows notices on the HUD. New notices come first. After them, all old notices are repeated until they are removed.
 */
export class NoticeManger {
	private readonly mTownNotices = new TownNotices(this);
	/** New notices. The new notice that is shown now is still in this list. */
	private readonly mNoticeQueue: NoticeData[] = [];
	/** Notices that have already been shown, in the order in which they are repeated. */
	private readonly mShowEndNoticeQueue: NoticeData[] = [];
	private mCurPlayNoticeIndexId = 0;
	/** True while a new notice is shown. */
	private mPlayIng = false;
	private mNoticeId = 0;
	/** Time for which a notice stays, in seconds. */
	private mWaiTime = 0;
	private mNode: Node | null = null;
	private mNoticeNode: NoticeNode | null = null;
	private mTween: Tween<Node> | null = null;

	OnInit(): void {
		this.mTownNotices.listen();
	}

	OnDispose(): void {
		BFW.EventMgr.OffTarget(this.mTownNotices);
	}

	/**
	 * Adds a notice and returns its number. Returns undefined if the notice was not added, for example because notices
	 * are still locked.
	 */
	AddNotice(notice: NoticeData): number | undefined {
		const { console } = engine.platform;
		if (!CommonHelper.SystemISLock(EnumSystem.eTips)) return undefined;
		if (notice.noticeId === EnumNotice.eLackItem && !notice.param) {
			console.error("这消息要添加参数！");
			return undefined;
		}
		console.log("=========添加一个消息========", notice);
		notice.target = TNoticeInfo.row(notice.noticeId).target_win;
		notice.indexId = ++this.mNoticeId;
		this.mNoticeQueue.splice(this.queueIndexFor(notice), 0, notice);
		this.PlayNewNotice();
		return notice.indexId;
	}

	RemoveNotice(kind: EnumNotice, param?: NoticeParam): void {
		const { mNoticeQueue: queue, mShowEndNoticeQueue: oldNotices } = this;
		const list = this.FindNoticeQueueIndex(queue, kind, param) >= 0 ? queue : oldNotices;
		const index = this.FindNoticeQueueIndex(list, kind, param);
		if (index < 0) return;

		engine.platform.console.log("========移除一个消息: ", kind, param);
		const [removed] = list.splice(index, 1);
		if (queue.length + oldNotices.length === 0) {
			engine.platform.console.log("没有消息可以播放了");
			this.HideNotice();
		} else if (removed.indexId === this.mCurPlayNoticeIndexId) {
			// The removed notice is still on the screen. A new notice stays until its time is over, unless another new notice
			// is waiting.
			if (list === oldNotices || queue.length > 0) this.showNext();
		}
	}

	/** Removes the notice that this building is finished. */
	RemoveBuildStoreFinishNotice(storeId: number): void {
		this.RemoveNotice(EnumNotice.eBuildStoreFinish, { storeId });
	}

	SearchRemoveNoticeList(isOver: (notice: NoticeData) => boolean): void {
		const lists = [this.mNoticeQueue, this.mShowEndNoticeQueue];
		const removed = lists.flatMap((list) => {
			const over = list.filter(isOver);
			for (const notice of over) list.splice(list.indexOf(notice), 1);
			return over;
		});
		if (removed.some(({ indexId }) => indexId === this.mCurPlayNoticeIndexId)) this.showNext();
		else if (removed.length > 0 && lists.every((list) => list.length === 0)) this.HideNotice();
	}

	/**
	 * Returns whether a notice of this kind already exists. If `param` is given, ignores notices with other parameters.
	 */
	CheckRepeat(kind: EnumNotice, param?: NoticeParam): boolean {
		const lists = [this.mNoticeQueue, this.mShowEndNoticeQueue];
		return lists.some((list) => this.FindNoticeQueueIndex(list, kind, param) >= 0);
	}

	FindNoticeQueueIndex(list: readonly NoticeData[], kind: EnumNotice, param?: NoticeParam): number {
		const wanted = Object.entries(param ?? {}) as [keyof NoticeParam, unknown][];
		return list.findIndex(
			({ noticeId, param: own }) => noticeId === kind && (!own || wanted.every(([name, value]) => own[name] === value)),
		);
	}

	/** Shows the next new notice, unless another new notice is still shown or the HUD is missing. */
	PlayNewNotice(): void {
		engine.platform.console.log("播放新消息");
		this.mWaiTime = CommonHelper.GetTableConfig(EnumConfig.item_lack_warning_cd);
		const [notice] = this.mNoticeQueue;
		if (!notice || this.mPlayIng || !this.findNode()) return;

		this.mPlayIng = true;
		this.show(notice, "npc_show", () => this.endNewNotice());
		Managers.GuideMgr.CheckShowNoticeGuide();
	}

	/** Shows the old notices in turn, again and again. Hides the notice if there are none. */
	PlayShowEndNotice(): void {
		const { mShowEndNoticeQueue: oldNotices } = this;
		const [notice] = oldNotices;
		if (!notice) {
			this.HideNotice();
			return;
		}
		this.show(notice, "npc_change", () => {
			oldNotices.push(...oldNotices.splice(0, 1));
			this.PlayShowEndNotice();
		});
	}

	HideNotice(): void {
		const { mNode: node } = this;
		this.mTween?.stop();
		this.mCurPlayNoticeIndexId = 0;
		if (!node) {
			this.mPlayIng = false;
			return;
		}
		this.mNoticeNode?.PlayAniamte("npc_hide");
		this.play(
			tween<Node>(node)
				.delay(DISAPPEAR_S)
				.call(() => {
					this.mPlayIng = false;
					node.active = false;
					this.PlayNewNotice(); // a new notice may have been added in the meantime
				}),
		);
	}

	UpdateNode(notice: NoticeData): void {
		this.mNoticeNode?.UpdateNode(notice);
	}

	private endNewNotice(): void {
		const { mNoticeQueue: queue, mShowEndNoticeQueue: oldNotices } = this;
		this.mPlayIng = false;
		const index = queue.findIndex(({ indexId }) => indexId === this.mCurPlayNoticeIndexId);
		if (index >= 0) oldNotices.push(...queue.splice(index, 1));
		if (queue.length === 0 && oldNotices.length > 0) engine.platform.console.log("播放旧消息");
		this.showNext();
	}

	private showNext(): void {
		this.mPlayIng = false;
		if (this.mNoticeQueue.length > 0) this.PlayNewNotice();
		else this.PlayShowEndNotice();
	}

	private show(notice: NoticeData, clip: string, end: () => void): void {
		const { mNode: node, mNoticeNode: bubble } = this;
		if (!node || !bubble) return;

		node.active = true;
		this.mCurPlayNoticeIndexId = notice.indexId ?? 0;
		this.UpdateNode(notice);
		bubble.PlayAniamte(clip);
		this.play(
			tween<Node>(node)
				.delay(APPEAR_S)
				.call(() => bubble.PlayAniamte("npc_idle"))
				.delay(this.mWaiTime)
				.call(end),
		);
	}

	/** Starts an animation and stops the previous animation. */
	private play(next: Tween<Node>): void {
		this.mTween?.stop();
		this.mTween = next;
		next.start();
	}

	/**
	 * Returns the place of a new notice in the queue. Notices about tasks with a time limit come first. The others are
	 * sorted by weight, the lowest first.
	 */
	private queueIndexFor({ noticeId, isTimeLimitTask }: NoticeData): number {
		if (isTimeLimitTask) return 0;

		const { weight } = TNoticeInfo.row(noticeId);
		const isAfter = (other: NoticeData) => !other.isTimeLimitTask && TNoticeInfo.row(other.noticeId).weight >= weight;
		const index = this.mNoticeQueue.findIndex(isAfter);
		return index < 0 ? this.mNoticeQueue.length : index;
	}

	private findNode(): boolean {
		if (!this.mNode?.isValid) {
			this.mNode = BFW.UIMgr.GetWindowBehavior(EnumWindowType.eHud)?.Node_notice ?? null;
			this.mNoticeNode = this.mNode?.getComponent(NoticeNode) ?? null;
		}
		return this.mNoticeNode !== null;
	}
}
