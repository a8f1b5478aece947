import type { Town } from "../Town";

/**
 * Returns descriptions of the faults in the town. Call `sendToBackground` first, so that the game saves all changes.
 */
export function faultsOf(town: Town): string[] {
	return [
		...town.console.texts("error").map((text) => `logged: ${text}`),
		...oddNumbers(town.save),
		...lostCustomers(town),
		...seatsOfAbsentHeroes(town),
		...storesUnlikeSave(town),
		...cavesUnlikeSave(town),
		...lostMonsters(town),
		...unsavedSections(town),
	];
}

/**
 * Returns the numbers in the save data that are negative or not whole. Skips the numbers that `isAllowedOddNumber`
 * allows.
 */
function oddNumbers(part: object, path = ""): string[] {
	return Object.entries(part).flatMap(([key, value]) => {
		const place = `${path}/${key}`;
		if (typeof value === "object" && value !== null) return oddNumbers(value, place);
		const isFine =
			typeof value !== "number" || (Number.isSafeInteger(value) && value >= 0) || isAllowedOddNumber(place, value);
		return isFine ? [] : [`${place} is ${value}`];
	});
}

/**
 * Returns whether a number in the save data may be negative or not whole. For example, skills can make times
 * fractional.
 */
function isAllowedOddNumber(place: string, value: number): boolean {
	const isNone = value === -1 && /\/(curTargetIndex|openTime)$/.test(place);
	const isMoment = value > 0 && /\/\w*TimeStamps\//.test(place);
	return isNone || isMoment || place.startsWith("/setting/") || place === "/taskBox/freeResetBoxTaskCount";
}

/** Returns the heroes who are in a store but do not have exactly one seat there. */
function lostCustomers({ save }: Town): string[] {
	return Object.values(save.hero.heroDic).flatMap(({ uid, curBuildTid }) => {
		const store = save.buildStore.stores[curBuildTid];
		const seats = store?.heroUuids.flat().filter((uuid) => uuid === uid);
		return !seats || seats.length === 1 ? [] : [`hero ${uid} is in store ${curBuildTid} with ${seats.length} seats`];
	});
}

/** Returns a message for each hero who has a seat in a store but is not in this store. */
function seatsOfAbsentHeroes({ save }: Town): string[] {
	return Object.entries(save.buildStore.stores).flatMap(([storeId, { heroUuids }]) => {
		const customers = heroUuids.flat().flatMap((uid) => uid || []);
		const absent = customers.filter((uid) => save.hero.heroDic[uid]?.curBuildTid !== Number(storeId));
		return absent.map((uid) => `store ${storeId} has a seat for hero ${uid}, but the hero is not there`);
	});
}

/** Describes the staff seats whose customers or goods differ from the save data. */
function storesUnlikeSave({ save, stores }: Town): string[] {
	return Object.entries(save.buildStore.stores).flatMap(([storeId, { heroUuids, cargoCounts }]) => {
		const { heros, cargos } = stores.GetStore(Number(storeId));
		return heroUuids.flatMap((seats, staff) => {
			const saved = [seats, cargoCounts[staff]].map((list) => list.map((entry) => entry ?? 0).join());
			const customers = heros[staff].map(({ uuid }) => uuid).slice(0, seats.length);
			const goods = cargos[staff].map(({ leftCount }) => leftCount).slice(0, cargoCounts[staff].length);
			const isSame = customers.join() === saved[0] && goods.join() === saved[1];
			const seen = `heroes ${customers} and goods ${goods}`;
			return isSame
				? []
				: [`store ${storeId}, staff ${staff} has ${seen}, but the save data has ${saved.join(" and ")}`];
		});
	});
}

/** Returns a message for each staff seat whose numbers of monsters differ from the save data. */
function cavesUnlikeSave({ save, caves }: Town): string[] {
	return Object.entries(save.buildCave.caves).flatMap(([caveId, { monsterCounts }]) =>
		monsterCounts.flatMap((saved, staff) => {
			const cages = caves.GetCave(Number(caveId)).monsters[staff].slice(0, saved.length);
			const seen = cages.map(({ leftCount }) => leftCount).join();
			const kept = saved.map((count) => count ?? 0).join();
			return seen === kept
				? []
				: [`cave ${caveId}, staff ${staff} has monsters ${seen}, but the save data has ${kept}`];
		}),
	);
}

/** Compares the saved numbers of monsters with the monsters in the cages and on the map. Returns the differences. */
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
		faults.push(`waiting monsters by kind: ${JSON.stringify(free)}, but in the cages: ${JSON.stringify(caged)}`);
	}
	if (onField !== scene.MonsterCount)
		faults.push(`${scene.MonsterCount} monsters are on the map, but ${onField} in the save data`);
	return faults;
}

/**
 * Describes the sections whose latest changes are not on the device. Checks only the sections that change very often.
 */
function unsavedSections({ save, storage }: Town): string[] {
	const busy = ["global", "hero", "monster", "buildStore", "buildCave"] as const;
	const late = busy.filter((name) => {
		const saved = storage.get(`qz__${name}`);
		// The sections of a new player are not on the device before their first change.
		return saved !== null && saved !== JSON.stringify(save[name]);
	});
	return late.map((name) => `the latest changes of "${name}" are not saved`);
}
