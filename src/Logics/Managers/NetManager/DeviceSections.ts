import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";

/** Put behind a key: the section as the game last started with it. */
export const LAST_START = "_start";
/** There as long as the game has gone back to earlier sections and not yet started with them. */
export const WENT_BACK = "qz_wentBack";

/** The sections of the save data as the device keeps them, each a text under its key. */
export class DeviceSections {
	/** What stands on the device, as far as this page knows. */
	private readonly mStored = new Map<string, string | null>();
	/** What the device could not store; it is tried again with the next change. */
	private readonly mUnsaved = new Map<string, string>();
	/** All of these could be read. */
	private readonly mWhole = new Map<string, unknown>();
	private mHasStarted = false;
	private mIsOvertaken = false;

	/** Of a section that can't be read there is still what the last start has kept. */
	Load(key: string): unknown {
		this.mStored.set(key, BFW.LocalStorageMgr.GetStorageDic().get(key));
		return BFW.LocalStorageMgr.SyncLoad(key) ?? BFW.LocalStorageMgr.SyncLoad(key + LAST_START);
	}

	/** All of it could be read: if the game starts with it, a later start can go back to it. */
	Keep(key: string, section: unknown): void {
		if (section) this.mWhole.set(key, section);
	}

	/** The game has started. */
	KeepStart(): void {
		for (const [key, section] of this.mWhole) BFW.LocalStorageMgr.SyncSave(key + LAST_START, section);
		this.mWhole.clear();
		this.mHasStarted = true;
		BFW.LocalStorageMgr.Delete(WENT_BACK);
	}

	Save(texts: Record<string, string>): void {
		if (this.isOvertaken()) return;

		for (const [key, text] of Object.entries(texts)) this.mUnsaved.set(key, text);
		this.store();
		// A start that fails may still have to go back.
		if (this.mUnsaved.size > 0 && this.mHasStarted && GiveUpLastStart([...this.mStored.keys()])) this.store();
	}

	private store(): void {
		for (const [key, text] of this.mUnsaved) {
			if (!BFW.LocalStorageMgr.SaveText(key, text)) continue;
			this.mUnsaved.delete(key);
			this.mStored.set(key, text);
		}
	}

	/**
	 * The player has gone on in another tab. This one never writes over it, and begins anew from there when he comes back:
	 * two that he sees at once would else take turns for ever.
	 */
	private isOvertaken(): boolean {
		if (this.mIsOvertaken) return true;

		const storage = BFW.LocalStorageMgr.GetStorageDic();
		for (const [key, text] of this.mStored) {
			const present = storage.get(key);
			if (present === text) continue;
			if (present !== null) this.mIsOvertaken = true;
			// The browser's data was cleared while the game is open: all sections have to be stored again.
			else if (!this.mUnsaved.has(key)) this.mUnsaved.set(key, text as string);
		}
		if (this.mIsOvertaken) engine.platform.whenUsed(() => engine.platform.restart());
		return this.mIsOvertaken;
	}
}

/** Of these sections. It makes room on a full device, and the next start keeps it again. False: there was nothing left. */
export function GiveUpLastStart(keys: readonly string[]): boolean {
	const { LocalStorageMgr } = BFW;
	const kept = keys.map((key) => key + LAST_START).filter((key) => LocalStorageMgr.GetStorageDic().get(key) !== null);
	LocalStorageMgr.Delete(kept);
	return kept.length > 0;
}
