import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { Particles } from "@/Engine/Animation/Particles";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { convert } from "@/Engine/Scene/Space";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { Util_String } from "@/Utils/Util_String";
import { CustomerQueue } from "./CustomerQueue";
import type { StaffSeat } from "./StaffSeat";
import type { WinBuildStoreCargoItem } from "./WinBuildStoreCargoItem";
import type { WinBuildStoreFlyCargo } from "./WinBuildStoreFlyCargo";

/** Distance between the centres of two cargo slots, in design units. */
const CARGO_PITCH = 126;

/** Row of the store window: one staff seat, the queue of its customers, and its goods. */
export class WinBuildStoreItem extends Component {
	@stored nodeBg!: StateSpriteFrame;
	@stored staffSeat!: StaffSeat;

	@stored nodeHero!: Node;
	@stored nodeHeroFoot!: Node;
	@stored sp_footprint!: Node;
	/** Customer seat that is for sale. All customer seats have the width of this node. */
	@stored nodeHeroShadow!: Node;
	@stored btnUnlockHero!: Button;
	@stored nodeHeroPrice!: Node;
	@stored lbHeroUnlockCost!: Label;
	@stored adcpt!: ADStateComponent;
	@stored ndHeroFinger!: Node;

	@stored nodeCargo!: Node;
	@stored nodeCargoItem!: WinBuildStoreCargoItem;
	@stored ndFlyCargo!: WinBuildStoreFlyCargo;
	/** Node to which sold goods fly. */
	@stored ndFlyAim!: Node;
	@stored ndOutputCoin!: Particles;

	/** Null while the row is hidden. */
	private mBuildStore: BuildStore | null = null;
	private mStaffIndex = 0;
	private mQueue!: CustomerQueue;
	private mIsUnlockHeroAction = false;

	override onLoad(): void {
		const { nodeHero, nodeHeroFoot, sp_footprint, nodeHeroShadow } = this;
		this.mQueue = new CustomerQueue({
			heroes: nodeHero,
			footprints: nodeHeroFoot,
			footprint: sp_footprint,
			width: nodeHeroShadow.width,
		});
		this.adcpt.adEndCallback = () => this.OnUnlockHeroClick();
	}

	override onDisable(): void {
		this.mQueue.Stop();
		this.mBuildStore = null;
		this.ndFlyCargo.node.active = false;
	}

	override update(dt: number): void {
		this.mQueue.Update(dt);
	}

	Show(store: BuildStore, staffIndex: number): void {
		// Goods may still be flying to a customer of the previous store.
		if (store !== this.mBuildStore) this.ndFlyCargo.node.active = false;
		this.mBuildStore = store;
		this.mStaffIndex = staffIndex;
		this.mIsUnlockHeroAction = false;
		this.nodeBg.state = staffIndex === 0 ? "big" : "small";
		this.staffSeat.Show(store, staffIndex);
		this.ShowHero();
		this.ShowCargo();
	}

	/** Updates the row if the staff seat has a new worker. */
	CheckStaff(): void {
		if (!this.staffSeat.IsOutdated) return;

		this.staffSeat.EmployStaff();
		this.ShowHero();
		this.ShowCargo();
	}

	UpdateFinger(): void {
		this.staffSeat.ShowFinger();
		this.ShowCargo();
		this.UpdateLockHero();
	}

	// ---- the customers

	/** Shows the customers, and the customer seat that is for sale. Changes are animated if `isLive` is true. */
	ShowHero(isLive = false): void {
		this.mQueue.Show(this.mHeroSlots, isLive);
		this.UpdateLockHero();
	}

	/** Updates the customer seat that is for sale. Does nothing during a purchase. */
	UpdateLockHero(): void {
		if (this.mIsUnlockHeroAction) return;

		const { nodeHero, nodeHeroShadow, lbHeroUnlockCost, adcpt, ndHeroFinger } = this;
		const seat = this.mHeroSlots.find(({ state }) => state === EnumStoreHeroSlotState.eLock);
		if (seat) {
			const { index, unlockProp, unlockPropCount, isShowGuide } = seat;
			const place = convert({ x: this.mQueue.CalcHeroPosX(index), y: 0 }, nodeHero, this.node);
			nodeHeroShadow.x = place.x;
			lbHeroUnlockCost.text = Util_String.TransformNumber(unlockPropCount);
			adcpt.SetCost([unlockProp, unlockPropCount]);
			ndHeroFinger.active = isShowGuide;
		}
		nodeHeroShadow.active = seat !== undefined;
	}

	HeroBuyingShowCD(): void {
		this.mQueue.mBuyingHero?.BeginBuying();
	}

	/** Buys the locked customer seat. If that succeeds, plays an animation. */
	private async OnUnlockHeroClick(): Promise<void> {
		const { mBuildStore: store, mStaffIndex, nodeHeroShadow } = this;
		const seat = this.mHeroSlots.at(-1);
		if (!store || seat?.state !== EnumStoreHeroSlotState.eLock || this.mIsUnlockHeroAction) return;

		this.mIsUnlockHeroAction = true;
		if (await Get(M_BuildStore).UnlockHero(store.id, mStaffIndex)) {
			this.btnUnlockHero.node.active = false;
			this.ndHeroFinger.active = false;
			await tween(nodeHeroShadow).to(0.2, { scale: 5, opacity: 0 }).start();
			nodeHeroShadow.setScale(1);
			nodeHeroShadow.opacity = 255;
			this.btnUnlockHero.node.active = true;
			Get(M_BuildStore).AfterUnlockHero(store.id, mStaffIndex, seat);
		}
		this.mIsUnlockHeroAction = false;
		if (this.mBuildStore) this.ShowHero();
	}

	private get mHeroSlots() {
		return (this.isEmployed && this.mBuildStore?.heros[this.mStaffIndex]) || [];
	}

	// ---- the goods, and the worker who makes them

	ShowCargo(): void {
		const { mBuildStore: store, mStaffIndex, mCargoSlots, nodeCargoItem, nodeCargo } = this;
		if (!store) return;

		showRows({ template: nodeCargoItem, parent: nodeCargo, name: "cargo" }, mCargoSlots, (item, _, index) => {
			item.node.x = index * CARGO_PITCH;
			item.Show(store, mStaffIndex, index);
		});
	}

	/** Lets sold goods fly to the customer. Replaces goods that are still flying. */
	SellCargo(cargoIndex: number): void {
		const { ndFlyCargo, ndFlyAim, nodeCargo } = this;
		const icon = this.mCargoSlots[cargoIndex]?.icon;
		const from = nodeCargo.children[cargoIndex];
		if (!icon || !from) return;

		const { node } = ndFlyCargo;
		const { x, y } = convert({ x: 0, y: 0 }, from, this.node);
		CommonHelper.SetSpriteFrame(node.getComponent(Sprite) as Sprite, icon);
		node.setPosition(x, y);
		node.angle = 0;
		node.active = true;
		ndFlyCargo.SetPos({ x: ndFlyAim.x, y: ndFlyAim.y });
		ndFlyCargo.SetCallBack(() => this.showPayment());
	}

	/** Shows that the customer pays: coins fly up, and the customer smiles. */
	private showPayment(): void {
		this.ndOutputCoin.restart();
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eGetMoney);
		this.mQueue.mBuyingHero?.Smile();
	}

	private get mCargoSlots() {
		return (this.isEmployed && this.mBuildStore?.cargos[this.mStaffIndex]) || [];
	}

	private get isEmployed(): boolean {
		return this.mBuildStore?.staffs[this.mStaffIndex].state === EnumStoreStaffSlotState.eEmployed;
	}
}
