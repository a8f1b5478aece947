import type { EnumWhereSpawn } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { MonsterBehavior } from "@/Logics/Games/MainScene/Role/Monster/MonsterBehavior";

const RIGHT = { x: 1, y: 0 };

/** Monster in a cage of the cave window. */
export class MonsterFigure {
	private mMonsterBehavior: MonsterBehavior | null = null;
	private isLoading = false;
	/** Id of the monster that was requested last. 0 before the first request. */
	private monsterId = 0;

	constructor(
		private readonly holder: Node,
		private readonly whereSpawn: EnumWhereSpawn,
	) {}

	async Show(monsterId: number): Promise<void> {
		this.holder.active = true;
		if (monsterId === this.monsterId) return;

		this.monsterId = monsterId;
		if (this.isLoading) return;
		if (this.mMonsterBehavior) await this.mMonsterBehavior.ChangeAnimation(monsterId);
		else await this.loadView(monsterId);
		this.mMonsterBehavior?.SetNodePosition({ x: 0, y: 0 }, RIGHT);
	}

	Hide(): void {
		this.holder.active = false;
	}

	/** Loads a view for the monster. If another monster was requested in the meantime, shows that monster. */
	private async loadView(monsterId: number): Promise<void> {
		this.isLoading = true;
		const view = await CommonHelper.AllotMonsterBehavior(monsterId, this.whereSpawn);
		this.isLoading = false;
		view.SetParent(this.holder);
		this.mMonsterBehavior = view;
		if (this.monsterId !== monsterId) await view.ChangeAnimation(this.monsterId);
	}
}
