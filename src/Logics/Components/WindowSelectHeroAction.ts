/*
 * Animates the cards, the window and its mask. On opening, the layout gives each card its place,
 * then the card is moved to `Node_find` in the HUD and flies back. On closing, the cards leave
 * sideways while the window and mask fade out. Both go through `play`, whose promise waits for the
 * tweens of that animation.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { BFW_WindowAction_Component } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowAction_Component";
import type { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Layout } from "@/Engine/Layout/Layout";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { convert } from "@/Engine/Scene/Space";
import { type Tween, tween } from "@/Engine/Tween/Tween";

/** Members of the hero selection window that its animations use. */
interface CardWindow extends BFW_Window<BFW_WindowBehavior & { Layout_HeroContainer: Layout }> {
	readonly HeroItemList: readonly { readonly Node: Node; readonly IsSelect: boolean }[];
}

const SECONDS = 0.5;

/** Opening and closing animations of the hero selection window. */
export class WindowSelectHeroAction extends BFW_WindowAction_Component {
	private mTweenList: Tween<Node>[] = [];

	override async PlayOpenAction(): Promise<void> {
		const { Behavior, HeroItemList, SelfMask } = this.cardWindow;
		// Must come before the places are read. After a closing, the cards still lie at the sides,
		// and those positions would become their goals.
		layOutOnce(Behavior.Layout_HeroContainer);

		const hud = BFW.UIMgr.GetWindowBehavior(EnumWindowType.eHud) as BFW_WindowBehavior & { Node_find: Node };
		const cards = HeroItemList.map(({ Node: card }, index) => {
			const { x, y } = card;
			// A card's position is relative to its parent, so the origin of `Node_find` is
			// converted to that space.
			const start = convert({ x: 0, y: 0 }, hud.Node_find, card.parent ?? this.node);
			card.setPosition(start.x, start.y);
			// Keeps the card invisible during its delay, which grows by 0.1 s per card.
			card.setScale(0);
			return tween<Node>(card)
				.delay(0.1 * index)
				.set({ scale: 0.2 })
				.to(SECONDS, { x, y, scale: 1 });
		});
		// Undoes the fade of the last closing. The window shows at once, while the mask appears
		// only in the second half second.
		this.node.opacity = 255;
		SelfMask.node.opacity = 0;
		const mask = tween<Node>(SelfMask.node).delay(SECONDS).to(SECONDS, { opacity: 255 });
		await this.play([...cards, mask]);
	}

	override async PlayCloseAction(): Promise<void> {
		const { HeroItemList, SelfMask } = this.cardWindow;
		const { width } = engine.scene.canvas;
		const leave = ({ Node, IsSelect }: CardWindow["HeroItemList"][number]) =>
			tween<Node>(Node).to(SECONDS, { x: IsSelect ? width : -width });
		const fade = [this.node, SelfMask.node].map((node) => tween<Node>(node).to(SECONDS, { opacity: 0 }));
		await this.play([...HeroItemList.map(leave), ...fade]);
	}

	private get cardWindow(): CardWindow {
		return this.Window as CardWindow;
	}

	private async play(tweens: Tween<Node>[]): Promise<void> {
		// Stops the previous animation first, so that an opening and a closing never pull the same
		// cards in two directions.
		for (const running of this.mTweenList) running.stop();
		this.mTweenList = tweens;
		await Promise.all(tweens.map((one) => one.start()));
	}
}

/** Puts the cards in their places, then turns the layout off so that the cards can move. */
function layOutOnce(layout: Layout): void {
	// The previous opening left the layout off.
	layout.enabled = true;
	layout.layoutNow();
	layout.enabled = false;
}
