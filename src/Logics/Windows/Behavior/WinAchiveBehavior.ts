// Written by tools/bindings.ts from assets/resources/Windows/WinAchive.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { ScrollView } from "@/Components/ScrollView/ScrollView";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ThumbArea } from "@/Engine/Touch/ThumbArea";
import type { ItemValueComponent } from "@/Logics/Components/ItemValueComponent";
import type { AchiveBuildItem } from "@/Logics/Windows/Item/achive/AchiveBuildItem";
import type { WinAchive } from "@/Logics/Windows/UI/WinAchive";

/**
 * The path is the prefab's location without the leading assets/ and the .prefab.tsx ending, so
 * assets/resources/Windows/WinAchive.prefab.tsx becomes resources/Windows/WinAchive. If the prefab
 * moves, the string has to move with it. The decorator runs when this module is evaluated, so a
 * plain type import of the class does not trigger it.
 */
@binds("resources/Windows/WinAchive")
export class WinAchiveBehavior extends BFW_WindowBehavior {
	/**
	 * The ! on each field switches off the compiler's initialisation check. Nothing in this class
	 * assigns them, so a read that comes before binding yields undefined with no type error.
	 */
	Node_icon!: Node;
	Sprite_icon!: Sprite;
	Node_bar!: Node;
	Sprite_bar!: Sprite;
	Node_exp!: Node;
	Label_exp!: Label;
	/**
	 * Shares the exp suffix with Label_exp, so code that changes the shown value should take both
	 * into account.
	 */
	ItemValueComponent_exp!: ItemValueComponent;
	Node_build!: Node;
	Widget_build!: Widget;
	Layout_build!: Layout;
	Node_buildItem!: Node;
	Sprite_buildItem!: Sprite;
	AchiveBuildItem_buildItem!: AchiveBuildItem;
	Button_buildItem!: Button;
	Node_task!: Node;
	Label_task!: Label;
	Node_list!: Node;
	Widget_list!: Widget;
	ScrollView_list!: ScrollView;
	ScrollViewLayout_list!: ScrollViewLayout;
	Node_lv!: Node;
	Label_lv!: Label;
	Node_Close!: Node;
	Sprite_Close!: Sprite;
	Button_Close!: Button;
	ThumbArea_Close!: ThumbArea;
	Widget_Close!: Widget;
	Node_SpineLevel!: Node;
	/**
	 * The prefix is Skeleton while the declared type is SkeletonPlayer, so the type cannot be
	 * derived from the field name here.
	 */
	Skeleton_SpineLevel!: SkeletonPlayer;
}

declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinAchive: WinAchive;
	}
}
