import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import type { WorkerSkill } from "@/Logics/Games/Worker/WorkerSkill";
import { ABS_Floating } from "@/Logics/Managers/FloatingManager/ABS_Floating";

/** Floating panel that describes a worker's skill at its current level and at the next level. */
export class Floating_WorkerSkill extends ABS_Floating<WorkerSkill> {
	@stored lb_lv1!: Label;
	@stored rich_info1!: RichText;
	@stored lb_lv2!: Label;
	@stored rich_info2!: RichText;
	/** Description of the next level. Hidden if the skill already has the highest level. */
	@stored nd_next!: Node;

	override OnShowBeforeAction(skill: WorkerSkill): void {
		this.lb_lv1.text = skill.LvStr || "Lv.1";
		this.rich_info1.text = skill.getDes();
		this.nd_next.active = skill.hasNext;
		this.lb_lv2.text = skill.NextLvStr;
		this.rich_info2.text = skill.getDes((skill.lv?.lv ?? 1) + 1);
	}
}
