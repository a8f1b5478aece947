import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { WorkerSkillListItem } from "./WorkerSkillListItem";

/** What somebody of the staff can do. */
export class WinSkillLayout extends Component {
	/** Holds the rows. */
	@stored nd_parent!: Node;
	/** What they are copies of. */
	@stored prefab!: WorkerSkillListItem;
	private worker: WorkerInfo | null = null;

	override onEnable(): void {
		BFW.EventMgr.On(EnumItemEvent.eItemChange, this.UpdateUI, this); // prices may have come within reach
	}

	override onDisable(): void {
		BFW.EventMgr.OffTarget(this);
	}

	Update(worker: WorkerInfo): void {
		this.worker = worker;
		this.UpdateUI();
	}

	private UpdateUI(): void {
		const { worker, nd_parent: parent, prefab: template } = this;
		this.node.active = worker !== null;
		if (!worker) return;

		showRows({ template, parent, name: "skill" }, worker.skills, (row, skill, index) => row.Show(skill, worker, index));
	}
}
