/*
 * Lets the player change the volumes and the push switches, read information pages and quit.
 * Opening copies the stored settings into the controls, and closing reads the controls back and
 * hands the values to the model. Between the two, the controls themselves hold the current values.
 * A slider changes the audio at once, while a switch only changes its look. The information pages
 * share one sheet, which shows one page at a time.
 */
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { ISDKPrivacyPolicy } from "@/Core/SDK/Base/parts";
import { SDK } from "@/Core/SDK/SDK";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Slider } from "@/Engine/Controls/Slider";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { configuredLinks } from "@/Logics/Defines/configuredLinks";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Setting } from "@/Logics/MVCS/Model/M_Setting";
import type { WinSettingBehavior } from "../Behavior/WinSettingBehavior";
import { WinTipParams } from "./WinTip";

/**
 * Text colours of a switch that is on and of one that is off.
 */
const [ON_COLOUR, OFF_COLOUR] = [0x2f8f3f, 0xa0622c];
/**
 * Heights of the shared sheet. A web page gets the taller sheet, and the pages built into the
 * window get the lower one.
 */
const [TEXT_PAGE_HEIGHT, WEB_PAGE_HEIGHT] = [470, 830];

/** Window with the settings, and with buttons for the legal pages and the customer service. */
@BFW.Decorator.RegisterWindow
export class WinSetting extends BFW_Window<WinSettingBehavior> {
	protected override mKey: string = EnumWindowType.eSetting;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	protected override mMaskType = EnumMaskType.eShare;
	private mM_Setting!: M_Setting;

	override OnLoad(): void {
		this.mM_Setting = Get(M_Setting);
	}

	override OnOpen(): void {
		const { MusicVol, SoundVol, IsPushChest, IsPushPower } = this.mM_Setting;
		const { Slider_music_bar, Slider_sound_bar, Label_music_num, Label_sound_num } = this.Behavior;
		this.Behavior.Label_uid.text = "";
		// Starts without an information page, whatever the nodes showed before.
		this.closePage();
		Slider_music_bar.progress = MusicVol;
		Slider_sound_bar.progress = SoundVol;
		// The labels must be filled here, because `onSlide` updates them only when a slider moves.
		Label_music_num.text = percent(MusicVol);
		Label_sound_num.text = percent(SoundVol);
		const { StateSpriteFrame_box, Label_box_state, StateSpriteFrame_power, Label_power_state } = this.Behavior;
		showSwitch(StateSpriteFrame_box, Label_box_state, IsPushChest);
		showSwitch(StateSpriteFrame_power, Label_power_state, IsPushPower);
	}

	override OnRegisterEvent(): void {
		const { Behavior } = this;
		this.onSlide(Behavior.Slider_music_bar, Behavior.Label_music_num, (volume) => {
			BFW.AudioMgr.Volume_Music = volume;
		});
		this.onSlide(Behavior.Slider_sound_bar, Behavior.Label_sound_num, (volume) => {
			BFW.AudioMgr.Volume_Effect = volume;
		});
		this.playSoundOnRelease(Behavior.Slider_sound_bar.node);
		// Changes only the look of the switch. The choice reaches the model in `OnClose`.
		this.onTap(Behavior.Button_box, () => toggleSwitch(Behavior.StateSpriteFrame_box, Behavior.Label_box_state));
		this.onTap(Behavior.Button_power, () => toggleSwitch(Behavior.StateSpriteFrame_power, Behavior.Label_power_state));
		this.onTap(Behavior.Button_kefu, () => BFW.UIMgr.Open(EnumWindowType.eKefu));
		this.onTap(Behavior.Button_yuyan, () => BFW.UIMgr.Open(EnumWindowType.eLanguage));

		this.onTap(Behavior.Button_yinsi, () => showPolicy("OpenPrivacyProtocol"));
		this.onTap(Behavior.Button_yonghu, () => showPolicy("OpenUserProtocol"));
		// The address is looked up at the tap, and a missing one leads to a toast instead of a
		// page.
		this.onTap(Behavior.Button_Sdk, () => this.showWebPage("第三方SDK列表", configuredLinks().sdkList));
		this.onTap(Behavior.Button_quanxian, () => this.showWebPage("系统权限", configuredLinks().permissions));
		this.onTap(Behavior.Button_qingdan, () => this.showPage("个人信息收集清单", Behavior.Node_player2));
		this.onTap(Behavior.Button_xinxi, () => this.showPage("个人信息查询与管理", Behavior.Node_player1));
		this.onTap(Behavior.Button_nianling, () => this.showPage("适龄提示", Behavior.Node_age));
		this.onTap(Behavior.Button_close_web, this.closePage);
		this.onTap(Behavior.Button_quit, confirmQuit);
		this.onTap(Behavior.Button_close, this.close);
	}

