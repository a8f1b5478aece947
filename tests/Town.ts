import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { EventKey } from "@/Core/BaseFrameWork/Event/BFW_Event";
import type { BehaviorOf, OpenArguments, Windows } from "@/Core/BaseFrameWork/UI/Windows";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun, PHONE } from "@/Engine/Headless/HeadlessRun";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { seeded } from "@/Engine/Headless/seeded";
import type { TextStorage } from "@/Engine/Platform/TextStorage";
import type { Size } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";
import { DESIGN_SIZE } from "@/Engine/Scene/VisibleSize";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { ServerStorageData } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { NetManager } from "@/Logics/Managers/NetManager/NetManager";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Build } from "@/Logics/MVCS/Model/M_Build";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { Loads } from "./Loads";
import { startGame } from "./startGame";
import { storedTexts } from "./storedTexts";

type Part<T> = T extends object ? { [Key in keyof T]?: Part<T[Key]> } : T;
/** Save data in which any value can be missing. */
export type SavePart = Part<ServerStorageData>;

export interface TownOptions {
	/** Save data of the player. The game fills in missing values as for a new player. */
	save?: SavePart;
	/** Storage of an earlier town. The game starts again with the texts in this storage. */
	storage?: TextStorage;
	/** Time on the device clock at the start, in milliseconds. */
	now?: number;
	/** True if the guides are switched on. */
	isGuided?: boolean;
	/** Start value for the random numbers. */
	seed?: number;
	/** Size of the screen, in screen units. `DESIGN_SIZE` if missing. */
	screen?: Size;
}

/**
 * Whole game without a screen. Game time passes only while the test runs the game. The random numbers are the same in
 * each run.
 */
export class Town {
	readonly storage: TextStorage;
	private readonly loads = new Loads();
	private readonly headless: HeadlessRun;

	private constructor({ save = {}, storage = new MemoryStorage(), now, seed = 1, screen }: TownOptions) {
		for (const [key, text] of Object.entries(storedTexts(save))) storage.set(key, text);
		this.storage = storage;
		const { files, content } = this.loads;
		const device = { ...PHONE, screen: screen ?? DESIGN_SIZE };
		this.headless = new HeadlessRun({ storage, files, device, random: seeded(seed) }, content);
		if (now !== undefined) this.clock.shift(now - this.clock.now());
	}

	/** Starts the game, but not the town's scene. */
	static async open(options: TownOptions): Promise<Town> {
		const town = new Town(options);
		await startGame(tablesFromDisk);
		if (options.isGuided) turnOnGuides();
		return town;
	}

	/**
	 * Starts the town's scene with the HUD and the top bar, as the game does after the login. If the guides are switched
	 * on, the guide begins or continues.
	 */
	async enter(): Promise<void> {
		await import("@/Logics/Logics");
		const { GameProgress_Menu } = await import("@/Logics/GameProgresses/GameProgress_Menu");
		await this.runUntilSettled(new GameProgress_Menu().OnEnter(), 0.1);
	}

	/**
	 * Starts the town's scene without the HUD and the top bar. `frame` is the length of a frame during the start, in
	 * seconds.
	 */
	startScene(frame = 0): Promise<void> {
		return this.runUntilSettled(GameMgr.Instance.StartGame(), frame);
	}

	/** Opens a window and returns the window's binding. */
	async open<Key extends keyof Windows>(key: Key, ...data: OpenArguments<Key>): Promise<BehaviorOf<Key>> {
		await import("@/Logics/Logics");
		await this.runUntilSettled(BFW.UIMgr.Open(key, ...data), 0.1);
		return this.window(key);
	}

	/** Returns the binding of an open window. Throws an error if the window is not open. */
	window<Key extends keyof Windows>(key: Key): BehaviorOf<Key> {
		const behavior = BFW.UIMgr.IsOpening(key) && BFW.UIMgr.GetWindowBehavior(key);
		if (behavior) return behavior;
		throw new Error(`${key} is not open. The last error was: ${this.console.texts("error").at(-1)}`);
	}

