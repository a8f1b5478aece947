import { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { EnumWindowType, TSubGuide } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { boxContains, type Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld, toWorld } from "@/Engine/Scene/Space";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { Floating_ItemOp } from "@/Logics/Windows/Floating/Floating_ItemOp";
import type { Town } from "../Town";
import { GuideSnapshot } from "./GuideSnapshot";

/** Limit for the taps in one guide step, which prevents an endless loop. Every guide step needs fewer taps. */
const MOST_TAPS = 30;

/** Player who does not know the game, and does only what the guide asks for. */
export class Follower {
	/** State of the game after each guide step, in order. */
	readonly snapshots: GuideSnapshot[] = [];
	/** Ids of the guide steps whose target was hidden from the player. */
	readonly hiddenSteps: number[] = [];

	constructor(
		private readonly town: Town,
		/** Time between the start of a guide step and the first tap, in seconds. */
		private readonly delay = 0,
	) {}

	get steps(): number[] {
		return this.snapshots.map(({ step }) => step);
	}

	/** Follows the guide until the guide has shown nothing for `patience` seconds. */
	async follow(patience: number): Promise<void> {
		for (let waited = 0; waited < patience; waited += 0.1) {
			if (this.isShown) {
				await this.doStep();
				waited = 0;
			}
			await this.town.step(0.1);
		}
	}

	private get step(): number {
		return Managers.GuideMgr.CurSubGuideId;
	}

	private async doStep(): Promise<void> {
		const { step, town } = this;
		const before = new GuideSnapshot(town, step);
		if (!isTargetVisible()) this.hiddenSteps.push(step);
		await town.run(this.delay, 0.1);
		for (let taps = 0; this.step === step; taps++) {
			if (taps > MOST_TAPS) throw new Error(`Guide step ${step} does not end after ${MOST_TAPS} taps.`);
			town.fingers.tap(this.placeToTap(taps));
			await town.run(0.5, 0.1);
		}
		this.snapshots.push(new GuideSnapshot(town, step, before));
	}

	private get isShown(): boolean {
		if (BFW.UIMgr.IsOpening(EnumWindowType.eGameCG)) return true;
		const mask = BFW.UIMgr.GetLayerNode(EnumWindowLayerType.eGuide)?.find("[GuideClickMask]");
		return this.step > 0 && mask?.isLive === true;
	}

	/** Returns the place to tap for the current guide step. `taps` is the number of earlier taps in this step. */
	private placeToTap(taps: number): Point | Node {
		const { UIMgr } = BFW;
		const cartoon = UIMgr.IsOpening(EnumWindowType.eGameCG) && UIMgr.GetWindowBehavior(EnumWindowType.eGameCG);
		if (cartoon) return cartoon.Node_next;

		if (UIMgr.IsOpening(EnumWindowType.eSelectHero) && !UIMgr.IsOpening(EnumWindowType.eGuideDialog)) {
			const cards = UIMgr.GetWindow(EnumWindowType.eSelectHero)?.Node.getComponentsInChildren(Button) ?? [];
			return cards[taps % cards.length].node;
		}
		const [menu] = engine.scene.canvas.find("[FloatingMask]")?.getComponentsInChildren(Floating_ItemOp) ?? [];
		if (menu?.nd_hand.isLive) return menu.nd_hand;

		const pointer = UIMgr.IsOpening(EnumWindowType.eGuidePoint) && UIMgr.GetWindowBehavior(EnumWindowType.eGuidePoint);
		if (pointer) {
			return toWorld(pointer.Node_Finger.isLive ? pointer.Node_Finger : pointer.Node_HightLight, { x: 0, y: 0 });
		}

		const { x, y } = boxInWorld(UIMgr.GetWindowBehavior(EnumWindowType.eGuideDialog)?.Node_DialogContent as Node);
		return { x: x + 20, y: y + 20 };
	}
}

/** Heights of the areas that the top bar and the bottom bar can cover, in design units. */
const BARS = { top: 146, bottom: 132 };

function isTargetVisible(): boolean {
	const { UIMgr } = BFW;
	const pointer = UIMgr.IsOpening(EnumWindowType.eGuidePoint) && UIMgr.GetWindowBehavior(EnumWindowType.eGuidePoint);
	if (!pointer) return true;

	const place = toWorld(pointer.Node_Finger.isLive ? pointer.Node_Finger : pointer.Node_HightLight, { x: 0, y: 0 });
	const { width, height } = engine.scene.canvas;
	if (!boxContains({ x: 0, y: 0, width, height }, place)) return false;

	const dialog = UIMgr.IsOpening(EnumWindowType.eGuideDialog) && UIMgr.GetWindowBehavior(EnumWindowType.eGuideDialog);
	const isInTown = /^10/.test(TSubGuide.row(Managers.GuideMgr.CurSubGuideId).node_key);
	const isUnderBar = place.y < BARS.bottom || place.y > height - BARS.top;
	if (isInTown && (isUnderBar || CommonHelper.HasOpenWindow([]))) return false;
	return !dialog || !boxContains(boxInWorld(dialog.Node_DialogContent), place);
}