	override OnClose(): void {
		const { StateSpriteFrame_box, StateSpriteFrame_power, Slider_music_bar, Slider_sound_bar } = this.Behavior;
		this.closePage();
		// The look of a switch is also its value: "open" means on, and any other state counts as
		// off.
		this.mM_Setting.SetPush(StateSpriteFrame_box.state === "open", StateSpriteFrame_power.state === "open");
		this.mM_Setting.SetVol(Slider_music_bar.progress, Slider_sound_bar.progress);
	}

	/**
	 * Makes the label and the audio follow the slider for as long as the window is open. `set`
	 * receives the raw progress, and the label shows it as a percentage.
	 */
	private onSlide(slider: Slider, label: Label, set: (volume: number) => void): void {
		const follow = () => {
			label.text = percent(slider.progress);
			set(slider.progress);
		};
		slider.node.on("slide", follow, this);
		// Removal must name the same function and the same target as the registration. Without it,
		// each new opening would add another listener.
		this.runOnClose(() => slider.node.off("slide", follow, this));
	}

	/** Plays a sound when the player releases the slider, so that the player hears the new volume. */
	private playSoundOnRelease(bar: Node): void {
		const playSound = () => BFW.AudioMgr.PlayEffect(EnumAudioUrl.eClick);
		bar.on("touch-end", playSound, this);
		this.runOnClose(() => bar.off("touch-end", playSound, this));
	}

	private showWebPage(title: string, address: string | undefined): void {
		// Catches an empty address as well as undefined, before `new URL` would throw on it.
		if (!address) {
			showMissingToast();
			return;
		}
		// The address must be absolute, since `new URL` has no base here and throws on a relative
		// one.
		const page = new URL(address);
		// `set` replaces an `os` value that is already there and keeps the other parameters. A
		// query of `a=1` becomes `a=1&os=2` on iOS, and `a=1&os=1` on any other system.
		page.searchParams.set("os", engine.platform.device.system === "iOS" ? "2" : "1");
		this.Behavior.WebView_url.url = page.href;
		this.showPage(title, this.Behavior.Node_url);
	}

	private showPage(title: string, page: Node): void {
		const { Node_web, Node_sheet, Label_tips, Node_url } = this.Behavior;
		// Hides the previous page first, so that two pages never stand on the sheet together. This
		// must come before the last line of the method, because it also hides `Node_web`.
		this.closePage();
		Label_tips.text = title;
		Node_sheet.height = page === Node_url ? WEB_PAGE_HEIGHT : TEXT_PAGE_HEIGHT;
		Node_web.active = page.active = true;
	}

	private closePage(): void {
		const { Node_web, Node_url, Node_player1, Node_player2, Node_age } = this.Behavior;
		// A new information page must be added to this list. Otherwise it would stay visible when
		// the next page opens.
		for (const node of [Node_web, Node_url, Node_player1, Node_player2, Node_age]) node.active = false;
	}
}

/**
 * Expects a volume from 0 to 1 and rounds to whole percent: 0.456 gives 46%.
 */
function percent(volume: number): string {
	return `${Math.round(volume * 100)}%`;
}

function showSwitch(look: StateSpriteFrame, label: Label, isOn: boolean): void {
	// `toggleSwitch` and `OnClose` compare with "open", so these words must stay the same in all
	// three places.
	look.state = isOn ? "open" : "close";
	label.text = isOn ? "打开" : "关闭";
	label.node.color = isOn ? ON_COLOUR : OFF_COLOUR;
}

function toggleSwitch(look: StateSpriteFrame, label: Label): void {
	showSwitch(look, label, look.state !== "open");
}

/** Opens a policy page of the publisher. Shows a toast if the platform has no policy pages. */
function showPolicy(page: keyof ISDKPrivacyPolicy): void {
	// The callback returns true to show that a policy object was there. Without that result, the
	// toast appears.
	const isShown = SDK.PrivacyPolicy((policy) => {
		policy[page]();
		return true;
	});
	if (!isShown) showMissingToast();
}

function showMissingToast(): void {
	Managers.FlutterMsgMgr.ShowOneInCenter("该页面暂未开放");
}

function confirmQuit(): void {
	// Hands over `quit` without calling it, so the game goes on until the tip window runs it.
	BFW.UIMgr.Open(EnumWindowType.eTip, new WinTipParams("确认退出游戏?", quit, null, null, true));
}

/** Ends the game. If the browser keeps the page open, a toast asks the player to close the page. */
async function quit(): Promise<void> {
	engine.platform.exit();
	await engine.waits.wait(0.5);
	Managers.FlutterMsgMgr.ShowOneInCenter("进度已保存，请直接关闭页面");
}
