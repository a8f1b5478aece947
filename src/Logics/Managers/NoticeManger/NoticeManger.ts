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

/** How long the girl takes to come, and to go. */
const [COME, GO] = [0.5, 0.3];

/** The news that a girl on the HUD tells: each new one once, the most urgent first, then all in turn until they are over. */
export class NoticeManger {
	private readonly mTownNotices = new TownNotices(this);
	/** Not told yet. */
	private readonly mNoticeQueue: NoticeData[] = [];
	/** Told once; the first is told next. */
	private readonly mShowEndNoticeQueue: NoticeData[] = [];
	private mCurPlayNoticeIndexId = 0;
	/** A new notice is being told. */
	private mPlayIng = false;
	private mNoticeId = 0;
	/** Seconds. */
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

	/** Gives the notice's number, or nothing when it is not taken. */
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
		this.mNoticeQueue.splice(this.placeFor(notice), 0, notice);
		this.PlayNewNotice();
		return notice.indexId;
	}

	RemoveNotice(kind: EnumNotice, param?: NoticeParam): void {
		const { mNoticeQueue: queue, mShowEndNoticeQueue: ring } = this;
		const list = this.FindNoticeQueueIndex(queue, kind, param) >= 0 ? queue : ring;
		const index = this.FindNoticeQueueIndex(list, kind, param);
		if (index < 0) return;

		engine.platform.console.log("========移除一个消息: ", kind, param);
		const [removed] = list.splice(index, 1);
		if (queue.length + ring.length === 0) {
			engine.platform.console.log("没有消息可以播放了");
			this.HideNotice();
		} else if (removed.indexId === this.mCurPlayNoticeIndexId) {
			// The last new one is told to its end.
			if (list === ring || queue.length > 0) this.goOn();
		}
	}

	/** The building has been visited. */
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
		if (removed.some(({ indexId }) => indexId === this.mCurPlayNoticeIndexId)) this.goOn();
		else if (removed.length > 0 && lists.every((list) => list.length === 0)) this.HideNotice();
	}

	/** Whether there is such a notice already. */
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

	/** Nothing happens while another new one is told, or while there is no HUD yet: it asks again when it opens. */
	PlayNewNotice(): void {
		engine.platform.console.log("播放新消息");
		this.mWaiTime = CommonHelper.GetTableConfig(EnumConfig.item_lack_warning_cd);
		const [notice] = this.mNoticeQueue;
		if (!notice || this.mPlayIng || !this.findNode()) return;

		this.mPlayIng = true;
		this.tell(notice, "npc_show", () => this.endNewNotice());
		Managers.GuideMgr.CheckShowNoticeGuide();
	}

	/** Tells the old ones in turn. */
	PlayShowEndNotice(): void {
		const { mShowEndNoticeQueue: ring } = this;
		const [notice] = ring;
		if (!notice) {
			this.HideNotice();
			return;
		}
		this.tell(notice, "npc_change", () => {
			ring.push(...ring.splice(0, 1));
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
				.delay(GO)
				.call(() => {
					this.mPlayIng = false;
					node.active = false;
					this.PlayNewNotice(); // one may have come meanwhile
				}),
		);
	}

	UpdateNode(notice: NoticeData): void {
		this.mNoticeNode?.UpdateNode(notice);
	}

	private endNewNotice(): void {
		const { mNoticeQueue: queue, mShowEndNoticeQueue: ring } = this;
		this.mPlayIng = false;
		const index = queue.findIndex(({ indexId }) => indexId === this.mCurPlayNoticeIndexId);
		if (index >= 0) ring.push(...queue.splice(index, 1));
		if (queue.length === 0 && ring.length > 0) engine.platform.console.log("播放旧消息");
		this.goOn();
	}

	private goOn(): void {
		this.mPlayIng = false;
		if (this.mNoticeQueue.length > 0) this.PlayNewNotice();
		else this.PlayShowEndNotice();
	}

	private tell(notice: NoticeData, clip: string, end: () => void): void {
		const { mNode: node, mNoticeNode: bubble } = this;
		if (!node || !bubble) return;

		node.active = true;
		this.mCurPlayNoticeIndexId = notice.indexId ?? 0;
		this.UpdateNode(notice);
		bubble.PlayAniamte(clip);
		this.play(
			tween<Node>(node)
				.delay(COME)
				.call(() => bubble.PlayAniamte("npc_idle"))
				.delay(this.mWaiTime)
				.call(end),
		);
	}

	/** Whatever went on ends. */
	private play(next: Tween<Node>): void {
		this.mTween?.stop();
		this.mTween = next;
		next.start();
	}

	/** The lighter a notice, the more urgent; of equal ones the newest comes first. */
	private placeFor({ noticeId, isTimeLimitTask }: NoticeData): number {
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