	/**
	 * Taps a node, and then runs the game for half a second, so that the game can react. Throws an error if the node is
	 * not active in the scene.
	 */
	async tap(node: Node): Promise<void> {
		if (!node.isLive) throw new Error(`Cannot tap "${node.name}", because the node is not visible.`);

		await import("@/Logics/Logics"); // Registers all windows, because the tap may open any of them.
		const { x, y, width } = boxInWorld(node);
		const isBehindWindow = width >= DESIGN_SIZE.width;
		this.headless.fingers.tap(isBehindWindow ? { x: x + 9, y: y + 9 } : node);
		await this.run(0.5, 0.1);
	}

	/** Save data that the running game uses. */
	get save(): ServerStorageData {
		return NetData.StorageData;
	}

	/** Copy of all texts in the storage. */
	get storageTexts(): Record<string, string> {
		return Object.fromEntries(this.storage.keys().map((key) => [key, this.storage.get(key) ?? ""]));
	}

	get player(): M_Global {
		return Get(M_Global);
	}

	get control(): C_Global {
		return Get(C_Global);
	}

	/** Control that calls heroes, and sends monsters to the arena. */
	get gameControl(): C_Game {
		return Get(C_Game);
	}

	get buildings(): M_Build {
		return Get(M_Build);
	}

	get stores(): M_BuildStore {
		return Get(M_BuildStore);
	}

	get caves(): M_BuildCave {
		return Get(M_BuildCave);
	}

	get workers(): M_Worker {
		return Get(M_Worker);
	}

	get tasks(): M_Task {
		return Get(M_Task);
	}

	get skills(): M_Skill {
		return Get(M_Skill);
	}

	get buildSkills(): M_BuildSkill {
		return Get(M_BuildSkill);
	}

	/** Scene of the town, with the map, the buildings, the heroes and the monsters. */
	get scene(): GameMgr {
		return GameMgr.Instance;
	}

	get clock() {
		return this.headless.clock;
	}

	get console() {
		return this.headless.console;
	}

	/** Fingers for touches that `tap` cannot do, for example drags. */
	get fingers() {
		return this.headless.fingers;
	}

	readonly request: NetManager["Request"] = (url, ...argument) => Managers.NetMgr.Request(url, ...argument);

	/**
	 * Returns a list that collects these events from now on. Each entry is an array with the event's key and its
	 * arguments.
	 */
	recordEvents(...keys: EventKey[]): unknown[][] {
		const heard: unknown[][] = [];
		for (const key of keys) BFW.EventMgr.On(key as string, (...args) => heard.push([key, ...args]));
		return heard;
	}

	/** Runs one frame, and then waits until no file or module is being loaded. */
	async step(seconds?: number): Promise<void> {
		await this.loads.after(this.headless.step(seconds));
	}

	/** Sends the game to the background for this time, as if the player used another app, and then brings it back. */
	async sendToBackground(milliseconds: number): Promise<void> {
		await this.loads.after(this.headless.hide(milliseconds));
		this.headless.show();
	}

	/** Runs the game for this number of seconds in game time. `frame` is the length of a frame, in seconds. */
	async run(seconds: number, frame = 1 / 60): Promise<void> {
		const frames = Math.round(seconds / frame);
		for (let i = 0; i < frames; i++) await this.step(frame);
	}

	/**
	 * Runs the game in frames of 0.1 seconds until the condition is true. Throws an error after `atMost` seconds of game
	 * time.
	 */
	async until(condition: () => boolean, atMost = 600): Promise<void> {
		for (let time = 0; !condition(); time += 0.1) {
			if (time > atMost) throw new Error(`The condition is still false after ${atMost} s of game time: ${condition}`);
			await this.step(0.1);
		}
	}

	/** Runs frames until the promise is settled. */
	private async runUntilSettled(event: Promise<unknown>, frame: number): Promise<void> {
		let isOver = false;
		const end = () => {
			isOver = true;
		};
		event.then(end, end);
		while (!isOver) await this.step(frame);
		await event;
	}
}

function turnOnGuides(): void {
	const { curMainGuideId, curRecordMainGuideIdList, curRecordSubGuideIdList } = NetData.StorageData.guide;
	Managers.GuideMgr.IsOpenGuide = true;
	Managers.GuideMgr.SyncNetGuideData(curMainGuideId, curRecordMainGuideIdList, curRecordSubGuideIdList);
}
