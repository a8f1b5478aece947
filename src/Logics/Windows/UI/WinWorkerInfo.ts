/*
 * Shows one worker and redraws itself after the player hires, resets or levels the worker. OnOpen
 * stores the worker that the other methods read, so it has to run before them. UpdateUI fills in
 * what belongs to the worker as a whole and then calls UpdateLv, which handles the parts that
 * depend on level and ownership. Item changes call UpdateLv alone, so they don't load the pictures
 * or fill the skill list again.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { WinWorkerInfoBehavior } from "../Behavior/WinWorkerInfoBehavior";
import { askToResetWorker, canResetWorker } from "../resetWorker";

const RESET_QUESTION = "技能点错了？没事儿我能免费帮你重置,所有消耗返还，谁叫你是我的上帝呢~";
/** Vertical position of the skill list for hired workers and for other workers, in design units. */
const SKILLS_Y = { owned: -37, forHire: 20 };
/** Height of the window's frame without skills, and height of each skill, in design units. */
const HEIGHT = { owned: 510, forHire: 566, skill: 142 };

/** Window of a single worker, with the worker's skills. The player can also hire the worker here. */
@BFW.Decorator.RegisterWindow
export class WinWorkerInfo extends BFW_Window<WinWorkerInfoBehavior> {
	protected override mKey: string = EnumWindowType.eWorkerInfo;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	private worker!: WorkerInfo;

	override OnLoad(): void {
		const { Button_close, Button_reset, ProgressAnim_progress } = this.Behavior;
		this.onTap(Button_close, this.close);
		this.onTap(Button_reset, this.OnResetClick);
		ProgressAnim_progress.AnimCallBack = () => this.showLevelText();
	}

	override OnOpen(worker: WorkerInfo): void {
		this.worker = worker;
		// Comes before UpdateUI, which moves the bar with SetVal. Otherwise the bar would start
		// from the experience of the worker shown before.
		this.showExpWithoutAnimation();
		this.UpdateUI();
		this.onEvent(EnumItemEvent.eItemChange, this.UpdateLv);
	}

	/** Releases the worker's portrait. There are many large portraits, which would fill the memory. */
	override OnClose(): void {
		const { Sprite_icon } = this.Behavior;
		// The local variable keeps the reference, because the sprite must let go of the picture
		// before the asset is released.
		const portrait = Sprite_icon.picture;
		Sprite_icon.picture = null;
		BFW.LoadMgr.ReleaseAsset(portrait);
	}

	private UpdateUI(): void {
		const { worker } = this;
		const { Label_name, Label_build, Label_Info, Sprite_card, Sprite_icon, Sprite_buildicon } = this.Behavior;
		Label_name.text = worker.config.name;
		Label_build.text = `(${worker.buildName})`;
		Label_Info.text = worker.config.desc;
		Sprite_buildicon.material = worker.storeId === 0 ? "sprite-gray" : "sprite-normal";
		CommonHelper.SetSpriteFrame(Sprite_card, CommonHelper.GetWorkerQualityImg(worker.quality));
		CommonHelper.SetSpriteFrame(Sprite_icon, worker.Lihui);
		CommonHelper.SetSpriteFrame(Sprite_buildicon, worker.buildIcon);
		this.UpdateLv();
		this.Behavior.WinSkillLayout_skillList.Update(worker);
	}

	private UpdateLv(): void {
		const { worker } = this;
		const { Node_frame, Node_top, Node_skill, Button_reset, ProgressAnim_progress } = this.Behavior;
		// A true isLock selects the layout for a hired worker. With 3 skills the frame is 510 + 3
		// * 142 = 936 high, and for a worker to hire it is 566 + 426 = 992.
		const kind = worker.isLock ? "owned" : "forHire";
		Node_frame.height = HEIGHT[kind] + HEIGHT.skill * worker.skills.length;
		Node_skill.y = SKILLS_Y[kind];
		Node_top.active = worker.isLock;
		Button_reset.node.active = canResetWorker(worker);
		// A worker without level data leaves the bar as it is, but the level text is still
		// updated.
		if (worker.lv) ProgressAnim_progress.SetVal(worker.lv.exp, worker.lv.needUpgradeExp);
		this.showLevelText();
		// The callback redraws everything, not just the level, because a purchase can switch the
		// layout between the two kinds.
		this.Behavior.WorkerBuyButton_BuyBtn.UpdateUI(worker, () => {
			this.showExpWithoutAnimation();
			this.UpdateUI();
		});
	}

	private showLevelText(): void {
		this.Behavior.Label_Lv.text = this.worker.LvStr;
	}

	private showExpWithoutAnimation(): void {
		const { lv } = this.worker;
		if (lv) this.Behavior.ProgressAnim_progress.Init(lv.exp, lv.needUpgradeExp);
	}

	private OnResetClick(): void {
		askToResetWorker(this.worker, RESET_QUESTION, () => {
			this.showExpWithoutAnimation();
			this.UpdateUI();
		});
	}
}
