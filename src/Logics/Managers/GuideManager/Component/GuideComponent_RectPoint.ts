import { NodeContainer } from "@/Components/Base/NodeContainer";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { GuideDisplay } from "../GuideDisplay";

/** Marks its node as a target of the guide. */
export class GuideComponent_RectPoint extends Component {
	private mGuideNodeKey = TEnumGuideNodeKey.eNone;
	private mGuideNodeIndex = 0;
	@stored StartIndex = 0;
	/** How round the guide's hole over it is; 0: like most buttons. */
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

	/** Tells nodes apart that share a key. */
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

	/** 0: none. */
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

	/** Known under its new key as soon as it is part of the game. */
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
