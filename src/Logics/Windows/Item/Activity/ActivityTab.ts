/*
 * Fills a tab with the name, icon and red point of one activity, and skips the work if the tab
 * already shows it.
 */
import type { Button } from "@/Components/Button/Button";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import type { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import type { ActivityInfo } from "@/Logics/MVCS/Model/M_Activity";

/** Tab for one page of the activity window. */
export class ActivityTab extends Component {
	@stored btn!: Button;
	@stored sp_icon!: Sprite;
	@stored sp_chose!: Node;
	@stored lb_name!: Label;
	@stored redPoint!: RedPointComponent;
	/**
	 * Id of the activity shown now. It starts at -1 so that the first `Show` is not skipped.
	 */
	id = -1;

	async Show({ config: { id, name, icon } }: ActivityInfo): Promise<void> {
		if (id === this.id) return;

		// Set before the wait for the icon, so another call with the same id returns at once.
		this.id = id;
		this.lb_name.text = name;
		this.redPoint.RegisterWithId(EnumRedPointKey.eActivity_Red, id);
		await CommonHelper.SetSpriteFrame(this.sp_icon, icon);
	}
}
