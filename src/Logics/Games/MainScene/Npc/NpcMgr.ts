/*
 * Puts one sponsor view on the map and hides it again. The view is loaded at the first
 * `ShowSponsors` and reused afterwards. `mIsSponsorHere` holds the latest request, so a
 * `HideSponsors` during the load still counts.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumConfig } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Util_Random } from "@/Utils/Util_Random";
import type { GameMgr } from "../GameMgr";
import { NpcSponsors } from "./NpcSponsors";

const PREFAB = "Games/NPC/NPCSponsors";

/** Manages the sponsor on the map. */
export class NpcMgr {
	private mSponsors: NpcSponsors | null = null;
	private mIsSponsorHere = false;

	constructor(private readonly mManager: GameMgr) {}

	/** Shows the sponsor at one of several places on the map, chosen at random. */
	async ShowSponsors(): Promise<void> {
		this.mIsSponsorHere = true;
		// Stays null if the load fails, so the next call tries again.
		this.mSponsors ??= await this.createSponsors();
		// `HideSponsors` may have run during the await. The view is then kept for the next visit
		// but not placed.
		if (!this.mSponsors || !this.mIsSponsorHere) return;

		const places = CommonHelper.GetTableConfig(EnumConfig.sponsor_appearance_location);
		const [x, y] = Util_Random.RangeArray(places) ?? [0, 0];
		const { node } = this.mSponsors;
		node.setParent(this.mManager.NpcContainerNode);
		node.setPosition(x, y);
		node.active = true;
	}

	HideSponsors(): void {
		// Cleared even without a view, because a load may still be running.
		this.mIsSponsorHere = false;
		if (this.mSponsors) this.mSponsors.node.active = false;
	}

	private async createSponsors(): Promise<NpcSponsors | null> {
		const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(PREFAB, Prefab);
		const node = prefab?.instantiate();
		return node ? (node.getComponent(NpcSponsors) ?? node.addComponent(NpcSponsors)) : null;
	}
}
