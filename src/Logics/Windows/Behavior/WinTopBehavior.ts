// Written by tools/bindings.ts from assets/resources/Windows/WinTop.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { ExpValueComponent } from "@/Logics/Components/ExpValueComponent";
import type { ItemValueComponent } from "@/Logics/Components/ItemValueComponent";
import type { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import type { WinTop } from "@/Logics/Windows/UI/WinTop";

/**
 * Declares the typed parts of the top bar: head with level and experience, hero and enemy counts,
 * gold and diamond amounts, the settings button and a second experience display under movenode.
 * The class computes none of the values. They are shown through labels and through the
 * ExpValueComponent and ItemValueComponent fields.
 */
@binds("resources/Windows/WinTop")
export class WinTopBehavior extends BFW_WindowBehavior {
	Node_head!: Node;
	Widget_head!: Widget;
	ExpValueComponent_head!: ExpValueComponent;
	/**
	 * level and Lv are different nodes: level has the Button and the guide point, Lv has the text.
	 */
	Node_level!: Node;
	Button_level!: Button;
	GuideComponent_RectPoint_level!: GuideComponent_RectPoint;
	Node_Lv!: Node;
	Label_Lv!: Label;
	Node_bar!: Node;
	Sprite_bar!: Sprite;
	Node_exp!: Node;
	Label_exp!: Label;
	Node_headicon!: Node;
	Sprite_headicon!: Sprite;
	Node_info!: Node;
	Widget_info!: Widget;
	Node_hero!: Node;
	Button_hero!: Button;
	ThumbArea_hero!: ThumbArea;
	/**
	 * The count is a node of its own beside hero, which has the Button and the ThumbArea. enemy
	 * and enemycount are split the same way.
	 */
	Node_herocount!: Node;
	Label_herocount!: Label;
	Node_enemy!: Node;
	Button_enemy!: Button;
	ThumbArea_enemy!: ThumbArea;
	Node_enemycount!: Node;
	Label_enemycount!: Label;
	Node_item!: Node;
	Widget_item!: Widget;
	Node_gold!: Node;
	Label_gold!: Label;
	/**
	 * The component and the Label share the node gold, as they do on diamond.
	 */
	ItemValueComponent_gold!: ItemValueComponent;
	Node_goldad!: Node;
	Sprite_goldad!: Sprite;
	Button_goldad!: Button;
	ThumbArea_goldad!: ThumbArea;
	Node_diamond!: Node;
	Label_diamond!: Label;
	ItemValueComponent_diamond!: ItemValueComponent;
	/**
	 * Diamonds have two buttons, add_diamond and diamonad, while gold has just goldad.
	 */
	Node_add_diamond!: Node;
	Button_add_diamond!: Button;
	ThumbArea_add_diamond!: ThumbArea;
	Node_diamonad!: Node;
	Sprite_diamonad!: Sprite;
	Button_diamonad!: Button;
	ThumbArea_diamonad!: ThumbArea;
	Node_setting!: Node;
	Button_setting!: Button;
	ThumbArea_setting!: ThumbArea;
	Widget_setting!: Widget;
	Node_movenode!: Node;
	Widget_movenode!: Widget;
	/**
	 * A second ExpValueComponent besides the one on head. The names moveLv and moveexp keep its
	 * labels apart from Lv and exp.
	 */
	ExpValueComponent_movenode!: ExpValueComponent;
	Node_move!: Node;
	Sprite_move!: Sprite;
	Button_move!: Button;
	Node_moveLv!: Node;
	Label_moveLv!: Label;
	Node_moveexp!: Node;
	Label_moveexp!: Label;
	Node_yupai!: Node;
	Widget_yupai!: Widget;
}

/**
 * Affects type checking alone; creating and showing the window happens elsewhere.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinTop: WinTop;
	}
}
