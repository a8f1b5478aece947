import { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { EnumWindowType, TSubGuide } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { boxContains, type Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld, toWorld } from "@/Engine/Scene/Space";
import { Managers } from "@/Logics/Managers/Managers";
import { Floating_ItemOp } from "@/Logics/Windows/Floating/Floating_ItemOp";
import type { Town } from "../Town";
import { Save } from "./Save";

/** Largest number of taps in one guide step. No guide step needs as many taps. */
const TAPS = 30;

/** Player who does not know the game, and taps only where the guide's hand or text is. */
export class Follower {
	/** State of the game after each guide step, in order. */
	readonly saves: Save[] = [];
	/** Ids of the guide steps whose target was outside the screen, under a bar or behind the guide's text. */
	readonly hidden: number[] = [];

	constructor(
		private readonly town: Town,
		/** Waiting time before each guide step, in seconds. */
		private readonly thinking = 0,
	) {}

	get steps(): number[] {
		return this.saves.map(({ step }) => step);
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
		const before = new Save(town, step);
		if (!isPlaceFree()) this.hidden.push(step);
		await town.run(this.thinking, 0.1);
		for (let taps = 0; this.step === step; taps++) {
			if (taps > TAPS) throw new Error(`Step ${step} doesn't end, wherever one taps.`);
			town.fingers.tap(this.place(taps));
			await town.run(0.5, 0.1);
		}
		this.saves.push(new Save(town, step, before));
	}

	private get isShown(): boolean {
		if (BFW.UIMgr.IsOpening(EnumWindowType.eGameCG)) return true;
		const mask = BFW.UIMgr.GetLayerNode(EnumWindowLayerType.eGuide)?.find("[GuideClickMask]");
		return this.step > 0 && mask?.isLive === true;
	}

	/**
	 * Returns the place to tap for the current guide step: the cartoon's button, a hero card, the place of the guide's
	 * hand or frame, or the guide's text.
	 */
	private place(taps: number): Point | Node {
		const { UIMgr } = BFW;
		const cartoon = UIMgr.IsOpening(EnumWindowType.eGameCG) && UIMgr.GetWindowBehavior(EnumWindowType.eGameCG);
		if (cartoon) return cartoon.Node_next;

		if (UIMgr.IsOpening(EnumWindowType.eSelectHero) && !UIMgr.IsOpening(EnumWindowType.eGuideDialog)) {
			const cards = UIMgr.GetWindow(EnumWindowType.eSelectHero)?.Node.getComponentsInChildren(Button) ?? [];
			return cards[taps % cards.length].node;
		}
		const [menu] = engine.scene.canvas.find("[FloatingMask]")?.getComponentsInChildren(Floating_ItemOp) ?? [];
		if (menu?.nd_hand.isLive) return menu.nd_hand;

		const sign = UIMgr.IsOpening(EnumWindowType.eGuidePoint) && UIMgr.GetWindowBehavior(EnumWindowType.eGuidePoint);
		if (sign) return toWorld(sign.Node_Finger.isLive ? sign.Node_Finger : sign.Node_HightLight, { x: 0, y: 0 });

		const { x, y } = boxInWorld(UIMgr.GetWindowBehavior(EnumWindowType.eGuideDialog)?.Node_DialogContent as Node);
		return { x: x + 20, y: y + 20 };
	}
}

/** Height of the bars that cover the top and the bottom of the town, in design units. */
const BARS = { top: 146, bottom: 132 };

function isPlaceFree(): boolean {
	const { UIMgr } = BFW;
	const sign = UIMgr.IsOpening(EnumWindowType.eGuidePoint) && UIMgr.GetWindowBehavior(EnumWindowType.eGuidePoint);
	if (!sign) return true;

	const place = toWorld(sign.Node_Finger.isLive ? sign.Node_Finger : sign.Node_HightLight, { x: 0, y: 0 });
	const { width, height } = engine.scene.canvas;
	if (!boxContains({ x: 0, y: 0, width, height }, place)) return false;

	const words = UIMgr.IsOpening(EnumWindowType.eGuideDialog) && UIMgr.GetWindowBehavior(EnumWindowType.eGuideDialog);
	const isInTown = /^10/.test(TSubGuide.row(Managers.GuideMgr.CurSubGuideId).node_key);
	if (isInTown && (place.y < BARS.bottom || place.y > height - BARS.top)) return false;
	return !words || !boxContains(boxInWorld(words.Node_DialogContent), place);
}
