import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { C_Sponsor } from "@/Logics/MVCS/Control/C_Sponsor";
import type { WinSponsorBehavior } from "../Behavior/WinSponsorBehavior";

/** Window of the sponsor. Offers some gold for free, or much more gold for an ad. */
@BFW.Decorator.RegisterWindow
export class WinSponsor extends BFW_Window<WinSponsorBehavior> {
	protected override mKey: string = EnumWindowType.eSponsor;
	protected override mLayerType = EnumWindowLayerType.eThirdUI;
	private mC_Sponsor!: C_Sponsor;
	/**
	 * Gold that the window offers without an ad. 0 after the player has taken the gold. Stored here, because the sponsor
	 * can leave during the ad.
	 */
	private mOffer = 0;

	override OnLoad(): void {
		this.mC_Sponsor = Get(C_Sponsor);
		this.Behavior.ADStateComponent_ad.adEndCallback = () => this.take(2);
	}

	override OnOpen(): void {
		const { RichText_tip, Label_num1, Label_num2, Label_Rate, Button_close, Button_sure } = this.Behavior;
		const { Reward, Rate, Tips } = this.mC_Sponsor;
		this.mOffer = Reward;
		this.UpdateTime();
		RichText_tip.text = Tips;
		Label_num1.text = `X${Reward}`;
		Label_num2.text = `X${Reward * Rate}`;
		Label_Rate.text = `${Rate}倍奖励`;
		this.onTap(Button_close, this.close);
		this.onTap(Button_sure, () => this.take(1));
	}

	override OnUpdate(): void {
		this.UpdateTime();
		if (!this.mC_Sponsor.IsComeIn() && !this.Action.IsPlaying) this.close();
	}

	private UpdateTime(): void {
		this.Behavior.Label_ttime.text = `(${this.mC_Sponsor.LeaveTimeStr})`;
	}

	private async take(type: 1 | 2): Promise<void> {
		const offer = this.mOffer;
		this.mOffer = 0;
		await this.mC_Sponsor.RecivedReward(type, offer);
		this.close();
	}
}
