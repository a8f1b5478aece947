// Written by tools/bindings.ts from assets/resources/Windows/WinOffline.prefab.tsx
import type { Button } from "@/Components/Button/Button";
import type { Widget } from "@/Components/Widget/Widget";
import { BFW_WindowBehavior } from "@/Core/BaseFrameWork/UI/Window/BFW_WindowBehavior";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { binds } from "@/Engine/Prefab/ViewBinding";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { OfflineRewardItem } from "@/Logics/Windows/Item/OfflineRewardItem";
import type { WinOffline } from "@/Logics/Windows/UI/WinOffline";

/**
 * Exposes the parts of the offline reward window: the time label, a reward list, a hint and two
 * buttons to collect, get and doubleGet. The mark ! turns off the compiler's initialization check,
 * so reading a field before binding compiles and yields undefined.
 */
@binds("resources/Windows/WinOffline")
export class WinOfflineBehavior extends BFW_WindowBehavior {
	Node_close!: Node;
	Widget_close!: Widget;
	Button_close!: Button;
	Node_offlineTime!: Node;
	Label_offlineTime!: Label;
	Node_finish!: Node;
	Label_finish!: Label;
	Node_rewardList!: Node;
	Layout_rewardList!: Layout;
	Node_rewardItem!: Node;
	/**
	 * The item has its own script type, while the Layout belongs to the separate node rewardList.
	 */
	OfflineRewardItem_rewardItem!: OfflineRewardItem;
	Node_doubleGet!: Node;
	Sprite_doubleGet!: Sprite;
	Button_doubleGet!: Button;
	/**
	 * doubleGet has this component beside its button. The node get has none, so shared code for
	 * both buttons can't expect it.
	 */
	ADStateComponent_doubleGet!: ADStateComponent;
	Node_get!: Node;
	Sprite_get!: Sprite;
	Button_get!: Button;
	Node_hint!: Node;
	Label_hint!: Label;
}

/**
 * WinOffline is imported as a type, so the import is erased and this module doesn't load the UI
 * class.
 */
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		WinOffline: WinOffline;
	}
}
