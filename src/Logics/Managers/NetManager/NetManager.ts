import { BFW } from "@/Core/BaseFrameWork/BFW";
import { SDK } from "@/Core/SDK/SDK";
import type { EnumBroadcastUrl } from "@/Datas/TableConfig";
import { logFailure } from "@/Engine/Log";
import { Managers } from "@/Logics/Managers/Managers";
import { DeviceSections } from "./DeviceSections";
import { NetData } from "./NetData";
import { type ServerStorageData, ServerUserData } from "./NetDataStructure";
import { RecoverData } from "./RecoverData";
import { RemoteSave, type UserData } from "./RemoteSave";
import { RemoteTime } from "./RemoteTime";
import type { RequestArgument, RequestId, RequestResult } from "./RequestMap";
import { copyOf, SaveTexts, type Texts } from "./SaveText/SaveTexts";
import { CreateServerLogics } from "./ServerLogic/CreateServerLogics";
import { SimulationServerCore } from "./SimulationServerCore";

type SectionName = keyof ServerStorageData;
type ArgumentOf<Id extends RequestId> =
	undefined extends RequestArgument<Id> ? [argument?: RequestArgument<Id>] : [argument: RequestArgument<Id>];

/** Listener to changes of the save data. Gets copies of the save data from before and after the changes. */
type ChangeCallback = (url: RequestId | EnumBroadcastUrl, before: ServerStorageData, after: ServerStorageData) => void;

const MAX_SAVE_DELAY_S = 1;

/** Passes requests to the local server. Then saves all changes of the save data, and reports them to the listeners. */
export class NetManager {
	static readonly GAME_KEY = "qz";
	static readonly GAME_OPTIONS = "gameOptions";
	static readonly REPLACE_PLAYER_UID = "{uid}";
	static readonly REPLACE_PROPERTY = "{property}";
	static readonly LOCAL_KEY_GAME_OPTIONS = [this.GAME_KEY, this.REPLACE_PLAYER_UID, this.GAME_OPTIONS].join("_");
	static readonly LOCAL_KEY_PROPERTY = [this.GAME_KEY, this.REPLACE_PLAYER_UID, this.REPLACE_PROPERTY].join("_");

	private readonly mSyncDataHandlerList: { target: unknown; cb: ChangeCallback }[] = [];
	/** JSON texts of the sections, as they were at the last search for changes. */
	private mStorageDataJsonStr = new SaveTexts();
	private mDeviceSections = new DeviceSections();
	/** Number of times that `SaveChanges` has searched for changes. */
	private mSearchCount = 0;
	private mIsSyncOver = false;
	/**
	 * True while the game is in the background. `OnUpdate` does not run during this time, so `RequestPaid` must save
	 * immediately.
	 */
	private mIsAway = false;
	private mSaveFlag = 0;
	/** Sections whose changes the listeners already know, but which are not saved yet. */
	private readonly mToldSections = new Set<SectionName>();
	/**
	 * First request that `RequestSavedLater` has sent since the last save, and the seconds since that request. Null if
	 * there is none.
	 */
	private mUnsaved: { url: RequestId; seconds: number } | null = null;

	constructor() {
		CreateServerLogics();
	}

	OnAfterInit(): void {
		this.mSaveFlag = Managers.TimerMgr.SetIntervalInGame_s(() => {
			if (this.mIsSyncOver) RemoteSave.RemoteSaveUserData(() => this.GetUserData());
		}, 5);
	}

	OnUpdate(dt: number): void {
		if (!this.mIsSyncOver) return;

		SimulationServerCore.RunServerLogicUpdate(dt);
		if (!this.mUnsaved) return;
		this.mUnsaved.seconds += dt;
		if (this.mUnsaved.seconds >= MAX_SAVE_DELAY_S) this.SaveChanges(this.mUnsaved.url);
	}

	OnDispose(): void {
		this.mIsSyncOver = false;
		Managers.TimerMgr.ClearInterval(this.mSaveFlag);
		SimulationServerCore.RunServerLogicDispose();
	}

