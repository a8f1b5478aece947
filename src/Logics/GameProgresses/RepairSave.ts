import { BFW } from "@/Core/BaseFrameWork/BFW";
import { MVCS_Container } from "@/Core/MVVM/MVCS/MVCS_Container";
import { MVCS } from "@/Core/MVVM/QKL_MVVM";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { engine } from "@/Engine/Running";
import { Managers } from "../Managers/Managers";
import { DeleteStartCopies, REPAIRED_KEY, START_COPY_SUFFIX } from "../Managers/NetManager/DeviceSections";
import { NetData } from "../Managers/NetManager/NetData";
import { keyOf } from "../Managers/NetManager/NetManager";
import { RecoverData } from "../Managers/NetManager/RecoverData";
import { RegisterModels } from "../MVCS/RegisterModels";

/** Stored texts by their keys on the device. */
type Texts = Record<string, string>;

/** Method to reset a section of the save data. Returns the changed texts by their keys. */
type ResetMethod = (key: string, texts: Texts) => Texts;

/** Deletes the section and its copy from the last successful start. */
const resetCompletely: ResetMethod = (key) => ({ [key]: "", [key + START_COPY_SUFFIX]: "" });

/** Methods that can keep at least a part of a section's data, the mildest first. */
const MILDER_METHODS: ResetMethod[] = [
	/** Changes nothing. */
	() => ({}),
	/** Restores missing values and values of a wrong type from the last successful start. Keeps all other values. */
	(key, texts) => ({ [key]: restoreChangedTypes(texts[key], texts[key + START_COPY_SUFFIX]) }),
	/** Restores the whole section from the last successful start. */
	(key, texts) => ({ [key]: texts[key + START_COPY_SUFFIX] ?? "" }),
];

/**
 * Repairs the save data after the models could not start. Keeps as much data as possible. Returns whether a restart of
 * the game can help.
 */
export async function RepairSave(): Promise<boolean> {
	const device = engine.platform.storage;
	const texts = Object.fromEntries(device.keys().map((key) => [key, device.get(key) ?? ""]));
	const changes = await findRepair(texts);
	if (!changes) return false;

	const memoryStorage = engine.platform.storage;
	engine.platform.storage = device;
	// Another tab may have changed the save data in the meantime. That data must not be overwritten.
	const isChangedElsewhere = Object.keys(changes).some((key) => (device.get(key) ?? "") !== (texts[key] ?? ""));
	const isReady = isChangedElsewhere || write(changes);
	const isFirstRepair = device.get(REPAIRED_KEY) === null && BFW.LocalStorageMgr.SaveText(REPAIRED_KEY, "1");
	engine.platform.storage = memoryStorage; // the code that still runs must not overwrite the repaired data
	return isReady && isFirstRepair;
}

/** Finds changes to the stored texts with which the models can start. Returns null if there are none. */
async function findRepair(texts: Texts): Promise<Texts | null> {
	const methods = new Map(sectionKeys().map((key) => [key, resetCompletely]));
	const changes = (): Texts => Object.assign({}, ...[...methods].map(([key, reset]) => reset(key, texts)));
	const canStart = () => canStartWith({ ...texts, ...changes() });
	if (!(await canStart())) return null;

	for (const milder of MILDER_METHODS) {
		const lost = [...methods.keys()].filter((key) => methods.get(key) === resetCompletely);
		await tryMilder(lost, milder);
	}
	return changes();

	/**
	 * Uses the milder method for as many of these sections as possible. Tries all sections together first, then each
	 * half.
	 */
	async function tryMilder(keys: string[], milder: ResetMethod): Promise<void> {
		if (keys.length === 0) return;
		for (const key of keys) methods.set(key, milder);
		if (await canStart()) return;

		for (const key of keys) methods.set(key, resetCompletely);
		if (keys.length === 1) return;
		const half = keys.length >> 1;
		await tryMilder(keys.slice(0, half), milder);
		await tryMilder(keys.slice(half), milder);
	}
}

/**
 * Returns whether the models can start with these texts. Replaces `engine.platform.storage` with a storage in memory.
 */
async function canStartWith(texts: Texts): Promise<boolean> {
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
	for (const key of Object.keys(changes)) LocalStorageMgr.KeepUnreadableText(key);
	const save = () => Object.entries(changes).every(([key, text]) => LocalStorageMgr.SaveText(key, text));
	return save() || (DeleteStartCopies(sectionKeys()) && save());
}

function sectionKeys(): string[] {
	return Object.keys(NetData.StorageData).map(keyOf);
}

function restoreChangedTypes(text: string, lastStart: string): string {
	const section = Object(read(lastStart));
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
