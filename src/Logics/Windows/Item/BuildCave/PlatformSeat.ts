import { EnumWhereSpawn } from "@/Datas/TableConfig";
import { clone } from "@/Engine/Prefab/clone";
import type { Node } from "@/Engine/Scene/Node";
import type { CaveMonsterSlot } from "@/Logics/Games/Build/CaveMonsterSlot";
import type { CavePlatform } from "./CavePlatform";
import { MonsterFigure } from "./MonsterFigure";
import { WinBuildCaveCageItem } from "./WinBuildCaveCageItem";

/** The double of a seat on the cave's ground: the monster in its cage, until it is caught. */
export class PlatformSeat {
	private readonly node: Node;
	private readonly figure: MonsterFigure;
	private readonly cage: WinBuildCaveCageItem;

	/** `picture`: that of a seat in which no monster has ever been. */
	constructor(
		picture: Node,
		private readonly platform: CavePlatform,
	) {
		this.node = clone(picture);
		this.node.active = false;
		const holder = this.node.find("node_monster") as Node;
		this.figure = new MonsterFigure(holder, EnumWhereSpawn.eMonsterInBuildCaveFree);
		this.cage = this.node.find("node_cage")?.children[0].getComponent(WinBuildCaveCageItem) as WinBuildCaveCageItem;
	}

	/** `isNew`: the cage falls on the monster before the player's eyes. */
	Show(slot: CaveMonsterSlot, isNew: boolean): void {
		if (!this.node.active) this.platform.AddMonsterToPlatform(this.node);
		this.node.active = true;
		this.figure.Show(slot.monsterId);
		this.cage.Shwo(slot, true, isNew);
	}

	/** It is caught. */
	Leave(slot: CaveMonsterSlot, isSeen: boolean): void {
		if (!this.node.active) return;

		this.cage.Shwo(slot, true, isSeen);
		this.cage.HideInPlatForm();
	}

	Hide(): void {
		if (this.node.active) this.cage.HideInPlatForm();
	}
}
