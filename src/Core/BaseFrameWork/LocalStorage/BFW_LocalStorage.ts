import { logFailure } from "@/Engine/Log";
import type { TextStorage } from "@/Engine/Platform/TextStorage";
import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";

/** Part of the keys under which copies of unreadable texts are stored. */
export const UNREADABLE_SUFFIX = "_unreadable";

type KeyList = (unknown | KeyList)[];

/** Stores values on the device, each as a JSON text. */
export class BFW_LocalStorage {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.LocalStorageConfig)
	static Debug: BFW_Debug;

	/** Keys with an unreadable text that is not copied yet. Saving under these keys would destroy the text. */
	private readonly mUncopiedKeys = new Set<string>();

	/** Returns the stored value. Returns the default value if nothing is stored or the text is unreadable. */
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
			this.KeepUnreadableText(name);
			return defaultValue;
		}
	}

	/** Stores the value. If this is not possible, returns false and keeps the previous value. */
	SyncSave(key: unknown, value: unknown): boolean {
		const name = String(key ?? "");
		if (name === "") {
			BFW_LocalStorage.Debug.Warn("数据存储器：传入的参数不能为空。");
			return false;
		}
		return this.SaveText(name, JSON.stringify(value));
	}

	/** Stores a value that is already a JSON text. Returns false if the text could not be stored. */
	SaveText(name: string, text: string): boolean {
		BFW_LocalStorage.Debug.Log(`保存本地数据：key:${name},vale:${text}`);
		if (this.mUncopiedKeys.has(name)) this.KeepUnreadableText(name);
		return !this.mUncopiedKeys.has(name) && this.write(name, text);
	}

	/** Copies an unreadable text to another key. Otherwise new data would replace the text. */
	KeepUnreadableText(name: string): void {
		const text = this.storage.get(name);
		let copy = name + UNREADABLE_SUFFIX;
		for (let next = 2; ![null, text].includes(this.storage.get(copy)); next++) copy = name + UNREADABLE_SUFFIX + next;
		const isCopied = !text || this.storage.get(copy) === text || this.write(copy, text);
		if (isCopied) this.mUncopiedKeys.delete(name);
		else this.mUncopiedKeys.add(name);
	}

	async AsyncLoad<T>(key: unknown, defaultValue?: T): Promise<T | undefined> {
		return this.SyncLoad(key, defaultValue);
	}

	async AsyncSave(key: unknown, value: unknown): Promise<boolean> {
		return this.SyncSave(key, value);
	}

	/** Deletes the values stored under these keys. A list may contain further lists. */
	Delete(keys: string | KeyList): void {
		if (typeof keys === "string") this.storage.remove(keys);
		else if (Array.isArray(keys)) for (const key of keys) this.Delete(key as string | KeyList);
	}

	/** Deletes everything in the storage, including data that does not belong to the game. */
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