	/**
	 * Sends a request to the local server, then saves all changes. If the server refuses the request, `IsSuccess` is
	 * false and nothing is saved.
	 */
	async Request<Id extends RequestId>(url: Id, ...[argument]: ArgumentOf<Id>): Promise<RequestResult<Id>> {
		const answer = SimulationServerCore.EmitUrl(url, argument);
		const searchesBefore = answer instanceof Promise ? Number.POSITIVE_INFINITY : this.mSearchCount;
		const result: RequestResult<Id> = await answer;
		if (!result.IsSuccess) return result;
		// Requests that are sent together need only one save. The first of them has already saved all changes.
		if (this.mSearchCount > searchesBefore) return result;

		const changes = this.SaveChanges(url);
		if (changes) result.Data = changes;
		return result;
	}

	/**
	 * Sends a request whose changes are saved within about one second, or when the player leaves the game. Used for
	 * requests that a busy town sends very often.
	 */
	async RequestSavedLater<Id extends RequestId>(url: Id, ...[argument]: ArgumentOf<Id>): Promise<RequestResult<Id>> {
		const answer = SimulationServerCore.EmitUrl(url, argument);
		this.mUnsaved ??= { url, seconds: 0 };
		return answer;
	}

	/**
	 * Sends a request that gives the player money or items. The listeners get the new amounts immediately. Normally, the
	 * changes are saved later, as with `RequestSavedLater`.
	 */
	async RequestPaid<Id extends RequestId>(url: Id, ...argument: ArgumentOf<Id>): Promise<RequestResult<Id>> {
		const result = await this.RequestSavedLater(url, ...argument);
		if (result.IsSuccess && this.mIsAway) this.SaveChanges(url);
		else if (result.IsSuccess) this.TellItemChanges(url);
		return result;
	}

	/** Adds a listener to changes of the save data. Listeners can't be removed. */
	RegisterChangeDataCallback(cb: ChangeCallback, target: unknown): void {
		this.mSyncDataHandlerList.push({ target, cb });
	}

	/** Saves a section immediately. If `data` is not a section itself, saves every section inside `data`. */
	Save(data: unknown): void {
		if (typeof data !== "object" || data === null) return;

		const name = sectionNameOf(data);
		if (name) this.mDeviceSections.Save({ [keyOf(name)]: JSON.stringify(data) });
		else for (const value of Object.values(data)) this.Save(value);
	}

	/** Loads the player's user record, or creates a new record. Returns false if the current time is not available. */
	async SyncPlayerData(): Promise<boolean> {
		const time = await this.RemoteSyncTimeStamp();
		if (time <= 0) return false;

		const key = NetManager.LOCAL_KEY_GAME_OPTIONS.replace(NetManager.REPLACE_PLAYER_UID, "");
		const stored = BFW.LocalStorageMgr.SyncLoad<Partial<ServerUserData>>(key);
		const user = new ServerUserData("", true, Managers.ReportMgr.AccountInfo?.registerUserTimeStamp || time);
		if (stored?.uid !== "" || !RecoverData(stored, user)) BFW.LocalStorageMgr.KeepUnreadableText(key);
		NetData.CreateServerUserData(user);
		// Saves `isNewPlayer` as false, because the player is not new at the next start.
		if (user.isNewPlayer) BFW.LocalStorageMgr.SyncSave(key, { ...user, isNewPlayer: false });
		return true;
	}

	/** Loads the save data and starts the server. Returns false if the current time is not available. */
	async Sync(): Promise<boolean> {
		const time = await this.RemoteSyncTimeStamp();
		if (time > 0) await this.Start(time);
		return time > 0;
	}

	/** Loads the save data and starts the server logics. `time` sets the game clock, in milliseconds. */
	async Start(time: number): Promise<void> {
		this.mDeviceSections = new DeviceSections();
		const data = NetData.CreateServerStorageData();
		const stored = await this.LoadAll(data);
		for (const [name, section] of Object.entries(data)) {
			if (RecoverData(stored[name], section)) this.mDeviceSections.NoteReadable(keyOf(name), stored[name]);
			else BFW.LocalStorageMgr.KeepUnreadableText(keyOf(name));
		}
		NetData.StorageData = data;
		NetData.RunData = NetData.CreateServerRunData(time);
		this.mStorageDataJsonStr = new SaveTexts();
		// Remembers the loaded data. Otherwise the first save would treat all sections as changed.
		this.mStorageDataJsonStr.GetChangeDateKeys(data);
		SimulationServerCore.RegisterBroadcastCallBack((key, value) => this.Broadcast(key, value));
		SimulationServerCore.RunServerLogicSyncOver();
		SDK.RegisterHideEvent(this.OnHide, this);
		SDK.RegisterShowEvent(this.OnShow, this);
		this.mIsSyncOver = true;
	}

