// Written by tools/bindings.ts from assets/resources/Windows/WinSetting.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { SliderFill } from "@/Components/Other/SliderFill";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Slider } from "@/Engine/Controls/Slider";
import type { WebView } from "@/Engine/Controls/WebView";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { WinSetting } from "@/Logics/Windows/UI/WinSetting";

/**
 * Declares the typed parts of the settings window: music and sound sliders, two switches with
 * state labels, a row of entry buttons, the user id and an embedded web page with its own close
 * button. The class only holds references; reading a slider, switching a sprite or opening a page
 * is left to code that uses the fields.
 */
@binds("resources/Windows/WinSetting")
export class WinSettingBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	/**
	 * The node name here is music_bar, so its own underscore is part of the name. The bar has a
	 * Slider and a SliderFill, and the number is a Label on the separate node music_num. Sound
	 * follows the same pattern.
	 */
	Node_music_bar!: Node;
	Slider_music_bar!: Slider;
	SliderFill_music_bar!: SliderFill;
	Node_music_num!: Node;
	Label_music_num!: Label;
	Node_sound_bar!: Node;
	Slider_sound_bar!: Slider;
	SliderFill_sound_bar!: SliderFill;
	Node_sound_num!: Node;
	Label_sound_num!: Label;
	/**
	 * The label is on box_state, while the button and its StateSpriteFrame are on box. A change of
	 * the setting therefore touches two nodes to keep text and picture in step. The pair
	 * power_state and power is built alike.
	 */
	Node_box_state!: Node;
	Label_box_state!: Label;
	Node_box!: Node;
	Sprite_box!: Sprite;
	Button_box!: Button;
	ThumbArea_box!: ThumbArea;
	StateSpriteFrame_box!: StateSpriteFrame;
	Node_power_state!: Node;
	Label_power_state!: Label;
	Node_power!: Node;
	Sprite_power!: Sprite;
	Button_power!: Button;
	ThumbArea_power!: ThumbArea;
	StateSpriteFrame_power!: StateSpriteFrame;
	Node_kefu!: Node;
	Sprite_kefu!: Sprite;
	Button_kefu!: Button;
	Node_yuyan!: Node;
	Sprite_yuyan!: Sprite;
	Button_yuyan!: Button;
	/**
	 * From yinsi to nianling the nodes have a Button and a ThumbArea but no Sprite field, unlike
	 * kefu and yuyan above.
	 */
	Node_yinsi!: Node;
	Button_yinsi!: Button;
	ThumbArea_yinsi!: ThumbArea;
	Node_yonghu!: Node;
	Button_yonghu!: Button;
	ThumbArea_yonghu!: ThumbArea;
	Node_Sdk!: Node;
	Button_Sdk!: Button;
	ThumbArea_Sdk!: ThumbArea;
	Node_quanxian!: Node;
	Button_quanxian!: Button;
	ThumbArea_quanxian!: ThumbArea;
	Node_qingdan!: Node;
	Button_qingdan!: Button;
	ThumbArea_qingdan!: ThumbArea;
	Node_xinxi!: Node;
	Button_xinxi!: Button;
	ThumbArea_xinxi!: ThumbArea;
	Node_nianling!: Node;
	Button_nianling!: Button;
	ThumbArea_nianling!: ThumbArea;
	Node_quit!: Node;
	Sprite_quit!: Sprite;
	Button_quit!: Button;
	Node_uid!: Node;
	Label_uid!: Label;
	Node_web!: Node;
	Node_sheet!: Node;
	Sprite_sheet!: Sprite;
	Node_tips!: Node;
	Label_tips!: Label;
	Widget_tips!: Widget;
	Node_url!: Node;
	/**
	 * The WebView belongs to url, not to web, which has just a Node field.
	 */
	WebView_url!: WebView;
	Node_player1!: Node;
	Node_player2!: Node;
	Node_age!: Node;
	Label_age!: Label;
	/**
	 * Distinct from the node close at the top; handlers for the two must not be mixed up.
	 */
	Node_close_web!: Node;
	Sprite_close_web!: Sprite;
	Button_close_web!: Button;
	ThumbArea_close_web!: ThumbArea;
	Widget_close_web!: Widget;
}

/**
 * Types only: the block leaves no code behind after compilation.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinSetting: WinSetting;
	}
}
