import { NodeContainer } from "@/Components/Base/NodeContainer";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { GuideDisplay } from "../GuideDisplay";

/** Makes its node a target of the guide. Guide steps find the node by its key. */
export class GuideComponent_RectPoint extends Component {
	private mGuideNodeKey = TEnumGuideNodeKey.eNone;
	private mGuideNodeIndex = 0;
	@stored StartIndex = 0;
	/** Corner radius of the node's hole in the guide's mask, in design units. 0 for the default radius. */
	@stored Corner = 0;

	@stored
	get GuideNodeKey(): TEnumGuideNodeKey {
		return this.mGuideNodeKey;
	}

	set GuideNodeKey(value: TEnumGuideNodeKey) {
		if (value === this.mGuideNodeKey) return;
		this.change(() => {
			this.mGuideNodeKey = value;
		});
	}

	/** Number that is added to the key, to tell apart nodes with the same `GuideNodeKey`. */
	@stored
	get GuideNodeIndex(): number {
		return this.mGuideNodeIndex;
	}

	set GuideNodeIndex(value: number) {
		if (value === this.mGuideNodeIndex) return;
		this.change(() => {
			this.mGuideNodeIndex = value;
		});
	}

	/** Key by which guide steps find the node. 0 if the node is not a target. */
	get NodeKey(): number {
		return this.GuideNodeKey + this.GuideNodeIndex + this.StartIndex;
	}

	override onLoad(): void {
		if (this.Corner > 0) NodeContainer.Create(this.node).Corner = this.Corner;
		GuideDisplay.AddPointComponent(this);
	}

	override onDestroy(): void {
		GuideDisplay.RemovePointComponent(this);
	}

	/** Changes a part of the key. If the node is already registered, registers it under its new key. */
	private change(set: () => void): void {
		if (!this.life.isLoaded) {
			set();
			return;
		}
		GuideDisplay.RemovePointComponent(this);
		set();
		GuideDisplay.AddPointComponent(this);
	}
}
