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

/** By their keys on the device. */
type Texts = Record<string, string>;

/** What a section can begin anew with: which texts change. */
type WayBack = (key: string, texts: Texts) => Texts;

/** As a new player has it. */
const anew: WayBack = (key) => ({ [key]: "", [key + LAST_START]: "" });

/** The mildest come first. */
const MILDER_WAYS: WayBack[] = [
	/** As it is. */
	() => ({}),
	/** What has another form than at the last start is as it was then. */
	(key, texts) => ({ [key]: mended(texts[key], texts[key + LAST_START]) }),
	/** As it was at the last start. */
	(key, texts) => ({ [key]: texts[key + LAST_START] ?? "" }),
];

/**
 * For models that could not begin. If they can with earlier save data, as little as possible goes back, and what stood there
 * is put aside. True: the program is to begin anew, which it does by itself only once.
 */
export async function GoBack(): Promise<boolean> {
	const device = engine.platform.storage;
	const texts = Object.fromEntries(device.keys().map((key) => [key, device.get(key) ?? ""]));
	const changes = await findWayBack(texts);
	if (!changes) return false;

	const trial = engine.platform.storage;
	engine.platform.storage = device;
	const isOvertaken = Object.keys(changes).some((key) => (device.get(key) ?? "") !== (texts[key] ?? "")); // by another tab
	const isReady = isOvertaken || write(changes);
	const isFirst = device.get(WENT_BACK) === null && BFW.LocalStorageMgr.SaveText(WENT_BACK, "1");
	engine.platform.storage = trial; // whatever still runs here must not write over it
	return isReady && isFirst;
}

/** The texts that have to change, and no more. Null: it isn't for the save data. */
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

	/** Sends as many of these sections as possible the milder way: all at once, or else each half by itself. */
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

/** Server and models begin anew on a device in memory. */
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
