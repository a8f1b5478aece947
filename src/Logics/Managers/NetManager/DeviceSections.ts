import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";

/** Suffix of the storage keys for the copies that each successful start of the game makes. */
export const START_COPY_SUFFIX = "_start";
/** Storage key that is set when the save data is repaired. The next successful start deletes this key. */
export const REPAIRED_KEY = "qz_wentBack";

/** Stores the sections of the save data on the device, each as a text under its own key. */
export class DeviceSections {
	/** Texts that this page has last read or written, by key. Null if the device had no text for the key. */
	private readonly mStored = new Map<string, string | null>();
	/** Texts that are not stored yet, by key. Later calls of `Save` try to store them again. */
	private readonly mUnsaved = new Map<string, string>();
	/** Sections that could be read completely, by key. `StoreStartCopies` stores a copy of each. */
	private readonly mReadable = new Map<string, unknown>();
	private mHasStarted = false;
	private mIsChangedByOtherTab = false;

	/**
	 * Returns the stored section. If the section is missing or damaged, returns its copy from the last successful start.
	 * Returns undefined if there is no copy.
	 */
	Load(key: string): unknown {
		this.mStored.set(key, BFW.LocalStorageMgr.GetStorageDic().get(key));
		return BFW.LocalStorageMgr.SyncLoad(key) ?? BFW.LocalStorageMgr.SyncLoad(key + START_COPY_SUFFIX);
	}

	/** Remembers an undamaged section, so that `StoreStartCopies` can copy it. */
	NoteReadable(key: string, section: unknown): void {
		if (section) this.mReadable.set(key, section);
	}

	/** Copies the undamaged sections with which the game has just started. A later start can use these copies. */
	StoreStartCopies(): void {
		for (const [key, section] of this.mReadable) BFW.LocalStorageMgr.SyncSave(key + START_COPY_SUFFIX, section);
		this.mReadable.clear();
		this.mHasStarted = true;
		BFW.LocalStorageMgr.Delete(REPAIRED_KEY);
	}

	Save(texts: Record<string, string>): void {
		if (this.isChangedByOtherTab()) return;

		for (const [key, text] of Object.entries(texts)) this.mUnsaved.set(key, text);
		this.store();
		// On a full device, delete the copies of the last start to free space. Keep them until the game has started,
		// because a failed start may need them.
		if (this.mUnsaved.size > 0 && this.mHasStarted && DeleteStartCopies([...this.mStored.keys()])) this.store();
	}

	private store(): void {
		for (const [key, text] of this.mUnsaved) {
			if (!BFW.LocalStorageMgr.SaveText(key, text)) continue;
			this.mUnsaved.delete(key);
			this.mStored.set(key, text);
		}
	}

	/**
	 * Returns whether another tab has changed the save data. In that case, this tab restarts when the player uses it. An
	 * immediate restart would be wrong: two visible tabs would restart each other endlessly.
	 */
	private isChangedByOtherTab(): boolean {
		if (this.mIsChangedByOtherTab) return true;

		const storage = BFW.LocalStorageMgr.GetStorageDic();
		for (const [key, text] of this.mStored) {
			const present = storage.get(key);
			if (present === text) continue;
			if (present !== null) this.mIsChangedByOtherTab = true;
			// The browser's data was cleared during the game, so this text must be stored again.
			else if (!this.mUnsaved.has(key)) this.mUnsaved.set(key, text as string);
		}
		if (this.mIsChangedByOtherTab) engine.platform.whenPageIsUsed(() => engine.platform.restart());
		return this.mIsChangedByOtherTab;
	}
}

/**
 * Deletes the copies of these sections that the last successful start has made. Returns false if there were no copies.
 */
export function DeleteStartCopies(keys: readonly string[]): boolean {
	const { LocalStorageMgr } = BFW;
	const copies = keys
		.map((key) => key + START_COPY_SUFFIX)
		.filter((key) => LocalStorageMgr.GetStorageDic().get(key) !== null);
	LocalStorageMgr.Delete(copies);
	return copies.length > 0;
}
