import { NodeContainer } from "@/Components/Base/NodeContainer";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { EnumWindowType, TGuideNode, TSubGuide, type TSubGuideRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { bringIntoView } from "./bringIntoView";
import type { GuideComponent_RectPoint } from "./Component/GuideComponent_RectPoint";
import { GuideClickMask } from "./GuideClickMask";

/** Ways to show a guide step. A step can combine several ways. */
enum StyleType {
	/** Shows nothing. The step ends by itself. */
	eNone = 0,
	eOpenCartoon = 1,
	eFinger = 2,
	eDialogue = 3,
	eHightLight = 4,
}

/** Guide step with the nodes that it shows. */
export interface GuideDisplayParam {
	guide: TSubGuideRow;
	allNodeList: NodeContainer[];
	/** Nodes that the player is asked to touch. If `mode_type` is 3 or 4, the touches do not reach these nodes. */
	touchNodeList: NodeContainer[];
	/** Offset of the pointing hand from the middle of the node that the player must tap, in design units. */
	fingerOffsetPos: Point;
}

/** Members of the guide manager that `GuideDisplay` uses. */
interface Guide {
	readonly CurSubGuideId: number;
	TriggerCurSubGuide(): Promise<void>;
}

/** Number of searches for a missing node. Some nodes appear a moment after the step has begun. */
const MAX_SEARCHES = 5;
const SEARCH_INTERVAL_S = 0.1;

/** Shows guide steps: finds their nodes, opens the guide's windows and covers the rest of the screen. */
export class GuideDisplay {
	static readonly StyleType = StyleType;
	/** Registered targets of the guide by their keys, in the order of registration. */
	private static readonly sPointDic = new Map<number, GuideComponent_RectPoint[]>();

	constructor(private readonly mManager: Guide) {}

	static AddPointComponent(point: GuideComponent_RectPoint | null): void {
		if (!point?.NodeKey) return;

		const points = GuideDisplay.sPointDic.get(point.NodeKey) ?? [];
		GuideDisplay.sPointDic.set(point.NodeKey, points);
		if (!points.includes(point)) points.push(point);
	}

	static RemovePointComponent(point: GuideComponent_RectPoint | null): void {
		const points = point?.NodeKey ? GuideDisplay.sPointDic.get(point.NodeKey) : undefined;
		const index = point && points ? points.indexOf(point) : -1;
		if (index >= 0) points?.splice(index, 1);
	}

	get GuideParentNode(): Node {
		return BFW.UIMgr.GetLayerNode(EnumWindowLayerType.eGuide) as Node;
	}

	async Show(stepId: number): Promise<void> {
		const guide = TSubGuide.getConfig(stepId);
		if (!guide) {
			engine.platform.console.error(`不存在处理指引：<guideId:${stepId}>`);
			return;
		}
		await this.WaitSeconds(guide.delay_show_time / 1000);
		await this.HandlerGuideStyleList(guide);
	}

	async Hide(): Promise<void> {
		GuideClickMask.Hide();
		BFW.UIMgr.Close(EnumWindowType.eGuidePoint);
		await BFW.UIMgr.Close(EnumWindowType.eGuideDialog);
	}

	async HandlerGuideStyleList(guide: TSubGuideRow): Promise<void> {
		const has = (...styles: StyleType[]) => styles.some((style) => guide.style.includes(style));
		if (has(StyleType.eNone)) {
			await this.mManager.TriggerCurSubGuide();
			return;
		}
		if (has(StyleType.eOpenCartoon)) {
			await BFW.UIMgr.Open(EnumWindowType.eGameCG);
			return;
		}
		const param = await this.GetGuideDisplayParam(guide);
		// The step may already have ended during the search for its nodes.
		const isOver = () => this.mManager.CurSubGuideId !== guide.sub_id;
		if (isOver()) return;
		if (nodesOf(guide).some(isTouchable) && param.touchNodeList.length === 0) {
			// The node to touch does not exist. The player has probably done the step already.
			await this.mManager.TriggerCurSubGuide();
			return;
		}
		await Promise.all([
			has(StyleType.eFinger, StyleType.eHightLight) && BFW.UIMgr.Open(EnumWindowType.eGuidePoint, param),
			has(StyleType.eDialogue) && this.openDialogue(param),
		]);
		if (isOver()) await this.Hide();
		else GuideClickMask.Show(this.GuideParentNode, param);
	}

	private async openDialogue({ guide, allNodeList }: GuideDisplayParam): Promise<void> {
		await BFW.UIMgr.Open(EnumWindowType.eGuideDialog, guide.sub_id);
		BFW.UIMgr.GetWindow(EnumWindowType.eGuideDialog)?.KeepClear(allNodeList.map(({ Node }) => Node));
	}

	async GetGuideDisplayParam(guide: TSubGuideRow): Promise<GuideDisplayParam> {
		const [x = 0, y = 0] = guide.finger_offset_pos;
		const fingerOffsetPos = { x: Math.trunc(x), y: Math.trunc(y) };
		const nodes = nodesOf(guide);
		const allNodeList = await this.FindGuideNodeList(keysOf(nodes), true);
		const touchable = allNodeList.length > 0 ? nodes.filter(isTouchable) : [];
		const touchNodeList = await this.FindGuideNodeList(keysOf(touchable));
		const [first] = touchNodeList;
		if (first) bringIntoView(first.Node);
		return { guide, allNodeList, touchNodeList, fingerOffsetPos };
	}

	/**
	 * Returns the nodes for these keys, without missing nodes. If `isRetried` is true, searches for missing nodes up to
	 * `MAX_SEARCHES` times.
	 */
	async FindGuideNodeList(keys: readonly number[], isRetried = false): Promise<NodeContainer[]> {
		const found: NodeContainer[] = [];
		const step = this.mManager.CurSubGuideId;
		for (const key of keys) {
			let nodes: NodeContainer[] = [];
			for (let left = isRetried ? MAX_SEARCHES : 1; left > 0 && nodes.length === 0; left--) {
				nodes = this.FindGuideNodeListByNodeKey(key);
				if (nodes.length === 0) nodes = this.FindGuideNodeListByNodePath(key);
				await this.WaitSeconds(SEARCH_INTERVAL_S);
			}
			if (this.mManager.CurSubGuideId !== step) return found; // the step is already over, so its nodes may be gone
			if (nodes.length === 0) engine.platform.console.error(`无法通过<${key}>查找到对应的引导节点`);
			found.push(...nodes);
		}
		return found;
	}

	/** Returns the registered nodes for a key, the newest first. Leaves out inactive nodes. */
	FindGuideNodeListByNodeKey(key: number): NodeContainer[] {
		const points = GuideDisplay.sPointDic.get(key) ?? [];
		const seen = points.filter(({ node }) => node.isLive).reverse();
		return seen.map(({ node }) => this.CreateNodeContainer(key, node));
	}

	FindGuideNodeListByNodePath(key: number): NodeContainer[] {
		const path = TGuideNode.getConfig(key)?.node_path;
		const node = path ? engine.scene.root.find(path) : null;
		return node?.isLive ? [this.CreateNodeContainer(key, node)] : [];
	}

	CreateNodeContainer(key: number, node: Node): NodeContainer {
		const container = NodeContainer.Create(node);
		const [x, y] = TGuideNode.getConfig(key)?.offset ?? [];
		if (x !== undefined && y !== undefined) container.SideOffset = { x, y };
		return container;
	}

	WaitSeconds(seconds: number): Promise<void> {
		return seconds > 0 ? engine.waits.wait(seconds) : Promise.resolve();
	}
}

/** Returns the key and the flag of each node of a guide step. Nodes with the flag 1 go into `touchNodeList`. */
function nodesOf({ node_key }: TSubGuideRow): number[][] {
	return node_key ? node_key.split("||").map((node) => node.split("|").map(Number)) : [];
}

function isTouchable([, flag]: readonly number[]): boolean {
	return flag > 0;
}

function keysOf(nodes: readonly number[][]): number[] {
	return nodes.map(([key]) => key);
}
