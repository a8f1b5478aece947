import { engine } from "@/Engine/Running";
import { quadOut, tween } from "@/Engine/Tween/Tween";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import type { StoreHeroSlot } from "@/Logics/Games/Build/StoreHeroSlot";
import type { HeroBehavior } from "@/Logics/Games/MainScene/Role/Hero/HeroBehavior";

const RIGHT = { x: 1, y: 0 };
const MOVE_UP_S = 1;
const LEAVE_S = 0.25;
/** Duration and length of a new customer's walk to the seat, in seconds and design units. */
const [WALK_IN_S, WALK_IN_DISTANCE] = [0.5, 60];

/** Customer in the queue of a store. The object is later used again for other customers. */
export class Customer {
	private seat: StoreHeroSlot | null = null;
	private shownTargetId = 0;
	private isSmiling = false;
	/** Horizontal position where the customer stands or walks to, in design units. */
	private x = 0;
	private isWalking = false;

	/** `heroId` is the id of the hero that the view shows. */
	constructor(
		private readonly view: HeroBehavior,
		public heroId: number,
	) {}

	LineUpHero(seat: StoreHeroSlot, x: number, isLive: boolean): void {
		const { view } = this;
		const isNew = seat !== this.seat;
		this.seat = seat;
		view.node.active = true;
		view.node.name = `hero_build_${seat.index}`;
		view.SetZIndex(seat.index);
		if (this.heroId !== seat.id) this.changeHero(seat.id);
		// A customer who smiled when the window closed may already be buying again.
		if (isNew || !isLive) this.isSmiling = false;
		if (!this.isSmiling) this.showThoughts();

		if (!isLive) this.stand(x);
		else if (isNew) this.walkIn(x);
		else if (x !== this.x) this.walk(x, MOVE_UP_S);
	}

	/** Shows the time until the purchase. If the customer was smiling, shows the wanted goods again. */
	BeginBuying(): void {
		this.isSmiling = false;
		this.showThoughts();
	}

	/** Shows that the customer is happy about the goods: a smile in the bubble, and a small jump. */
	Smile(): void {
		if (!this.seat) return;

		this.isSmiling = true;
		this.shownTargetId = 0;
		this.view.HideCD();
		this.view.ShowHappyBubble();
		this.resetBody();
		tween(this.view.Body)
			.to(0.1, { scaleY: 0.88 })
			.to(0.14, { scaleY: 1.1, y: 18 }, quadOut)
			.to(0.14, { scaleY: 1, y: 0 })
			.start();
	}

	Leave(): void {
		this.seat = null;
		this.view.node.name = "leaving";
		this.view.HideCD();
		engine.tweens.stopAllOf(this.view.node);
		// Not after an `await`, because a new customer can get this view in the frame in which the tween ends.
		tween(this.view.node)
			.to(LEAVE_S, { opacity: 0 })
			.call(() => this.Hide())
			.start();
	}

	Hide(): void {
		this.Stop();
		this.seat = null;
		this.view.node.active = false;
	}

	Stop(): void {
		engine.tweens.stopAllOf(this.view.node);
		this.resetBody();
	}

	Update(dt: number): void {
		this.view.Update(dt);
	}

	private async changeHero(heroId: number): Promise<void> {
		this.heroId = heroId;
		await this.view.ChangeAnimation(heroId);
		const { x, y } = this.view.node;
		this.view.SetNodePosition({ x, y }, RIGHT);
		if (this.isWalking) this.view.PlayAni_Move();
	}

	/** Shows the wanted goods. While the customer is buying, also shows the seconds until the purchase. */
	private showThoughts(): void {
		const { view, seat } = this;
		if (!seat) return;

		if (seat.state === EnumStoreHeroSlotState.eBuying) view.ShowCD(seat.BuyTime);
		else view.HideCD();
		if (seat.targetId !== this.shownTargetId) view.ShowItemBubble(seat.targetId);
		this.shownTargetId = seat.targetId;
	}

	private stand(x: number): void {
		const { view } = this;
		engine.tweens.stopAllOf(view.node);
		this.x = x;
		view.node.opacity = 255;
		view.SetNodePosition({ x, y: 0 }, RIGHT);
		if (this.isWalking) view.PlayAni_Idle();
		this.isWalking = false;
	}

	private walkIn(x: number): void {
		this.stand(x - WALK_IN_DISTANCE);
		this.view.node.opacity = 0;
		this.walk(x, WALK_IN_S);
	}

	private walk(x: number, seconds: number): void {
		const { view } = this;
		this.x = x;
		this.isWalking = true;
		engine.tweens.stopAllOf(view.node);
		view.PlayAni_Move();
		tween(view.node)
			.to(seconds, { x, opacity: 255 })
			.call(() => this.stand(x))
			.start();
	}

	private resetBody(): void {
		const { Body } = this.view;
		engine.tweens.stopAllOf(Body);
		Body.y = 0;
		Body.scaleY = 1;
	}
}
