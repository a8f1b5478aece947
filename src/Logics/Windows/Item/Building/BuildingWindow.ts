import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import type { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import { EnumWindowType } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { BuildingHead, type HeadView } from "./BuildingHead";

interface BuildingView extends BFW_WindowBehavior, HeadView {
	Button_SpecialFunction: Button;
	Button_BtnRepeatTip: Button;
	Button_Close: Button;
}

/** Base class for the windows of stores and caves. Handles the upper part of these windows. */
export abstract class BuildingWindow<View extends BuildingView> extends BFW_Window<View> {
	protected mHead!: BuildingHead;

	override OnLoad(): void {
		this.mHead = new BuildingHead(this.Behavior);
	}

	override OnUpdate(dt: number): void {
		this.mHead.OnUpdate(dt);
	}

	override OnClose(): void {
		this.mHead.StopUpLevelAction();
	}

	/** Updates the number of slots that can produce automatically. The number depends on the building's skills. */
	protected abstract UpdateAutoTotal(): void;

	/** Adds the event listeners for the upper part of the window. Call this each time the window opens. */
	protected listenForHead(): void {
		const { mHead } = this;
		const { Button_SpecialFunction, Button_Close, Button_BtnRepeatTip } = this.Behavior;
		this.onTap(Button_SpecialFunction, () => mHead.OnSpecialFunctionClick());
		this.onTap(Button_BtnRepeatTip, () => mHead.ReaptTip());
		this.onTap(Button_Close, this.close);

		this.onEvent(EnumGlobalEvent.eBuildStoreUpdateLv, () => mHead.UpdateExp());
		this.onEvent(EnumGlobalEvent.eBuildStoreUpdateExp, () => mHead.UpdateExp());

		BFW.UIMgr.RegisterAfterCloseWindowEvent(this.OnWinClose, this);
		this.runOnClose(() => BFW.UIMgr.UnregisterAfterCloseWindowEvent(this.OnWinClose, this));
	}

	private OnWinClose(key: string): void {
		if (key === EnumWindowType.eStoreSkill || key === EnumWindowType.eChooseWorker) this.UpdateAutoTotal();
	}
}
