import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TBuilding, type TBuildingRow } from "@/Datas/TableConfig";
import type { Animation } from "@/Engine/Animation/Animation";
import { Particles } from "@/Engine/Animation/Particles";
import { Skeleton } from "@/Engine/Animation/Skeleton";
import type { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import type { Layout } from "@/Engine/Layout/Layout";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { quadOut, type Tween, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import type { StoreProfitComponent } from "@/Logics/Components/StoreProfitComponent";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { BuildingPartial } from "@/Logics/Games/MainScene/BuildingPartial";
import type { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { M_Build } from "@/Logics/MVCS/Model/M_Build";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { COUNT_DOWN_INTERVAL_MS } from "@/Logics/Windows/countDownInterval";
import { Util_String } from "@/Utils/Util_String";
import { WinBuildUnlockOpenParam } from "../../UI/WinBuildUnlock";

const JUMPS_S = 1.2;

/** Building on the map. Shows a lock while the building is locked, and the profit if the building is a store. */
export class GameBuildItem extends Component {
	@stored btnOpen!: Button;
	@stored spBuildIcon!: Sprite;
	@stored spName!: Sprite;
	@stored spine!: SkeletonPlayer;
	/** Picture of the building while it is locked. */
	@stored ssf_build_icon!: StateSpriteFrame;
	@stored rp_build!: RedPointComponent;

	@stored nd_level_lock!: Node;
	@stored lb_level_lock!: Label;
	@stored btn_level_lock!: Button;
	@stored ssf_level_lock!: StateSpriteFrame;
	@stored nd_money_lock!: Node;
	@stored lb_money_lock!: Label;
	@stored btn_money_lock!: Button;
	@stored nd_lock_countdown!: Node;
	@stored lb_lock_countdown!: Label;
	@stored btn_count_down!: Button;
	@stored ani_building!: Animation;

	@stored lyMoney!: Layout;
	@stored lbMoney!: StoreProfitComponent;
	@stored btnMoney!: Button;
	@stored nd_coin!: Node;

	@stored gc_click!: GuideComponent_RectPoint;
	@stored gc_unlock!: GuideComponent_RectPoint;

	private mBuildId = 0;
	private mConfig!: TBuildingRow;
	private mM_Build!: M_Build;
	private mFunOpen: (() => void) | null = null;
	/** Parts of the building that were moved to other layers of the map. */
	private readonly mComs: BuildingPartial[] = [];
	private mCountDown = 0;
	private mCollectCount = 0;
	private mJumps: Tween<Node> | null = null;

	async Init(itemList: readonly Item[], buildId: number): Promise<void> {
		this.mBuildId = buildId;
		this.mConfig = TBuilding.row(buildId);
		this.mM_Build = Get(M_Build);
		const { icon_pos, name_pos, coin_pos, sign_pos, lock_door_pos } = this.mConfig;

		// An empty position means that the building is already part of the scenery, like the arena.
		this.btnOpen.node.active = icon_pos.length > 0;
		this.loadPictures();
		this.moveToLayer(this.spName.node, name_pos);

		this.UpdateItemList(itemList);
		this.UpdateProfit(0);
		this.lyMoney.node.setPosition(...coin_pos);
		this.nd_coin.setPosition(...coin_pos);

		this.moveToLayer(this.nd_level_lock, sign_pos);
		this.moveToLayer(this.nd_money_lock, sign_pos);
		if (lock_door_pos.length === 2) this.nd_level_lock.setPosition(...lock_door_pos);
		this.UpdateLock();

		this.rp_build.RegisterWithId(EnumRedPointKey.eBuild_Red, buildId);
		this.gc_click.GuideNodeIndex = buildId;
		this.gc_unlock.GuideNodeIndex = buildId;
		this.loadSpine();
		this.listen();
	}

	override onDestroy(): void {
		for (const button of this.buttons) button.targetOff(this);
		BFW.EventMgr.OffTarget(this);
		engine.timers.clear(this.mCountDown);
	}

	SetFunOpen(open: () => void): void {
		this.mFunOpen = open;
	}

	/** Does nothing, because buildings show no items. */
	UpdateItemList(_itemList: readonly Item[]): void {}

	/**
	 * Shows the store's profit in a bubble. A new bubble grows slowly. Otherwise it would flicker if the profit is
	 * collected immediately.
	 */
	UpdateProfit(profit: number): void {
		const { node } = this.lyMoney;
		if (profit > 0 && !node.active) {
			node.setScale(0);
			tween(node).to(0.3, { scale: 1 }, quadOut).start();
		}
		node.active = profit > 0;
		this.lbMoney.SetTargetValue(profit);
	}

	/**
	 * Shows either the building or its lock. Call this after showing or hiding the node, because some parts are in other
	 * layers.
	 */
	UpdateLock(): void {
		const { mBuildId, mConfig } = this;
		const isUnlocked = CommonHelper.IsUnlockBuilding(mBuildId);
		const isWaiting = !isUnlocked && this.mM_Build.IsUnlocking(mBuildId);
		const isTooEarly = !CommonHelper.IsPlayerReachLevel(mConfig.unlock_level);
		const isHere = this.node.active;
		if (isUnlocked && this.ani_building.node.active) this.playBuilt();

		this.spBuildIcon.node.active = isUnlocked;
		this.spName.node.active = isUnlocked && isHere;
		this.spine.node.active = isUnlocked && isHere;
		this.nd_level_lock.active = !isUnlocked && !isWaiting && isTooEarly;
		this.nd_money_lock.active = !isUnlocked && !isWaiting && !isTooEarly;
		this.nd_lock_countdown.active = isWaiting && !isTooEarly;
		this.ani_building.node.active = isWaiting;
		this.ssf_build_icon.node.active = !isUnlocked && mConfig.lock_build_icon !== "";
		engine.timers.clear(this.mCountDown);
		if (isUnlocked) return;

		this.lb_level_lock.text = `${mConfig.unlock_level}级`;
		this.lb_money_lock.text = Util_String.TransformNumber(mConfig.unlock_cost[1]);
		this.lb_lock_countdown.text = "";
		if (mConfig.lock_door_icon_name) this.ssf_level_lock.state = mConfig.lock_door_icon_name;
		if (mConfig.lock_build_icon) this.ssf_build_icon.state = mConfig.lock_build_icon;
		this.mCountDown = engine.timers.setInterval(() => this.countDown(), COUNT_DOWN_INTERVAL_MS);
	}

	ShowNode(): void {
		this.node.active = true;
		this.UpdateLock();
	}

	HideNode(): void {
		this.node.active = false;
		this.UpdateLock();
	}

	/** Makes the building's lock jump, so that the player finds it among the other locks on the map. */
	JumpLock(): void {
		const lock = [this.nd_level_lock, this.nd_money_lock, this.nd_lock_countdown].find(({ active }) => active);
		if (!lock || this.mJumps?.isRunning) return; // A second jump would start in the air, and the lock would stay there.

		this.mJumps = tween(lock).jump(JUMPS_S, { height: 26, jumps: 3 });
		this.mJumps.start();
	}

	/**
	 * Loads the pictures that the building shows after it is unlocked. They are less urgent if the player's level is
	 * still too low for the building.
	 */
	private async loadPictures(): Promise<void> {
		const { icon, icon_text_name, icon_effect, unlock_level } = this.mConfig;
		if (!CommonHelper.IsPlayerReachLevel(unlock_level)) await engine.fileLoading.untilFinished();
		showPicture(this.spBuildIcon, icon);
		showPicture(this.spName, icon_text_name);
		await engine.fileLoading.untilFinished(); // The glow that marks the building can appear later than the town.
		const glow = this.rp_build.node.getComponent(Sprite);
		if (glow) showPicture(glow, icon_effect);
	}

	private get buttons(): Button[] {
		return [this.btnOpen, this.btnMoney, this.btn_level_lock, this.btn_money_lock, this.btn_count_down];
	}

	private listen(): void {
		for (const button of this.buttons) button.targetOff(this);
		// Must run before the button shrinks. Otherwise the building's parts in other layers would not return to their old
		// size.
		this.btnOpen.on("touch-start", this.ScaleChange, this);
		this.btnOpen.on("click", this.OnOpenClick, this);
		this.btnMoney.on("click", this.CollectProfit, this);
		this.btn_level_lock.on("click", this.OnLevelLockClick, this);
		this.btn_money_lock.on("click", this.OnMoneyLockClick, this);
		this.btn_count_down.on("click", this.OnCountDownClick, this);
		this.btnOpen.node.on("scale-changed", this.ScaleChange, this);
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreCollectProfit, this.ShowCollect, this);
	}

	private moveToLayer(part: Node, [x, y]: readonly number[]): void {
		const partial = part.getComponent(BuildingPartial);
		if (!partial) return;

		partial.Show({ x: x ?? 0, y: y ?? 0 });
		this.mComs.push(partial);
	}

	/** Plays the sound and the animation for a building that has just been finished. */
	private playBuilt(): void {
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.elevelup);
		const { node } = this.spBuildIcon;
		node.setScale(0.2);
		tween(node).to(0.25, { scale: 1.15 }, quadOut).to(0.15, { scale: 1 }).start();
	}

	private async loadSpine(): Promise<void> {
		const { spine_path, spine_pos } = this.mConfig;
		if (!spine_path) return;

		this.spine.skeleton = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(spine_path, Skeleton);
		if (!this.isValid) return;
		this.spine.play("animation", true);
		this.moveToLayer(this.spine.node, spine_pos);
	}

	private countDown(): void {
		if (CommonHelper.IsUnlockBuilding(this.mBuildId)) engine.timers.clear(this.mCountDown);
		else if (this.mM_Build.IsUnlocking(this.mBuildId)) {
			this.lb_lock_countdown.text = this.mM_Build.GetUnlockingTime(this.mBuildId);
		}
	}

	/** Opens the building's window. Does nothing while the building is locked. */
	private OnOpenClick(): void {
		const locks = [this.nd_level_lock, this.nd_money_lock, this.nd_lock_countdown];
		if (!locks.some(({ active }) => active)) this.mFunOpen?.();
	}

	private CollectProfit(): void {
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eCollectGold);
		Get(M_BuildStore).CollectProfit(this.mBuildId);
		this.Collect();
	}

	private OnLevelLockClick(): void {
		this.openUnlock();
	}

	private OnMoneyLockClick(): void {
		this.openUnlock();
	}

	private openUnlock(): void {
		BFW.UIMgr.Open(EnumWindowType.eBuildUnlock, new WinBuildUnlockOpenParam(this.mBuildId));
	}

	private OnCountDownClick(): void {
		BFW.UIMgr.Open(EnumWindowType.eBuildAd, this.mBuildId);
	}

	/** Shows flying coins if this store's profit was collected automatically. */
	private ShowCollect(storeId: number): void {
		if (storeId === this.mBuildId) this.Collect();
	}

	private ScaleChange(): void {
		for (const part of this.mComs) part.FollowScale(this.btnOpen.node);
	}

	/** Shows flying coins for a moment. Another call during that time makes the coins fly longer. */
	private async Collect(): Promise<void> {
		const coins = this.nd_coin.getComponent(Particles);
		if (!coins) return;

		const count = ++this.mCollectCount;
		this.nd_coin.active = true;
		coins.restart();
		await engine.waits.wait(coins.lifetime * coins.totalCount);
		if (count === this.mCollectCount) this.nd_coin.active = false;
	}
}

/** Loads a picture for the sprite. Does nothing if the building has no such picture. */
function showPicture(sprite: Sprite, path: string): void {
	if (path) CommonHelper.SetSpriteFrame(sprite, path);
}
