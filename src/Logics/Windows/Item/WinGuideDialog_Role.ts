import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Animation } from "@/Engine/Animation/Animation";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";

/** Speaker on the left or right side of the guide's dialogue. */
export class WinGuideDialog_Role extends Component {
	/** Animations of the loaded speakers, by prefab path. Shared by both sides of the dialogue. */
	private static readonly sRoleNodeList = new Map<string, Animation>();

	@stored Node_Role!: Node;
	@stored Sprite_NameBg!: Sprite;
	@stored Label_Name!: Label;
	private mAnimation: Animation | null = null;
	/** Path of the prefab that was requested last. */
	private mWantedUrl = "";

	/** Shows a speaker. The previous speaker stays visible until the new speaker has loaded. */
	async ShowRole(name: string, prefabUrl: string): Promise<void> {
		this.Label_Name.text = name;
		this.mWantedUrl = prefabUrl;
		const animation = WinGuideDialog_Role.sRoleNodeList.get(prefabUrl) ?? (await this.load(prefabUrl));
		if (!animation || prefabUrl !== this.mWantedUrl) return;

		if (this.mAnimation !== animation) this.mAnimation?.node.detach();
		this.mAnimation = animation;
		animation.node.setParent(this.Node_Role);
		animation.node.setPosition(0, 0);
		animation.play();
	}

	private async load(prefabUrl: string): Promise<Animation | undefined> {
		const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(prefabUrl, Prefab);
		const { sRoleNodeList } = WinGuideDialog_Role;
		const animation = sRoleNodeList.get(prefabUrl) ?? prefab?.instantiate().getComponent(Animation);
		if (animation) sRoleNodeList.set(prefabUrl, animation);
		return animation ?? undefined;
	}
}
