import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";
import type { Res_OpenShopChest } from "../NetReqResDataStucture";

/** Number of chests that the test opens for each type. More chests make the test more exact. */
const OPENINGS = 10_000;
/** Largest difference from the expected number that can still be chance, in standard deviations. */
const LUCK = 5;
const LEVEL = 10;
const { eFree, eDiamond, eAd } = EnumShopChestType;

async function openShop() {
	const town = await newTown({ save: { global: { playerLevel: LEVEL, itemDict: { 1: 1e12 } } } });
	const tables = await import("@/Datas/TableConfig");
	const { SimulationServerCore } = await import("../SimulationServerCore");
	const { TShopFree, TShopDiamond, TShopAd } = tables;
	const { shopInfo } = town.save;
	/** Opens a chest without waiting until it is ready. Does not save the changes. */
	const open = (type: EnumShopChestType, id: number) => {
		shopInfo.freeChest.openTime = 0;
		shopInfo.adChest[0].openTime = -1;
		return SimulationServerCore.EmitUrl(EnumHttpUrl.eGetShopChest, { type, id, index: 0 }) as Res_OpenShopChest;
	};
	return { shopInfo, tables, open, chests: { [eFree]: TShopFree, [eDiamond]: TShopDiamond, [eAd]: TShopAd } };
}

/** Checks that an event with this chance has happened about as often as expected. */
function expectChance(came: number, times: number, chance: number): void {
	const deviation = Math.sqrt(times * chance * (1 - chance));
	expect(Math.abs(came - times * chance)).toBeLessThan(LUCK * deviation);
}

test.each([
	{ name: "free", kind: eFree, rows: 6 },
	{ name: "diamond", kind: eDiamond, rows: 4 },
	{ name: "ad", kind: eAd, rows: 9 },
])(
	"chests of the type $name: all are equally frequent, and their contents are as in the tables",
	async ({ kind, rows }) => {
		const { shopInfo, tables, open, chests } = await openShop();
		const { CommonHelper } = await import("@/Logics/Commons/CommonHelper");
		const opened = new Map<number, number>();
		/** Number of fragments that came from each pack, by the pack's id and then by the fragment's id. */
		const packs = new Map<number, Map<number, number>>();
		let id = 1;
		for (let i = 0; i < OPENINGS; i++) {
			const { id: next = 0, RewardList = [] } = open(kind, id);
			const left = new Map(RewardList.map((item) => [item.id, item.count]));
			for (const { id: item, count } of CommonHelper.ChangeToItemList(chests[kind].row(id).reward)) {
				const pack = tables.TRandomDebris.getConfig(item);
				let held = pack ? 0 : left.get(item);
				if (!pack) left.delete(item);
				for (const fragment of new Set(pack?.item_id)) {
					const drawn = left.get(fragment) ?? 0;
					const sums = packs.get(item) ?? new Map();
					packs.set(item, sums.set(fragment, (sums.get(fragment) ?? 0) + drawn));
					held = (held ?? 0) + drawn;
					left.delete(fragment);
				}
				if (held !== count) throw new Error(`Chest ${id} holds ${held} units of item ${item} instead of ${count}.`);
			}
			if (left.size > 0)
				throw new Error(`Chest ${id} holds items that are not in its table row (id, count): ${[...left]}`);
			opened.set(id, (opened.get(id) ?? 0) + 1);
			id = kind === eDiamond ? shopInfo.diamondChest[0] : next;
		}

		expect(opened.size).toBe(rows);
		for (const count of opened.values()) expectChance(count, OPENINGS, 1 / rows);
		for (const [pack, sums] of packs) {
			const { item_id, min_num, max_num } = tables.TRandomDebris.row(pack);
			const total = [...sums.values()].reduce((sum, count) => sum + count);
			const portion = (min_num + max_num) / 2; // Average number of fragments in one draw from the pack.
			for (const [fragment, count] of sums) {
				const chance = item_id.filter((one) => one === fragment).length / item_id.length;
				expectChance(count / portion, total / portion, chance);
			}
		}
	},
);