	/**
	 * Copies the save data with which the game has just started. The next start uses this copy if the save data is
	 * damaged.
	 */
	StoreStartCopies(): void {
		this.mDeviceSections.StoreStartCopies();
	}

	/**
	 * Sets the game clock to the current time, and returns this time in milliseconds. Returns 0 if the time is not
	 * available.
	 */
	async RemoteSyncTimeStamp(): Promise<number> {
		const time = await RemoteTime();
		if (time > 0 && NetData.RunData) NetData.RunData.timeStamp = time;
		return time;
	}

	private OnHide(): void {
		this.mIsAway = true;
	}

	private OnShow(): void {
		this.mIsAway = false;
	}

	/** Returns the stored sections by name. Missing sections come from the remote copy, if there is one. */
	private async LoadAll(data: ServerStorageData): Promise<Record<string, unknown>> {
		const remote = await RemoteSave.RemoteLoadUserData();
		const names = Object.keys(data);
		return Object.fromEntries(
			names.map((name) => [name, this.mDeviceSections.Load(keyOf(name)) ?? remote[keyOf(name)]]),
		);
	}

	private GetUserData(): UserData {
		return Object.fromEntries(Object.entries(NetData.StorageData).map(([name, section]) => [keyOf(name), section]));
	}

	/** Passes a message from the server to the client, then saves all changes. */
	private Broadcast(key: EnumBroadcastUrl, data?: unknown): void {
		BFW.EventMgr.EmitInCurFrame(key, data);
		this.SaveChanges(key);
	}

	/**
	 * Saves all changes of the save data. If `TellItemChanges` has not reported some of them yet, tells the listeners and
	 * returns copies of the sections with the unreported changes. Otherwise returns null.
	 */
	private SaveChanges(url: RequestId | EnumBroadcastUrl): Partial<ServerStorageData> | null {
		this.mSearchCount++;
		this.mUnsaved = null;
		const before = this.mStorageDataJsonStr.texts;
		const names = this.mStorageDataJsonStr.GetChangeDateKeys(NetData.StorageData);
		const after = this.mStorageDataJsonStr.texts;
		const unsaved = new Set([...this.mToldSections, ...names]);
		this.mToldSections.clear();
		if (unsaved.size > 0) this.RequestSaveData([...unsaved], after);
		if (names.length === 0) return null;

		this.CheckChangeData(url, before, after);
		return copyOf(after, names);
	}

	/**
	 * Tells the listeners about changes in the `global` section, which contains the player's items. Does not check the
	 * other sections, because that takes too long.
	 */
	private TellItemChanges(url: RequestId): void {
		const before = this.mStorageDataJsonStr.texts;
		const names = this.mStorageDataJsonStr.GetChangeDateKeys(NetData.StorageData, ["global"]);
		if (names.length === 0) return;

		for (const name of names) this.mToldSections.add(name);
		this.CheckChangeData(url, before, this.mStorageDataJsonStr.texts);
	}

	private RequestSaveData(names: readonly SectionName[], texts: Texts): void {
		this.mDeviceSections.Save(Object.fromEntries(names.map((name) => [keyOf(name), texts[name] as string])));
	}

	private CheckChangeData(url: RequestId | EnumBroadcastUrl, before: Texts, after: Texts): void {
		const copies = [copyOf(before), copyOf(after)] as [ServerStorageData, ServerStorageData];
		for (const { target, cb } of this.mSyncDataHandlerList) {
			try {
				cb.call(target, url, ...copies);
			} catch (error) {
				logFailure(`a listener to the changes of <${url}>`, error);
			}
		}
	}
}

function sectionNameOf(data: object): string | undefined {
	return (data as Record<string, string | undefined>)[NetData.LOCAL_PROPERTY_KEY];
}

/**
 * Returns the storage key of a section, for example "qz__global". The user id between the underscores is always empty.
 */
export function keyOf(name: string): string {
	const { LOCAL_KEY_PROPERTY, REPLACE_PLAYER_UID, REPLACE_PROPERTY } = NetManager;
	return LOCAL_KEY_PROPERTY.replace(REPLACE_PLAYER_UID, NetData.UserData.uid).replace(REPLACE_PROPERTY, name);
}
