import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { WorkerSkillListItem } from "./WorkerSkillListItem";

/** List of a worker's skills. */
export class WinSkillLayout extends Component {
	/** Parent of the rows. */
	@stored nd_parent!: Node;
	/** Template of the rows. */
	@stored prefab!: WorkerSkillListItem;
	private worker: WorkerInfo | null = null;

	override onEnable(): void {
		// Each row shows whether the player can pay for the next level of its skill.
		BFW.EventMgr.On(EnumItemEvent.eItemChange, this.UpdateUI, this);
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
