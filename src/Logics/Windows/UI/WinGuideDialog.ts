import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType, TGuideRole, TSubGuide } from "@/Datas/TableConfig";
import { type Box, boxAround, type Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { appear } from "@/Logics/Managers/GuideManager/appear";
import { EnumRoleDirection } from "@/Logics/Managers/GuideManager/EnumRoleDirection";
import type { WinGuideDialogBehavior } from "../Behavior/WinGuideDialogBehavior";
import { guideDialogLift } from "../Item/guideDialogLift";

/** Window in which a character explains a guide step. The guide's mask handles all touches. */
@BFW.Decorator.RegisterWindow
export class WinGuideDialog extends BFW_Window<WinGuideDialogBehavior> {
	protected override mKey: string = EnumWindowType.eGuideDialog;
	protected override mLayerType = EnumWindowLayerType.eGuide;
	protected override mMaskType = EnumMaskType.eNone;
	protected override mIsBlockInput = false;

	override OnOpen(stepId: number): void {
		const { content, tip_content, role_id, content_pos_y } = TSubGuide.row(stepId);
		this.Behavior.RichText_Content.text = content;
		this.Behavior.Label_Tip.text = tip_content;
		this.ShowRole(role_id);
		this.UpdateDialogPos(content_pos_y);
		appear(this.Behavior.Node_DialogContent);
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eTalk);
	}

	/** Shows the speaker of the guide step. Shows no speaker if `TGuideRole` has no row with this id. */
	ShowRole(roleId: number): void {
		const { Node_RoleLeft, Node_RoleRight, WinGuideDialog_Role_RoleLeft, WinGuideDialog_Role_RoleRight } =
			this.Behavior;
		const role = TGuideRole.getConfig(roleId);
		const isLeft = role?.direction === EnumRoleDirection.eLeft;
		Node_RoleLeft.active = role !== undefined && isLeft;
		Node_RoleRight.active = role !== undefined && !isLeft;
		if (!role) return;

		const speaker = isLeft ? WinGuideDialog_Role_RoleLeft : WinGuideDialog_Role_RoleRight;
		speaker.ShowRole(role.name, role.prefab_role);
	}

	/** Moves the dialogue if it covers these nodes. Does nothing if the screen has no room. */
	KeepClear(nodes: readonly Node[]): void {
		if (nodes.length === 0) return;

		const { Node_DialogContent, Node_RoleLeft, Node_RoleRight, Widget_DialogContent } = this.Behavior;
		const bubble = boxInWorld(Node_DialogContent);
		const speaker = Node_RoleLeft.active ? Node_RoleLeft : Node_RoleRight;
		const speakerX = boxInWorld(speaker).x;
		const place = boxAround(nodes.flatMap((node) => cornersOf(boxInWorld(node))));
		const lift = guideDialogLift({ bubble, speakerX, screen: boxInWorld(this.Node) }, place);
		if (lift !== 0) this.UpdateDialogPos((Widget_DialogContent.bottom ?? 0) + lift);
	}

	/** Moves the speech bubble to this distance from the lower edge of the screen, in design units. */
	UpdateDialogPos(bottom: number): void {
		const { Widget_DialogContent } = this.Behavior;
		Widget_DialogContent.bottom = bottom;
		Widget_DialogContent.alignNow();
	}
}

function cornersOf({ x, y, width, height }: Box): Point[] {
	return [
		{ x, y },
		{ x: x + width, y: y + height },
	];
}
