import type { Town } from "../Town";

/** What must never be so between two frames, each fault in words that say whom it concerns. */
export function faultsOf(town: Town): string[] {
	return [
		...town.console.texts("error").map((text) => `logged: ${text}`),
		...oddNumbers(town.save),
		...lostCustomers(town),
		...ghosts(town),
		...strangeStores(town),
		...strangeCaves(town),
		...lostMonsters(town),
		...unsaved(town),
	];
}

/** All that the game counts is whole and not negative. */
function oddNumbers(part: object, path = ""): string[] {
	return Object.entries(part).flatMap(([key, value]) => {
		const place = `${path}/${key}`;
		if (typeof value === "object" && value !== null) return oddNumbers(value, place);
		const isFine = typeof value !== "number" || (Number.isSafeInteger(value) && value >= 0) || mayBeOdd(place, value);
		return isFine ? [] : [`${place} is ${value}`];
	});
}

/** Places that stand for none, a count that paid refreshes go on lowering, and moments, of which skills take parts away. */
function mayBeOdd(place: string, value: number): boolean {
	const isNone = value === -1 && /\/(curTargetIndex|openTime)$/.test(place);
	const isMoment = value > 0 && /\/\w*TimeStamps\//.test(place);
	return isNone || isMoment || place.startsWith("/setting/") || place === "/taskBox/freeResetBoxTaskCount";
}

/** Who is in a store has a seat there. */
function lostCustomers({ save }: Town): string[] {
	return Object.values(save.hero.heroDic).flatMap(({ uid, curBuildTid }) => {
		const store = save.buildStore.stores[curBuildTid];
		const seats = store?.heroUuids.flat().filter((uuid) => uuid === uid);
		return !seats || seats.length === 1 ? [] : [`hero ${uid} is in store ${curBuildTid} with ${seats.length} seats`];
	});
}

/** Who has a seat is there. */
function ghosts({ save }: Town): string[] {
	return Object.entries(save.buildStore.stores).flatMap(([storeId, { heroUuids }]) => {
		const customers = heroUuids.flat().flatMap((uid) => uid || []);
		const absent = customers.filter((uid) => save.hero.heroDic[uid]?.curBuildTid !== Number(storeId));
		return absent.map((uid) => `store ${storeId} keeps a seat for hero ${uid}, who isn't there`);
	});
}

/** The stores live as they are saved. */
function strangeStores({ save, stores }: Town): string[] {
	return Object.entries(save.buildStore.stores).flatMap(([storeId, { heroUuids, cargoCounts }]) => {
		const { heros, cargos } = stores.GetStore(Number(storeId));
		return heroUuids.flatMap((seats, staff) => {
			const saved = [seats, cargoCounts[staff]].map((list) => list.map((entry) => entry ?? 0).join());
			const customers = heros[staff].map(({ uuid }) => uuid).slice(0, seats.length);
			const goods = cargos[staff].map(({ leftCount }) => leftCount).slice(0, cargoCounts[staff].length);
			const isSame = customers.join() === saved[0] && goods.join() === saved[1];
			const seen = `heroes ${customers} and goods ${goods}`;
			return isSame ? [] : [`store ${storeId}, staff ${staff} has ${seen}; saved are ${saved.join(" and ")}`];
		});
	});
}

/** The caves live as they are saved. */
function strangeCaves({ save, caves }: Town): string[] {
	return Object.entries(save.buildCave.caves).flatMap(([caveId, { monsterCounts }]) =>
		monsterCounts.flatMap((saved, staff) => {
			const cages = caves.GetCave(Number(caveId)).monsters[staff].slice(0, saved.length);
			const seen = cages.map(({ leftCount }) => leftCount).join();
			const kept = saved.map((count) => count ?? 0).join();
			return seen === kept ? [] : [`cave ${caveId}, staff ${staff} has monsters ${seen}; saved are ${kept}`];
		}),
	);
}

/** Every monster waits in a cage or stands on the field, and those on the field are there to be seen. */
function lostMonsters({ save, scene }: Town): string[] {
	const caged: Record<number, number> = {};
	for (const { monsterIds, monsterCounts, monsterTimeStamps } of Object.values(save.buildCave.caves)) {
		monsterIds.flat().forEach((id, cage) => {
			const count = monsterTimeStamps.flat()[cage] ? 0 : monsterCounts.flat()[cage];
			if (id && count) caged[id] = (caged[id] ?? 0) + count;
		});
	}
	const kinds = Object.values(save.monster.monsterDic);
	const free = Object.fromEntries(kinds.filter(({ freeCount }) => freeCount).map((kind) => [kind.tid, kind.freeCount]));
	const onField = kinds.reduce((sum, { fieldCount }) => sum + fieldCount, 0);
	const faults = [];
	if (JSON.stringify(free) !== JSON.stringify(caged)) {
		faults.push(`free are ${JSON.stringify(free)}, in cages wait ${JSON.stringify(caged)}`);
	}
	if (onField !== scene.MonsterCount)
		faults.push(`${scene.MonsterCount} monsters are on the field, saved are ${onField}`);
	return faults;
}

/** For a town that the player has just left: what changes all the time is on the device. */
function unsaved({ save, storage }: Town): string[] {
	const busy = ["global", "hero", "monster", "buildStore", "buildCave"] as const;
	const late = busy.filter((name) => {
		const saved = storage.get(`qz__${name}`);
		return saved !== null && saved !== JSON.stringify(save[name]); // a new player's are saved when they first change
	});
	return late.map((name) => `"${name}" is not saved as it is`);
}
