import { logFailure } from "@/Engine/Log";
import type { TextStorage } from "@/Engine/Platform/TextStorage";
import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";

/** Put behind a key: what stood there and could not be read. */
export const UNREADABLE = "_unreadable";

type KeyList = (unknown | KeyList)[];

/** Keeps values on the device, each as its JSON text. */
export class BFW_LocalStorage {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.LocalStorageConfig)
	static Debug: BFW_Debug;

	/** What could not be read there, a full device could not copy either: nobody writes over these keys until it can. */
	private readonly mToPutAside = new Set<string>();

	/** A text that is no JSON counts as nothing, and is put aside before anybody writes over it. */
	SyncLoad<T>(key: unknown, defaultValue?: T): T | undefined {
		const name = String(key ?? "");
		if (name === "") {
			BFW_LocalStorage.Debug.Error("玩家本地数据：key不能为空。");
			return undefined;
		}
		const text = this.storage.get(name) ?? "";
		BFW_LocalStorage.Debug.Log(`加载本地数据：key:${name},vale:${text}`);
		if (text === "") return defaultValue;

		try {
			return JSON.parse(text) as T;
		} catch (error) {
			logFailure(`reading the stored "${name}"`, error);
			this.PutAside(name);
			return defaultValue;
		}
	}

	/** False when the device could not store it: what was there before is still there. */
	SyncSave(key: unknown, value: unknown): boolean {
		const name = String(key ?? "");
		if (name === "") {
			BFW_LocalStorage.Debug.Warn("数据存储器：传入的参数不能为空。");
			return false;
		}
		return this.SaveText(name, JSON.stringify(value));
	}

	/** For a value whose JSON text is there already. */
	SaveText(name: string, text: string): boolean {
		BFW_LocalStorage.Debug.Log(`保存本地数据：key:${name},vale:${text}`);
		if (this.mToPutAside.has(name)) this.PutAside(name);
		return !this.mToPutAside.has(name) && this.write(name, text);
	}

	/** Keeps a copy of what can't be read, once, before anybody writes over it: "_unreadable", "_unreadable2" and so on. */
	PutAside(name: string): void {
		const text = this.storage.get(name);
		let copy = name + UNREADABLE;
		for (let next = 2; ![null, text].includes(this.storage.get(copy)); next++) copy = name + UNREADABLE + next;
		const isKept = !text || this.storage.get(copy) === text || this.write(copy, text);
		if (isKept) this.mToPutAside.delete(name);
		else this.mToPutAside.add(name);
	}

	async AsyncLoad<T>(key: unknown, defaultValue?: T): Promise<T | undefined> {
		return this.SyncLoad(key, defaultValue);
	}

	async AsyncSave(key: unknown, value: unknown): Promise<boolean> {
		return this.SyncSave(key, value);
	}

	/** Text keys, alone or in lists; anything else is passed over. */
	Delete(keys: string | KeyList): void {
		if (typeof keys === "string") this.storage.remove(keys);
		else if (Array.isArray(keys)) for (const key of keys) this.Delete(key as string | KeyList);
	}

	/** Everything on the device, not only the game's own. */
	Clear(): void {
		this.storage.clear();
	}

	GetAllStorageKey(): string[] {
		return this.storage.keys();
	}

	GetStorageDic(): TextStorage {
		return this.storage;
	}

	private get storage(): TextStorage {
		return engine.platform.storage;
	}

	private write(name: string, text: string): boolean {
		try {
			this.storage.set(name, text);
			return true;
		} catch (error) {
			logFailure(`storing "${name}"`, error);
			return false;
		}
	}
}
