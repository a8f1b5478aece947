import { BFW } from "@/Core/BaseFrameWork/BFW";
import { MVCS_Container } from "@/Core/MVVM/MVCS/MVCS_Container";
import { MVCS } from "@/Core/MVVM/QKL_MVVM";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { engine } from "@/Engine/Running";
import { Managers } from "../Managers/Managers";
import { GiveUpLastStart, LAST_START, WENT_BACK } from "../Managers/NetManager/DeviceSections";
import { NetData } from "../Managers/NetManager/NetData";
import { keyOf } from "../Managers/NetManager/NetManager";
import { RecoverData } from "../Managers/NetManager/RecoverData";
import { RegisterModels } from "../MVCS/RegisterModels";

/** Stored texts by their keys on the device. */
type Texts = Record<string, string>;

/** Way to reset a section of the save data. Returns the stored texts that must change. */
type WayBack = (key: string, texts: Texts) => Texts;

/** Deletes the section, so that the section is the same as for a new player. */
const anew: WayBack = (key) => ({ [key]: "", [key + LAST_START]: "" });

/** Ways to reset a section without losing all its data. The way that loses the least comes first. */
const MILDER_WAYS: WayBack[] = [
	/** Changes nothing. */
	() => ({}),
	/** Restores the values whose type has changed since the last start. Keeps all other values. */
	(key, texts) => ({ [key]: mended(texts[key], texts[key + LAST_START]) }),
	/** Restores the whole section from the last start. */
	(key, texts) => ({ [key]: texts[key + LAST_START] ?? "" }),
];

/**
 * Repairs the save data after the models could not start. Resets as few sections as possible, and keeps a copy of the
 * old texts. Returns true if the game can now restart with the repaired data. Returns false if the save data is not the
 * cause, if the device could not store the repaired data, or if an earlier repair did not help.
 */
export async function GoBack(): Promise<boolean> {
	const device = engine.platform.storage;
	const texts = Object.fromEntries(device.keys().map((key) => [key, device.get(key) ?? ""]));
	const changes = await findWayBack(texts);
	if (!changes) return false;

	const trial = engine.platform.storage;
	engine.platform.storage = device;
	// Another tab may have changed the save data in the meantime. That data must not be overwritten.
	const isOvertaken = Object.keys(changes).some((key) => (device.get(key) ?? "") !== (texts[key] ?? ""));
	const isReady = isOvertaken || write(changes);
	const isFirst = device.get(WENT_BACK) === null && BFW.LocalStorageMgr.SaveText(WENT_BACK, "1");
	engine.platform.storage = trial; // the code that still runs must not overwrite the repaired data
	return isReady && isFirst;
}

/**
 * Returns the texts that must change so that the game can start. Returns null if the save data is not the cause of the
 * problem.
 */
async function findWayBack(texts: Texts): Promise<Texts | null> {
	const ways = new Map(sectionKeys().map((key) => [key, anew]));
	const changes = (): Texts => Object.assign({}, ...[...ways].map(([key, goBack]) => goBack(key, texts)));
	const canBegin = () => begins({ ...texts, ...changes() });
	if (!(await canBegin())) return null;

	for (const milder of MILDER_WAYS) {
		const lost = [...ways.keys()].filter((key) => ways.get(key) === anew);
		await soften(lost, milder);
	}
	return changes();

	/**
	 * Resets as many of these sections as possible in the milder way. If the game cannot start with all of them, tries
	 * each half of the sections separately.
	 */
	async function soften(keys: string[], milder: WayBack): Promise<void> {
		if (keys.length === 0) return;
		for (const key of keys) ways.set(key, milder);
		if (await canBegin()) return;

		for (const key of keys) ways.set(key, anew);
		if (keys.length === 1) return;
		const half = keys.length >> 1;
		await soften(keys.slice(0, half), milder);
		await soften(keys.slice(half), milder);
	}
}

/**
 * Returns whether the local server and the models can start with these texts. Uses a storage in memory, so that the
 * device does not change.
 */
async function begins(texts: Texts): Promise<boolean> {
	MVCS_Container.OnDestroy();
	RegisterModels();
	engine.platform.storage = new MemoryStorage(texts);
	await Managers.NetMgr.Start(NetData.TimeStamp);
	return MVCS.Create().then(
		() => true,
		() => false,
	);
}

function write(changes: Texts): boolean {
	const { LocalStorageMgr } = BFW;
	for (const key of Object.keys(changes)) LocalStorageMgr.PutAside(key);
	const save = () => Object.entries(changes).every(([key, text]) => LocalStorageMgr.SaveText(key, text));
	return save() || (GiveUpLastStart(sectionKeys()) && save());
}

function sectionKeys(): string[] {
	return Object.keys(NetData.StorageData).map(keyOf);
}

function mended(text: string, sound: string): string {
	const section = Object(read(sound));
	RecoverData(read(text), section);
	return JSON.stringify(section);
}

function read(text = ""): unknown {
	try {
		return JSON.parse(text);
	} catch {
		return undefined;
	}
}
