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

/** What changed the save data, and copies of the data before and after. */
type ChangeCallback = (url: RequestId | EnumBroadcastUrl, before: ServerStorageData, after: ServerStorageData) => void;

/** Seconds. */
const LONGEST_WAIT = 1;

/**
 * The road to the local game server. Whatever a request or a broadcast has changed is found, saved and told to the
 * listeners before it is over, also what somebody had written into the save data before it.
 */
export class NetManager {
	static readonly GAME_KEY = "qz";
	static readonly GAME_OPTIONS = "gameOptions";
	static readonly REPLACE_PLAYER_UID = "{uid}";
	static readonly REPLACE_PROPERTY = "{property}";
	static readonly LOCAL_KEY_GAME_OPTIONS = [this.GAME_KEY, this.REPLACE_PLAYER_UID, this.GAME_OPTIONS].join("_");
	static readonly LOCAL_KEY_PROPERTY = [this.GAME_KEY, this.REPLACE_PLAYER_UID, this.REPLACE_PROPERTY].join("_");

	private readonly mSyncDataHandlerList: { target: unknown; cb: ChangeCallback }[] = [];
	/** The save data as it stood at the last look. */
	private mStorageDataJsonStr = new SaveTexts();
	private mDeviceSections = new DeviceSections();
	/** How often the save data has been looked through for changes. */
	private mLooks = 0;
	private mIsSyncOver = false;
	/** The player has turned to another application: timers still ring, but no frame comes in which to save. */
	private mIsAway = false;
	private mSaveFlag = 0;
	/** Changes to these have been told, but not saved. */
	private readonly mToldSections = new Set<SectionName>();
	/** The first request whose changes wait to be saved, and for how long. */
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
		if (this.mUnsaved.seconds >= LONGEST_WAIT) this.SaveChanges(this.mUnsaved.url);
	}

	OnDispose(): void {
		this.mIsSyncOver = false;
		Managers.TimerMgr.ClearInterval(this.mSaveFlag);
		SimulationServerCore.RunServerLogicDispose();
	}

	/** Rejects only when the server's own code fails; a refusal answers `IsSuccess` false. */
	async Request<Id extends RequestId>(url: Id, ...[argument]: ArgumentOf<Id>): Promise<RequestResult<Id>> {
		const answer = SimulationServerCore.EmitUrl(url, argument);
		const looks = answer instanceof Promise ? Number.POSITIVE_INFINITY : this.mLooks;
		const result: RequestResult<Id> = await answer;
		if (!result.IsSuccess) return result;
		// Of requests that were sent in the same breath the first has found the changes of all.
		if (this.mLooks > looks) return result;

		const changes = this.SaveChanges(url);
		if (changes) result.Data = changes;
		return result;
	}

	/**
	 * For what a busy town does by itself, dozens of times a second. The save data change at once, but they are saved with
	 * the next request, or after a second. The game sends one when the player leaves.
	 */
	async RequestSavedLater<Id extends RequestId>(url: Id, ...[argument]: ArgumentOf<Id>): Promise<RequestResult<Id>> {
		const answer = SimulationServerCore.EmitUrl(url, argument);
		this.mUnsaved ??= { url, seconds: 0 };
		return answer;
	}

	/** As above, for what pays: what the player owns now is told at once, under the name of what has paid. */
	async RequestPaid<Id extends RequestId>(url: Id, ...argument: ArgumentOf<Id>): Promise<RequestResult<Id>> {
		const result = await this.RequestSavedLater(url, ...argument);
		if (result.IsSuccess && this.mIsAway) this.SaveChanges(url);
		else if (result.IsSuccess) this.TellBelongings(url);
		return result;
	}

	/** For the whole run. */
	RegisterChangeDataCallback(cb: ChangeCallback, target: unknown): void {
		this.mSyncDataHandlerList.push({ target, cb });
	}

	/** Writes a section at once, or every section in an object. */
	Save(data: unknown): void {
		if (typeof data !== "object" || data === null) return;

		const name = sectionNameOf(data);
		if (name) this.mDeviceSections.Save({ [keyOf(name)]: JSON.stringify(data) });
		else for (const value of Object.values(data)) this.Save(value);
	}

	/** Creates or loads the user. False: the time could not be had. */
	async SyncPlayerData(): Promise<boolean> {
		const time = await this.RemoteSyncTimeStamp();
		if (time <= 0) return false;

		const key = NetManager.LOCAL_KEY_GAME_OPTIONS.replace(NetManager.REPLACE_PLAYER_UID, "");
		const stored = BFW.LocalStorageMgr.SyncLoad<Partial<ServerUserData>>(key);
		const user = new ServerUserData("", true, Managers.ReportMgr.AccountInfo?.registerUserTimeStamp || time);
		if (stored?.uid !== "" || !RecoverData(stored, user)) BFW.LocalStorageMgr.PutAside(key);
		NetData.CreateServerUserData(user);
		// Whoever leaves before the game has begun is no longer new either.
		if (user.isNewPlayer) BFW.LocalStorageMgr.SyncSave(key, { ...user, isNewPlayer: false });
		return true;
	}

	/** Loads the save data and starts the server. False: the time could not be had. */
	async Sync(): Promise<boolean> {
		const time = await this.RemoteSyncTimeStamp();
		if (time > 0) await this.Start(time);
		return time > 0;
	}

	/** Each time with what the device has by then. */
	async Start(time: number): Promise<void> {
		this.mDeviceSections = new DeviceSections();
		const data = NetData.CreateServerStorageData();
		const stored = await this.LoadAll(data);
		for (const [name, section] of Object.entries(data)) {
			if (RecoverData(stored[name], section)) this.mDeviceSections.Keep(keyOf(name), stored[name]);
			else BFW.LocalStorageMgr.PutAside(keyOf(name));
		}
		NetData.StorageData = data;
		NetData.RunData = NetData.CreateServerRunData(time);
		this.mStorageDataJsonStr = new SaveTexts();
		this.mStorageDataJsonStr.GetChangeDateKeys(data); // the first look
		SimulationServerCore.RegisterBroadcastCallBack((key, value) => this.Broadcast(key, value));
		SimulationServerCore.RunServerLogicSyncOver();
		SDK.RegisterHideEvent(this.OnHide, this);
		SDK.RegisterShowEvent(this.OnShow, this);
		this.mIsSyncOver = true;
	}

	/** The models have begun with the save data: a later start can go back to them. */
	KeepStart(): void {
		this.mDeviceSections.KeepStart();
	}

	/** Sets the game clock. Gives the time, or 0 when it could not be had: then the clock runs on. */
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

	/** What is stored of each section: on this device, else in the remote copy. */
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

	/** What the server tells by itself: the client hears it first, then the changes are saved. */
	private Broadcast(key: EnumBroadcastUrl, data?: unknown): void {
		BFW.EventMgr.EmitInCurFrame(key, data);
		this.SaveChanges(key);
	}

	/** Gives copies of the sections that have changed since the last look; null: none. */
	private SaveChanges(url: RequestId | EnumBroadcastUrl): Partial<ServerStorageData> | null {
		this.mLooks++;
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

	/** Looks through one section only, for the whole save data are large and a busy town earns all the time. */
	private TellBelongings(url: RequestId): void {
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

/** "qz__global": the user has no id. */
export function keyOf(name: string): string {
	const { LOCAL_KEY_PROPERTY, REPLACE_PLAYER_UID, REPLACE_PROPERTY } = NetManager;
	return LOCAL_KEY_PROPERTY.replace(REPLACE_PLAYER_UID, NetData.UserData.uid).replace(REPLACE_PROPERTY, name);
}
