import { EnumWhereSpawn } from "@/Datas/TableConfig";
import { clone } from "@/Engine/Prefab/clone";
import type { Node } from "@/Engine/Scene/Node";
import type { CaveMonsterSlot } from "@/Logics/Games/Build/CaveMonsterSlot";
import type { CavePlatform } from "./CavePlatform";
import { MonsterFigure } from "./MonsterFigure";
import { WinBuildCaveCageItem } from "./WinBuildCaveCageItem";

/** Cage on the cave's ground. Shows the monster behind bars until the batch is caught. */
export class PlatformCage {
	private readonly node: Node;
	private readonly figure: MonsterFigure;
	private readonly bars: WinBuildCaveCageItem;

	/**
	 * `picture` must be the `nodeSeat` of a cage that has never held a monster. Otherwise the copy would contain that
	 * monster.
	 */
	constructor(
		picture: Node,
		private readonly platform: CavePlatform,
	) {
		this.node = clone(picture);
		this.node.active = false;
		const holder = this.node.find("node_monster") as Node;
		this.figure = new MonsterFigure(holder, EnumWhereSpawn.eMonsterInBuildCaveFree);
		this.bars = this.node.find("node_cage")?.children[0].getComponent(WinBuildCaveCageItem) as WinBuildCaveCageItem;
	}

	/** Shows the monster behind its bars. With `isNew`, the bars fall down in front of the monster. */
	Show(slot: CaveMonsterSlot, isNew: boolean): void {
		if (!this.node.active) this.platform.AddMonsterToPlatform(this.node);
		this.node.active = true;
		this.figure.Show(slot.monsterId);
		this.bars.Shwo(slot, true, isNew);
	}

	/** Removes the monster after the batch was caught. If `isAnimated` is true, the monster and its bars rise first. */
	Leave(slot: CaveMonsterSlot, isAnimated: boolean): void {
		if (!this.node.active) return;

		this.bars.Shwo(slot, true, isAnimated);
		this.bars.HideInPlatForm();
	}

	Hide(): void {
		if (this.node.active) this.bars.HideInPlatForm();
	}
}
