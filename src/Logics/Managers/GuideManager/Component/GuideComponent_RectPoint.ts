import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";

/** Marks its node as a target of the guide. Nobody looks for targets yet. */
export class GuideComponent_RectPoint extends Component {
	@stored GuideNodeKey = TEnumGuideNodeKey.eNone;
	/** Tells nodes apart that share a key. */
	@stored GuideNodeIndex = 0;
	@stored StartIndex = 0;

	get NodeKey(): number {
		return this.GuideNodeKey + this.GuideNodeIndex + this.StartIndex;
	}
}
